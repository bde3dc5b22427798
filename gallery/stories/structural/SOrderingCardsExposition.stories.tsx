import { StyleSheet } from 'react-native';
import { Gradient } from '@/components/layout/Gradient';
import { SOrderingCardsExposition } from '@/scopes/Gameplay/players/orderingCards/SOrderingCardsExposition';
import { showTitledAlert } from '../../kit/alerts';
import { object, style, text } from '../../kit/controls';
import { INSTRUCTION_LABELS, TOP_LABELS } from '../../kit/ordering';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SOrderingCardsExposition' };

const controls = {
  topInstructionLabelOne: text('Top Instruction Lbl One', TOP_LABELS.topInstructionLabelOne),
  topInstructionLabelTwo: text('Top Instruction Lbl Two', TOP_LABELS.topInstructionLabelTwo),
  topInstructionLabelThree: text('Top Instruction Lbl Three', TOP_LABELS.topInstructionLabelThree),
  buttonLabel: text('Button Label', 'Start'),
  playVideoLabel: text('Play Video Label', 'Learn how to play'),
  replayVideoLabel: text('Replay Video Label', 'Watch again'),
  instructionLabels: object('Instruction Labels', INSTRUCTION_LABELS),
  style: style(),
};

const Exposition = (props: Values<typeof controls>) => (
  <Stage center>
    <Gradient colors={['#4C0707', '#962E40']} style={StyleSheet.absoluteFill} />
    <SOrderingCardsExposition
      key={props.instructionLabels.length}
      {...props}
      onButtonPress={() => showTitledAlert('Button pressed')}
    />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Exposition) };
