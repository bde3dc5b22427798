import { SCardUnlockContent } from '@/scopes/Home/Home/components/SCardUnlockContent';
import { showAlert } from '../../kit/alerts';
import { selectFrom, style, text } from '../../kit/controls';
import { HEADER_PHOTOS } from '../../kit/pictureControls';
import { story } from '../../kit/story';
import { english } from '../../mocks/sampleText';

export default { title: 'SCardUnlockContent' };

const controls = {
  title: text('Title', 'The games of your last campaign are open to replay'),
  notice: text('Notice', english(150)),
  style: style(),
  image: selectFrom('Image', HEADER_PHOTOS, 'image1'),
  explore: text('Explore', 'Explore'),
};

export const Default = {
  name: 'default',
  ...story(controls, props => <SCardUnlockContent {...props} onPress={() => showAlert('You Pressed!')} />),
};
