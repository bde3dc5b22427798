import { SPostCampaignCard } from '@/scopes/Home/Home/components/SPostCampaignCard';
import { showAlert } from '../../kit/alerts';
import { selectFrom, style, text } from '../../kit/controls';
import { countdownLabels, daysToAdd, fromNow, hoursToAdd, SECOND } from '../../kit/countdown';
import { LANDSCAPES } from '../../kit/pictureControls';
import { story, type Values } from '../../kit/story';

export default { title: 'SPostCampaignCard' };

const controls = {
  title: text('Title', 'Finished'),
  description: text('Description', 'Final results in'),
  image: selectFrom('Image url', LANDSCAPES, 'fall'),
  style: style({}, 'style'),
};

const Finished = (props: Values<typeof controls> & { date: Date }) => (
  <SPostCampaignCard
    {...props}
    getTranslatedLabels={countdownLabels}
    onComplete={() => showAlert('Countdown finished!')}
  />
);

export const Hours = { name: 'Less than a day', ...story({ date: hoursToAdd(), ...controls }, Finished) };
export const Days = { name: 'More than a day', ...story({ date: daysToAdd(), ...controls }, Finished) };
export const Seconds = {
  name: 'Will reach end in 5s',
  ...story(controls, props => <Finished {...props} date={fromNow(5 * SECOND)} />),
};
