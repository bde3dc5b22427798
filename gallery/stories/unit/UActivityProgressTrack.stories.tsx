import { UActivityProgressTrack } from '@/scopes/Ambassador/Player/UActivityProgressTrack';
import { object, text } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'UActivityProgressTrack' };

const STATUSES = [
  'played',
  'played',
  'missed',
  'played',
  'playable',
  'playable',
  'playable',
  'playable',
] as const;

const controls = {
  title: text('Title', 'Activity progress'),
  label: text('Label', 'Played: 2 days ago'),
  items: object(
    'Status',
    STATUSES.map((status, id) => ({ id, status })),
  ),
};

export const Default = { name: 'default', ...story(controls, UActivityProgressTrack) };
