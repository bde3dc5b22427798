import { UAvatar } from '@/components/progress/UAvatar';
import { STransitionFader } from '@/scopes/Home/Home/components/STransitionFader';
import { selectFrom } from '../../kit/controls';
import { portraitOrNull } from '../../kit/pictureControls';
import { story } from '../../kit/story';

export default { title: 'STransitionFader' };

const STATUSES = {
  none: null,
  played: 'played',
  pending: 'pending',
  missed: 'missed',
  playable: 'playable',
} as const;

const controls = { image: portraitOrNull('Image url'), status: selectFrom('Status', STATUSES, 'none') };

export const Default = {
  name: 'default',
  ...story(controls, props => (
    <STransitionFader>
      <UAvatar {...props} />
    </STransitionFader>
  )),
};
