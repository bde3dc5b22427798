import { View } from 'react-native';
import type { PdfViewProps } from './contracts';

/** The browser's own viewer. */
export const PdfView = ({ address, label, style }: PdfViewProps) =>
  address ? (
    <View style={style}>
      <iframe src={address} title={label} style={frame} />
    </View>
  ) : null;

const frame = { flex: 1, borderWidth: 0 };
