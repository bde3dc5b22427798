import { SText } from '@/components/text/SText';
import { SEndHeader } from '@/scopes/Battle/Play/end/SEndHeader';
import { colorText } from '../../kit/controls';
import { Replay } from '../../kit/Replay';
import { story, type Values } from '../../kit/story';

export default { title: 'SEndHeader' };

const controls = { background: colorText('Background Color', 'rgb(255, 20, 147)') };

const Header = ({ background }: Values<typeof controls>) => (
  <Replay background={background}>
    {playAnimation => (
      <SEndHeader playAnimation={playAnimation}>
        <SText>Banana</SText>
      </SEndHeader>
    )}
  </Replay>
);

export const Default = { name: 'default', ...story(controls, Header) };
