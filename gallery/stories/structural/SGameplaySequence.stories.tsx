import { SGameplaySequence } from '@/scopes/DailySerie/Day/instruction/SGameplaySequence';
import { GAMEPLAY_TYPES_TO_IMAGE } from '@/utils/constants';
import { style } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'SGameplaySequence' };

const GAMEPLAY_ICONS = [...new Set(Object.values(GAMEPLAY_TYPES_TO_IMAGE))];

const pickIcon = () => GAMEPLAY_ICONS[Math.floor(GAMEPLAY_ICONS.length * Math.random())] ?? 'gameplay-mcq';

const controls = { style: style({ backgroundColor: 'red' }) };

const sequenceOf = (length: number) =>
  story(controls, props => <SGameplaySequence {...props} gameplayIcons={Array.from({ length }, pickIcon)} />);

export const ThreeItems = { name: '3 items', ...sequenceOf(3) };
export const SixItems = { name: '6 items', ...sequenceOf(6) };
export const SixteenItems = { name: '16 items', ...sequenceOf(16) };
