import { SContainer } from '@/components/layout/SContainer';
import { SBackgroundImage } from '@/components/pictures/SBackgroundImage';
import { SHeading } from '@/components/text/SHeading';
import { portraitOrNull } from '../../kit/pictureControls';
import { Stage, TURQUOISE } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SBackgroundImage' };

const controls = { image: portraitOrNull('Image url', 'Ana') };

const BackgroundImage = (props: Values<typeof controls>) => (
  <Stage center background={TURQUOISE}>
    <SBackgroundImage {...props}>
      <SContainer>
        <SHeading content="This is a title" />
      </SContainer>
    </SBackgroundImage>
  </Stage>
);

export const Default = { name: 'default', ...story(controls, BackgroundImage) };
