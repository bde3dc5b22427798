import { SCardExpertUnlocked } from '@/scopes/Home/Home/components/SCardExpertUnlocked';
import { color, style, text } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'SCardExpertUnlocked' };

const controls = {
  title: text('Title', 'You are an expert'),
  starCount: text('Star count', '150 / 150'),
  notice: text(
    'Notice',
    'You have collected every star of every campaign, so keep on playing to hold on to your expert title.',
  ),
  color: color('Color', '#ce4a29'),
  style: style(),
};

export const Default = { name: 'default', ...story(controls, SCardExpertUnlocked) };
