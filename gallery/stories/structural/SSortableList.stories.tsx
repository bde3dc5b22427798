import { Animated, View } from 'react-native';
import { action } from 'storybook/actions';
import { createGameValues, createValue } from '@/scopes/Gameplay/players/orderingCards/gameValues';
import { SSortableList } from '@/scopes/Gameplay/players/orderingCards/list/SSortableList';
import { style, text } from '../../kit/controls';
import { TOP_LABELS } from '../../kit/ordering';
import { story, type Values } from '../../kit/story';
import { SOrderingCards } from '../../mocks/OrderingCardsMocks';

export default { title: 'SSortableList' };

const cards = SOrderingCards['Ordering Cards'].cards.map(card => ({
  ...card,
  isValid: false,
  progress: createValue(),
}));

const animations = { ...createGameValues(), gameplayCardsApparition: new Animated.Value(100) };

const controls = {
  parentStyle: style({ height: '100%', backgroundColor: 'red' }),
  style: style(),
  topInstructionLabelOne: text('Label one', TOP_LABELS.topInstructionLabelOne),
  topInstructionLabelTwo: text('Label two', TOP_LABELS.topInstructionLabelTwo),
  topInstructionLabelThree: text('Label three', TOP_LABELS.topInstructionLabelThree),
  topIndicator: text('Top indicator', '-- top --'),
  bottomIndicator: text('Bottom indicator', '-- bottom --'),
};

const List = ({ parentStyle, ...props }: Values<typeof controls>) => (
  <View style={parentStyle}>
    <SSortableList {...props} cards={cards} animations={animations} onChange={action('New ordering')} />
  </View>
);

export const Default = { name: 'default', ...story(controls, List) };
