import { SBattleComprehensionCard } from '@/scopes/Battle/Play/comprehension/SBattleComprehensionCard';
import { CardStage } from '../../kit/CardStage';
import { color, number, style, text } from '../../kit/controls';
import { useRemount, useTimedFlag } from '../../kit/harness';
import { portraitOrNull } from '../../kit/pictureControls';
import { story, type Values } from '../../kit/story';

export default { title: 'SBattleComprehensionCard' };

const controls = {
  style: style(),
  cardIndex: number('Index', 2),
  cardsNumber: number('Number cards', 5),
  question: text('Question', 'Should a customer try new boots on with the socks worn for hikes?'),
  image: portraitOrNull('Image url', 'Ana'),
  playScore: number('Play Score', 6),
  chronoScore: number('chrono-point Score', 6),
  comprehensionScore: number('Comprehension Score', 6),
  color: color('Color', '#2F9E9E'),
};

function Card(props: Values<typeof controls>) {
  const [key, remount] = useRemount();
  const [showScore, show] = useTimedFlag(100);
  return (
    <CardStage key={key} buttons={{ 'Play animation': show, 'Reset animation': remount }}>
      <SBattleComprehensionCard {...props} showScore={showScore} />
    </CardStage>
  );
}

export const Default = { name: 'default', ...story(controls, Card) };
