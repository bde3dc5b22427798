import { MAchievement } from '@/scopes/Profile/Dashboard/MAchievement';
import { color, selectFrom, slider, style, text } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { PlainButton } from '../../kit/PlainButton';
import { PEOPLE } from '../../kit/pictureControls';
import { story, type Values } from '../../kit/story';
import { BADGES } from '../../mocks/pictures';

export default { title: 'MAchievement' };

const { Maya, Tiago, Ana, Noé, Lou } = PEOPLE;

const controls = {
  color: color('Color', '#FFB6AE'),
  style: style(),
  title: text('Title', 'Divertissement master'),
  subtitle: text('Subtitle', 'lvl 3'),
  image: selectFrom('Image url', { badge: BADGES.badge1, Maya, Tiago, Ana, Noé, Lou }, 'badge'),
  progress: slider('progress', 34),
};

function Popup(props: Values<typeof controls>) {
  const [visible, toggle] = useToggle();
  return (
    <>
      <PlainButton title="Show Achievement" onPress={toggle} />
      <MAchievement {...props} visible={visible} onDismiss={toggle} />
    </>
  );
}

export const Default = { name: 'default', ...story(controls, Popup) };
