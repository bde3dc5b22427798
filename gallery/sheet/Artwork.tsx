import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { UIcon } from '@/components/pictures/UIcon';
import { UText } from '@/components/text/UText';
import { BLACK, type Color, WHITE } from '@/customization/Color';
import { ICONS, ILLUSTRATIONS, SPACING, SVGS } from '@/customization/theme';

const names = <T extends object>(table: T) => Object.keys(table) as (keyof T & string)[];
const SMALL_DRAWINGS = names(SVGS).filter(name => !(name in ILLUSTRATIONS));
const palette = (color: Color) => [
  WHITE.hexString(),
  ...[100, 200, 400, 700, 500].map(level => color.tint(level).hexString()),
  BLACK.hexString(),
];

const Item = ({ name, color, children }: { name: string; color?: Color; children: ReactNode }) => (
  <View style={[styles.item, { backgroundColor: color?.hexString() }]}>
    <View style={styles.sizes}>{children}</View>
    <UText typo="CAPTION" color={color?.getContrastColor()}>
      {name}
    </UText>
  </View>
);

/** At its own size, and larger or smaller: what is clean at both is clean in between. */
function Sizes({ name, colors }: { name: keyof typeof SVGS; colors: string[] }) {
  const Drawing = SVGS[name];
  const { width = 1, height = 1 } = Drawing;
  const side = Math.max(width, height);
  return [side < 100 ? 4 : 0.25, Math.min(1, 320 / side)].map(scale => (
    <Drawing key={scale} width={width * scale} height={height * scale} colors={colors} />
  ));
}

/** Every icon and drawing in one instance colour, at its smallest and its largest size. */
export const Artwork = ({ color }: { color: Color }) => (
  <View style={styles.items}>
    {names(ICONS).map(name => (
      <Item key={name} name={name}>
        {[16, 24, 48].map(size => (
          <UIcon key={size} name={name} size={size} color={color} />
        ))}
      </Item>
    ))}
    {SMALL_DRAWINGS.map(name => (
      <Item key={name} name={name} color={color.tint(300)}>
        <Sizes name={name} colors={[WHITE.hexString(), color.hexString()]} />
      </Item>
    ))}
    {names(ILLUSTRATIONS).map(name => (
      <Item key={name} name={name} color={name.startsWith('gameplay') ? undefined : color}>
        <Sizes name={name} colors={palette(color)} />
      </Item>
    ))}
  </View>
);

const styles = StyleSheet.create({
  items: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.SPACING2, padding: SPACING.SPACING4 },
  item: { alignItems: 'center', padding: SPACING.SPACING2 },
  sizes: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACING.SPACING2 },
});
