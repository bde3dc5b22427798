import { Color } from '@/customization/Color';
import { HIDDEN_SCORE, SBattleEndHeader } from '@/scopes/Battle/Play/end/SBattleEndHeader';
import { SEndHeader } from '@/scopes/Battle/Play/end/SEndHeader';
import { boolean, colorText, text } from '../../kit/controls';
import { Replay } from '../../kit/Replay';
import { story, type Values } from '../../kit/story';
import { PORTRAITS } from '../../mocks/pictures';

export default { title: 'SBattleEndHeader' };

const controls = {
  background: colorText('Background Color', 'rgb(255, 20, 147)'),
  smallTitle: text('Small Title', 'Battle results'),
  bigTitle: text('Big Title', 'You win!'),
  isWaiting: boolean('Opponent not played', false),
};

const LEFT = {
  profilePicture: PORTRAITS[1],
  name: 'Noé Castellane-Brive',
  score: 345,
  unit: 'points',
  crown: false,
};
const RIGHT = {
  profilePicture: PORTRAITS[3],
  name: 'Maya Alexandrina Featherstone de Villeneuve-Saint-Aubin Okoro',
  unit: 'points',
};

const Result = ({ background, isWaiting, ...titles }: Values<typeof controls>) => (
  <Replay background={background}>
    {playAnimation => (
      <SEndHeader {...titles} playAnimation={playAnimation}>
        <SBattleEndHeader
          color={new Color(background).getContrastColor()}
          leftContender={LEFT}
          rightContender={{ ...RIGHT, score: isWaiting ? HIDDEN_SCORE : 456, crown: !isWaiting }}
        />
      </SEndHeader>
    )}
  </Replay>
);

export const Default = { name: 'default', ...story(controls, Result) };
