import { Animated } from 'react-native';
import { UText } from '@/components/text/UText';
import { DROPPED, HOVERED, NOT_HOVERED } from '@/scopes/Gameplay/players/swipingCards/swipeRules';
import { UGameSwipingDropArea } from '@/scopes/Gameplay/players/swipingCards/UGameSwipingDropArea';
import { colorText, selectFrom, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UGameSwipingDropArea' };

const controls = {
  background: colorText('Background Color', '#FFFFFF'),
  level: selectFrom('Status', { hover: HOVERED, 'not hovered': NOT_HOVERED, dropped: DROPPED }, 'hover'),
  label: text('Text', 'Children'),
};

const Area = ({ background, level, label }: Values<typeof controls>) => (
  <Stage background={background}>
    <UGameSwipingDropArea animationProgress={new Animated.Value(level)}>
      <UText>{label}</UText>
    </UGameSwipingDropArea>
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Area) };
