import { ScrollView, StyleSheet, View } from 'react-native';
import { SButton } from '@/components/buttons/SButton';
import { SSpacer } from '@/components/layout/SSpacer';
import { SImage } from '@/components/pictures/SImage';
import { SText } from '@/components/text/SText';
import { STitle } from '@/components/text/STitle';
import { BLACK } from '@/customization/Color';
import { PICTURE_SIZES } from '@/customization/pictureSizes';
import { COLORS, SPACING } from '@/customization/theme';
import type { SPlayerProps } from '../SPlayerProps';
import { STooltip } from './STooltip';

const PagePicture = ({ url }: { url?: string }) => (
  <View style={styles.picture}>
    <SImage image={url} {...PICTURE_SIZES.WIDE} />
  </View>
);

/** A page to read: no clock and no wrong answer. */
export function SPlayerNoInteractionContent({
  content,
  color = BLACK,
  explanation,
  buttonContent = '',
  onGamePlayed,
  style,
}: SPlayerProps) {
  const row = content['No Interaction Content'];
  return (
    <ScrollView
      style={[styles.page, style]}
      contentContainerStyle={styles.column}
      bounces={false}
      overScrollMode="never"
    >
      <PagePicture url={row?.imageTop?.url} />
      <STooltip color={color} content={explanation} />
      <SSpacer size={SPACING.SPACING4} />
      {row?.title?.data ? <STitle role="heading" content={row.title.data} align="left" /> : null}
      <SText>{row?.longText?.data}</SText>
      <SSpacer size={SPACING.SPACING4} />
      <SButton
        content={buttonContent}
        color={color}
        secondaryColor={color.getContrastColor()}
        onPress={() => onGamePlayed?.(100)}
      />
      <SSpacer size={row?.imageBottom ? SPACING.SPACING6 : SPACING.SPACING8} />
      {row?.imageBottom && <PagePicture url={row.imageBottom.url} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { alignSelf: 'stretch', backgroundColor: COLORS.CORE_WHITE },
  column: { flexGrow: 1 },
  picture: { height: 284, flexGrow: 1 },
});
