import { SImage } from '@/components/pictures/SImage';
import { boolean } from '../../kit/controls';
import { portraitOrNull } from '../../kit/pictureControls';
import { story } from '../../kit/story';

export default { title: 'SImage' };

const controls = { disabled: boolean('Disabled', false), image: portraitOrNull('Image url', 'Ana') };

export const Default = { name: 'default', ...story(controls, SImage) };
