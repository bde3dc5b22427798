import { SLibraryCampaignCard } from '@/scopes/Library/Dashboard/SLibraryCampaignCard';
import { showAlert } from '../../kit/alerts';
import { select, selectFrom, slider, style, text } from '../../kit/controls';
import { story, type Values } from '../../kit/story';
import { GIFS, PHOTOS } from '../../mocks/pictures';

export default { title: 'SLibraryCampaignCard' };

const PICTURES = { Tea: PHOTOS.tea, Lake: PHOTOS.lake, Forest: PHOTOS.forest, Gif: GIFS.landscape };
const DATES = ['30 Jan. 2030', '18 Nov. 2018', '12 Sep. 2017', '25 Dec. 2019'] as const;

const controls = {
  style: style(),
  image: selectFrom('BackgroundImage', PICTURES, 'Lake'),
  nbContents: slider('Number of contents score', 34, { max: 100_000 }),
  title: text('Title', 'An amazing campaign title that goes on two lines'),
  startDate: select('StartDate', DATES),
  endDate: select('EndDate', DATES),
  progress: slider('Progress', 60),
};

function Card(props: Values<typeof controls>) {
  return <SLibraryCampaignCard {...props} activityId={12} onCardClicked={() => showAlert('Card clicked')} />;
}

export const Default = { name: 'default', ...story(controls, Card) };
