const holdsAnimatedValue = (part: unknown): boolean =>
  typeof part === 'object' &&
  part !== null &&
  ('__getValue' in part || Object.values(part).some(holdsAnimatedValue));

/**
 * Whether a style holds no animated value, so that a plain view or text will do, which is far cheaper than an
 * `Animated` one. Only for what has no state inside: it is mounted anew when the answer changes.
 */
export const isStill = <Plain>(style: unknown): style is Plain => !holdsAnimatedValue(style);
