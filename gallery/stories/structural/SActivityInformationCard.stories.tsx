import { SActivityInformationCard } from '@/scopes/Ambassador/Player/SActivityInformationCard';
import type { ProgressDay } from '@/scopes/Ambassador/Player/UActivityProgressTrack';
import { boolean, object, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story } from '../../kit/story';
import { PORTRAITS } from '../../mocks/pictures';

export default { title: 'SActivityInformationCard' };

const MISSED_DAYS = [2, 6];
const FIRST_PLAYABLE_DAY = 12;

const CALENDAR = Array.from({ length: 16 }, (_, id): ProgressDay => {
  if (id >= FIRST_PLAYABLE_DAY) return { status: 'playable', id };
  return { status: MISSED_DAYS.includes(id) ? 'missed' : 'played', id };
});

const controls = {
  title: text('Title', 'A campaign name'),
  hasNotPlayed: boolean('Has not played', false),
  hasNotPlayedLabel: text('Has not played label', 'Has not played'),
  globalPositionLabel: text('Global position', '342e'),
  teamPositionLabel: text('Team position', '(25)'),
  finishedLabel: text('Label when finished', 'Finished'),
  pointsLabel: text('Points', '134 pts'),
  isFinished: boolean('Is activity finished', false),
  activityProgressLabel: text('Activity progress label', 'Activity progress'),
  lastPlayedLabel: text('Last played text', 'Played : 2 days ago'),
  statisticsLabel: text('Activity statistics text', 'Activity statistics'),
  masteryRateLabel: text('Mastery percentage text', 'Mastery rate :'),
  masteryPercentage: text('Mastery rate value', '45%'),
  correctAnswerRateLabel: text('Success rate text', 'Success rate :'),
  correctAnswerPercentage: text('Success rate value', '67%'),
  calendar: object('Progress status', CALENDAR),
};

export const Default = {
  name: 'default',
  ...story(controls, props => (
    <Stage center="vertically">
      <SActivityInformationCard {...props} image={PORTRAITS[2]} />
    </Stage>
  )),
};
