import type { ComponentProps } from 'react';
import { USvg } from '@/components/pictures/USvg';
import { COLORS, SVGS } from '@/customization/theme';
import { color, number, selectKey, style, UNROTATED } from '../../kit/controls';
import { Stage, TURQUOISE } from '../../kit/Stage';
import { story } from '../../kit/story';

export default { title: 'USvg' };

const controls = {
  image: selectKey('Image', SVGS, 'onboarding-1'),
  height: number('Height', 320),
  first: color('Color 1', COLORS.CORE_WHITE),
  second: color('Color 2', '#EEFCFC'),
  third: color('Color 3', '#D4F8F6'),
  fourth: color('Color 4', '#97EEEA'),
  fifth: color('Color 5', '#45C0BB'),
  style: style(UNROTATED),
};

const Drawing = (props: ComponentProps<typeof USvg>) => (
  <Stage center background={TURQUOISE}>
    <USvg {...props} />
  </Stage>
);

export const Default = { name: 'default', ...story({}, Drawing) };

export const WithParams = {
  name: 'USvg with params',
  ...story(controls, ({ first, second, third, fourth, fifth, ...props }) => (
    <Drawing {...props} colors={[first, second, third, fourth, fifth]} />
  )),
};
