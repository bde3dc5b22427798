export { ANIMATIONS } from './animations';
export { COLORS } from './colors';
export { CORNERS } from './corners';
export { DIMENSIONS } from './dimensions';
export { ELEVATION } from './elevation';
export { SPACING } from './spacing';
export { TYPOGRAPHY } from './typography';
