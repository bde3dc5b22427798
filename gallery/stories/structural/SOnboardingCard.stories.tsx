import { SOnboardingCard } from '@/scopes/Home/Home/components/SOnboardingCard';
import { showAlert } from '../../kit/alerts';
import { color, selectFrom, style, text } from '../../kit/controls';
import { STOCK_PHOTOS } from '../../kit/pictureControls';
import { story } from '../../kit/story';

export default { title: 'SOnboardingCard' };

const controls = {
  title: text('Title', 'Welcome aboard'),
  buttonLabel: text('Button label', 'Get started'),
  image: selectFrom('Image url', STOCK_PHOTOS, 'plane'),
  color: color('Color', '#210D6B'),
  style: style(),
};

export const Default = {
  name: 'default',
  ...story(controls, props => (
    <SOnboardingCard {...props} onButtonPress={() => showAlert('Clicked on button!!')} />
  )),
};
