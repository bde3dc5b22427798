import { COLORS, gradient, svg } from '../data/artwork.ts';

const METALS = [
  ['#D08B5B', '#8A4F2A'],
  ['#D9E1E8', '#8E9BA8'],
  ['#FFD76A', '#C98A12'],
  ['#9BE7DF', '#2B8C89'],
  ['#C9B6FF', '#5B45A8'],
  ['#FFB1A3', '#C23B2E'],
] as const;

export const drawMedal = (grade: number, icon: string) =>
  svg(
    240,
    240,
    `<defs>${gradient('metal', ...(METALS[(grade - 1) % METALS.length] ?? METALS[0]))}</defs>
<path fill="${COLORS.sky}" d="M70 130 40 236l38-14 22 18 20-70 20 70 22-18 38 14-30-106Z"/>
<circle cx="120" cy="104" r="96" fill="url(#metal)"/>
<circle cx="120" cy="104" r="76" fill="${COLORS.night}"/>
<path fill="${COLORS.snow}" transform="translate(66 50) scale(4.5)" d="${icon}"/>`,
  );
