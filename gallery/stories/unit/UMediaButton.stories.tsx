import { useMotion } from '@/components/motion/useMotion';
import { COLORS } from '@/customization/theme';
import { UMediaButton } from '@/scopes/Gameplay/UMediaButton';
import { showAlert } from '../../kit/alerts';
import { color, colorText, style, UNROTATED } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'UMediaButton' };

const controls = {
  background: colorText('BackgroundColor', COLORS.CORE_BLACK),
  color: color('Color', COLORS.CORE_WHITE),
  icon: icon('Icon', 'show'),
  style: style(UNROTATED),
};

function MediaButton({ background, ...props }: Values<typeof controls>) {
  const motion = useMotion();
  const report = async () => {
    await motion.wait(500);
    showAlert('The button has been pressed');
  };
  return (
    <Stage center background={background} style={{ maxHeight: '50%' }}>
      <UMediaButton {...props} label={props.icon} onButtonPress={report} />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, MediaButton) };
