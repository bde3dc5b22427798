import { Text, type TextProps } from 'react-native';

/** Called as a function, not rendered. */
export const drawText = (text: TextProps) => <Text {...text} />;
