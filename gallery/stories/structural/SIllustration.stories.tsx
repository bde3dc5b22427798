import { SIllustration } from '@/components/pictures/SIllustration';
import { ILLUSTRATIONS } from '@/customization/theme';
import { color, number, selectKey } from '../../kit/controls';
import { Stage, TURQUOISE } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SIllustration' };

const controls = { color: color('Color', '#1B0B5B') };
const params = { image: selectKey('Image', ILLUSTRATIONS, 'onboarding-1'), height: number('Height', 300) };

const Illustration = (props: Values<typeof controls>) => (
  <Stage center background={TURQUOISE}>
    <SIllustration {...props} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Illustration) };
export const WithParams = {
  name: 'SIllustration with params',
  ...story({ ...controls, ...params }, Illustration),
};
