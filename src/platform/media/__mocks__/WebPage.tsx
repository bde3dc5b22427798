import { View } from 'react-native';
import type { WebPageProps } from '../../contracts';

/** A test finds it by its label, reads its `source` and fires its "message". */
export const WebPage = ({ label, ...page }: WebPageProps) => <View aria-label={label} {...page} />;
