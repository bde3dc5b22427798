import { action } from 'storybook/actions';
import { SPostActivityReportCard } from '@/scopes/Home/Home/components/SPostActivityReportCard';
import { style, text } from '../../kit/controls';
import { story } from '../../kit/story';
import { PHOTOS } from '../../mocks/pictures';

export default { title: 'SPostActivityReportCard' };

const controls = {
  style: style(),
  title: text('Title', 'POST ACTIVITY REPORT'),
  content: text('Content', 'How well did your team do?'),
  image: text('Image URL', PHOTOS.office),
};

export const Default = {
  name: 'default',
  ...story(controls, props => <SPostActivityReportCard {...props} onPress={action('onPress')} />),
};
