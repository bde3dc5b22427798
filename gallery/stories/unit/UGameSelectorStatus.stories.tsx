import { UButton } from '@/components/buttons/UButton';
import { COLORS } from '@/customization/theme';
import { UGameSelectorStatus } from '@/scopes/Gameplay/players/mcq/UGameSelectorStatus';
import { color } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UGameSelectorStatus' };

const controls = { backgroundColor: color('Color', COLORS.CORE_BLACK) };

function Status(props: Values<typeof controls>) {
  const [selected, toggle] = useToggle();
  return (
    <Stage center background="#20e1fd">
      <UGameSelectorStatus {...props} selected={selected} />
      <UButton content="Toggle" onPress={toggle} style={{ marginTop: 50 }} />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Status) };
