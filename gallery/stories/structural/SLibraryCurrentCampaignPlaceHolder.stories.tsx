import { SLibraryCurrentCampaignPlaceHolder } from '@/scopes/Library/Dashboard/SLibraryCurrentCampaignPlaceHolder';
import { selectFrom, style, text } from '../../kit/controls';
import { SQUARE_PHOTOS } from '../../kit/pictureControls';
import { story } from '../../kit/story';
import { english } from '../../mocks/sampleText';

export default { title: 'SLibraryCurrentCampaignPlaceHolder' };

const controls = {
  title: text('Title', 'An amazing content title, on two lines'),
  date: text('Date', 'Available on : 26/07/1996'),
  notice: text('Notice', english(109)),
  image: selectFrom('Image', SQUARE_PHOTOS, 'Tea'),
  comingSoon: text('Coming', 'Coming soon..'),
  style: style({ transform: [{ translateY: 100 }] }),
};

export const Default = { name: 'default', ...story(controls, SLibraryCurrentCampaignPlaceHolder) };
