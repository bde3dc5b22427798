import { SWelcomeCard } from '@/scopes/Home/Home/components/SWelcomeCard';
import { showAlert } from '../../kit/alerts';
import { style, text } from '../../kit/controls';
import { portrait } from '../../kit/pictureControls';
import { Stage } from '../../kit/Stage';
import { story } from '../../kit/story';

export default { title: 'SWelcomeCard' };

const controls = {
  style: style(),
  url: portrait('Image url', 'Ana'),
  name: text('Title', 'Happy New Year! Amazing Times Ahead!'),
  label: text('Label', 'Tap to open'),
};

export const Default = {
  name: 'default',
  ...story(controls, ({ url, name, label, ...props }) => (
    <Stage background="#EEEEEE">
      <SWelcomeCard {...props} data={{ cover: { url }, name, label }} onPress={() => showAlert('CLICKED')} />
    </Stage>
  )),
};
