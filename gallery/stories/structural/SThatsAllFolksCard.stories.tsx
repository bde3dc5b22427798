import { SThatsAllFolksCard } from '@/scopes/Home/Home/components/SThatsAllFolksCard';
import { selectFrom, style, text } from '../../kit/controls';
import { LANDSCAPES } from '../../kit/pictureControls';
import { story } from '../../kit/story';

export default { title: 'SThatsAllFolksCard' };

const controls = {
  style: style(),
  title: text('Title', 'It is finished for today'),
  description: text('Description', 'Come back tomorrow for a new session and some more stars to win.'),
  image: selectFrom('Image url', LANDSCAPES, 'fall'),
  url: text('Button url', ''),
  buttonLabel: text('Button label', 'Explore'),
};

export const Default = { name: 'default', ...story(controls, SThatsAllFolksCard) };
