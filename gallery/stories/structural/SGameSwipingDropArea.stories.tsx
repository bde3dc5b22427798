import { Animated } from 'react-native';
import { SGameSwipingDropArea } from '@/scopes/Gameplay/players/swipingCards/SGameSwipingDropArea';
import { boolean, selectFrom } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'SGameSwipingDropArea' };

const SENTENCE = 'Keep it behind the counter.';

const option = (id: number, level: number, data = SENTENCE) => ({
  id,
  data,
  animProgress: new Animated.Value(level),
});

const OPTIONS = {
  two: [option(1, 1), option(2, 0)],
  three: [option(3, 1), option(4, 0), option(5, 0)],
  four: [option(6, 0, 'Yo'), option(7, 0), option(8, 1), option(9, 0)],
};

const controls = { options: selectFrom('Options', OPTIONS, 'two'), hidden: boolean('Hidden', false) };

export const Default = { name: 'default', ...story(controls, SGameSwipingDropArea) };
