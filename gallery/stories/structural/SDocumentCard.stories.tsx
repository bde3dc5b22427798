import { SDocumentCard } from '@/scopes/Home/Home/components/SDocumentCard';
import { showAlert } from '../../kit/alerts';
import { style, text } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'SDocumentCard' };

const controls = {
  title: text('Title', 'NEW DOCUMENTS'),
  notice: text('Notice', 'New documents are available'),
  style: style(),
};

export const Default = {
  name: 'default',
  ...story(controls, props => (
    <SDocumentCard {...props} onPress={() => showAlert('Redirect to documents')} />
  )),
};
