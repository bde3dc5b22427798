import { COLORS, DIMENSIONS } from '@/customization/theme';
import { MPictureSpot } from '@/scopes/Gameplay/answer/media/MPictureSpot';
import { color, number, select, text } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { PlainButton } from '../../kit/PlainButton';
import { Stage } from '../../kit/Stage';
import { story } from '../../kit/story';
import { SCENES } from '../../mocks/pictures';

export default { title: 'MPictureSpot' };

const { WIDTH } = DIMENSIONS.DEVICE;

const controls = {
  image: text('Image', SCENES.islands),
  answer: select('Answer', ['Short answer', 'This is a very long answer']),
  selectionSize: number('Selection size', 60),
  color: color('Color', COLORS.CORE_WHITE),
};

const spotAt = (x: number, y: number) =>
  story(controls, function Spot(props) {
    const [visible, toggle] = useToggle();
    return (
      <Stage center>
        <PlainButton title="Toggle" onPress={toggle} />
        <MPictureSpot {...props} location={{ x, y }} visible={visible} onDismiss={toggle} />
      </Stage>
    );
  });

export const Default = { name: 'default', ...spotAt(170, 170) };
export const AnswerLeft = { name: 'answer left', ...spotAt(0, 170) };
export const AnswerRight = { name: 'answer right', ...spotAt(WIDTH - 50, 170) };
export const AnswerTop = { name: 'answer top', ...spotAt(170, 0) };
export const AnswerBottom = { name: 'answer bottom', ...spotAt(170, WIDTH / (4 / 7) - 70) };
