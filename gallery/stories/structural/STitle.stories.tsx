import { SBackgroundImage } from '@/components/pictures/SBackgroundImage';
import { STitle } from '@/components/text/STitle';
import { COLORS } from '@/customization/theme';
import { boolean, color, number, select, text } from '../../kit/controls';
import { Stage, TURQUOISE } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { align } from '../../kit/themeControls';
import { PHOTOS } from '../../mocks/pictures';

export default { title: 'STitle' };

const controls = {
  content: text('Text', 'This is a SCardTitle'),
  align: align('center'),
  color: color('Color', COLORS.CORE_BLACK),
  shadow: boolean('Shadow', false),
  typo: select('Typo', ['H3_STRONG', 'H4_STRONG'], 'H4_STRONG'),
  numberOfLines: number('Nb Lines', 3),
};

const Title = (props: Values<typeof controls>) => (
  <Stage center background={TURQUOISE} style={{ borderWidth: 1 }}>
    <SBackgroundImage image={PHOTOS.open} style={{ justifyContent: 'center' }}>
      <STitle {...props} />
    </SBackgroundImage>
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Title) };
