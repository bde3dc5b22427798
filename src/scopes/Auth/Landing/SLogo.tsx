import { StyleSheet, View } from 'react-native';
import { ULogo, type ULogoProps } from './ULogo';

export const LOGO_HEIGHT = 181;

/** The client company's logo. */
export const SLogo = ({ imageUrl, style }: ULogoProps) => (
  <View style={[styles.block, style]}>
    <ULogo imageUrl={imageUrl} />
  </View>
);

const styles = StyleSheet.create({
  block: { height: LOGO_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
