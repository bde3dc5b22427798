import { COLORS } from '@/customization/theme';
import { MDataInfo } from '@/scopes/Ambassador/components/MDataInfo';
import { color, object, text } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { PlainButton } from '../../kit/PlainButton';
import { story, type Values } from '../../kit/story';

export default { title: 'MDataInfo' };

const controls = {
  title: text('Title', 'Player statistics'),
  understoodLabel: text('Understood label', 'Understood'),
  items: object('Items', [
    {
      key: '1',
      name: 'Participation',
      explanation:
        'The participation rate is the number of days that a player has played, compared to all the days that were playable.',
      example:
        'ex: Maya has played on 3 of the 6 days on which her campaigns were open, so her participation rate is at 50%.',
    },
    {
      key: '2',
      name: 'Correct answer rate',
      explanation:
        'The correct answer rate is the number of correct answers, compared to the number of games that a player has played.',
      example: 'ex: Maya was right in 7 of her 8 games, so her correct answer rate is at 87.5%.',
    },
    {
      key: '3',
      name: 'Mastery',
      explanation:
        'The mastery rate is the number of stars that a player has acquired, compared to all the stars that are available in the campaigns and in the library.',
      example: 'ex: Maya has acquired 18 of the 24 stars available, so her mastery rate is at 75%.',
    },
    {
      key: '4',
      name: 'Exposition',
      explanation:
        'The exposition rate is the number of games that a player has seen at least once, compared to all of the games that are available.',
      example: 'ex: Maya has seen 8 of the 20 games that are available, so her exposition rate is at 40%.',
    },
  ]),
  buttonColor: color('Button color', COLORS.CORE_SUCCESS),
};

function DataInfo(props: Values<typeof controls>) {
  const [isVisible, toggle] = useToggle();
  return (
    <>
      <PlainButton title="Toggle" onPress={toggle} />
      <MDataInfo {...props} isVisible={isVisible} onUnderstood={toggle} />
    </>
  );
}

export const Default = { name: 'default', ...story(controls, DataInfo) };
