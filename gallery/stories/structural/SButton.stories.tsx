import { SButton, SButtonWithLoading } from '@/components/buttons/SButton';
import { UButton } from '@/components/buttons/UButton';
import { Color } from '@/customization/Color';
import { COLORS } from '@/customization/theme';
import { wait } from '@/utils/wait';
import { showAlert } from '../../kit/alerts';
import { boolean, color, number, select, style, text, UNROTATED } from '../../kit/controls';
import { useTimedFlag } from '../../kit/harness';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'SButton' };

const shared = {
  type: select('Type', ['full', 'ghost']),
  constraints: select('Constraints', ['fixed', 'fluid', 'wrap']),
  color: color('Color', COLORS.CORE_BLACK),
  secondaryColor: color('Secondary color', COLORS.CORE_WHITE),
  icon: icon('Icon', 'search'),
  content: text('Content', 'Button'),
  disabled: boolean('Disabled', false),
  disabledOpaque: boolean('Disabled Opaque', false),
  style: style(UNROTATED),
};

const controls = {
  ...shared,
  iconSize: number('Icon Size', 25),
  elements: select('Elements Type', ['text', 'icon', 'text-icon']),
};

const SIZES = ['standard', 'compact', 'small'] as const;

function Buttons({ elements, ...props }: Values<typeof controls>) {
  const [loading, load] = useTimedFlag(3500);
  return (
    <Stage center>
      {SIZES.map((size, index) => (
        <SButton
          {...props}
          key={size}
          size={size}
          label={props.content}
          content={elements === 'icon' ? '' : props.content}
          icon={elements === 'text' ? undefined : props.icon}
          loading={loading}
          onPress={() => showAlert(`Button ${index + 1} pressed`)}
        />
      ))}
      <UButton
        content="Handle loading"
        constraints="wrap"
        color={new Color('#AC8DFD')}
        disabled={loading}
        onPress={load}
        style={{ marginTop: 75 }}
      />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Buttons) };

export const WithLoading = {
  name: 'SButtonWithLoading',
  ...story({ ...shared, duration: number('Request duration', 200) }, ({ duration, ...props }) => (
    <Stage center>
      <SButtonWithLoading
        {...props}
        onPress={() => wait(duration)}
        onRequestEnd={() => showAlert('Request finished')}
      />
    </Stage>
  )),
};
