import { UOrderingCardsCountDown } from '@/scopes/Gameplay/players/orderingCards/UOrderingCardsCountDown';
import { showTitledAlert } from '../../kit/alerts';
import { boolean, number, style } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UOrderingCardsCountDown' };

const controls = {
  reset: boolean('Reset', false),
  minutes: number('Minutes', 3),
  seconds: number('Seconds', 0),
  play: boolean('Play', false),
  style: style(),
};

const CountDown = ({ reset, ...props }: Values<typeof controls>) => (
  <Stage center background="black">
    <UOrderingCardsCountDown
      key={String(reset)}
      {...props}
      onTimeout={() => showTitledAlert('Timeout is triggered')}
    />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, CountDown) };
