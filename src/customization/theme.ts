// biome-ignore-all lint/style/noRestrictedImports: this index names the artwork too, which components draw

export { ILLUSTRATIONS } from '@/components/svg/ILLUSTRATIONS';
export { ICONS } from '@/components/svg/icons.generated';
export { SVGS } from '@/components/svg/SVGS';
export { ANIMATIONS } from './animations';
export { COLORS } from './colors';
export { CORNERS } from './corners';
export { DIMENSIONS } from './dimensions';
export { ELEVATION } from './elevation';
export { SPACING } from './spacing';
export { TYPOGRAPHY } from './typography';
