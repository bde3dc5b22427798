import { UContentPlay, UContentPlayWithLoading } from '@/components/buttons/UContentPlay';
import { COLORS } from '@/customization/theme';
import { wait } from '@/utils/wait';
import { showAlert } from '../../kit/alerts';
import { boolean, color, number, style } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story } from '../../kit/story';

export default { title: 'UContentPlay' };

const controls = {
  style: style(),
  color: color('Color', COLORS.CORE_ERROR),
  showStar: boolean('Star', true),
};

export const Default = {
  name: 'default',
  ...story(controls, props => (
    <Stage center>
      <UContentPlay {...props} label="Replay" onPress={() => showAlert('Replay !!')} />
    </Stage>
  )),
};

export const WithLoading = {
  name: 'with loading',
  ...story({ ...controls, duration: number('Request duration', 2000) }, ({ duration, ...props }) => (
    <Stage center>
      <UContentPlayWithLoading
        {...props}
        label="Replay"
        onPress={() => wait(duration)}
        onRequestEnd={() => showAlert('Request end, lets replayyyy!')}
      />
    </Stage>
  )),
};
