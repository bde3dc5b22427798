import { SNewsCard } from '@/scopes/Home/Home/components/SNewsCard';
import { showAlert } from '../../kit/alerts';
import { boolean, date, selectFrom, style, text } from '../../kit/controls';
import { portraitOrNull } from '../../kit/pictureControls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { VIDEO_URL } from '../../mocks/builders/media';

export default { title: 'SNewsCard' };

const VIDEOS = {
  meadow: VIDEO_URL,
  winter: 'https://www.youtube.com/watch?v=eRsGyueVLvQ',
  bridge: 'https://www.youtube.com/watch?v=R6MlUcmOul8',
};

const controls = {
  hasVideo: boolean('Display video', false),
  image: portraitOrNull('Image url', 'Ana'),
  video: selectFrom('Video url', VIDEOS, 'meadow'),
  alreadyPlayed: boolean('Already seen', false),
  name: text('Title', 'Happy New Year! Amazing Times Ahead!'),
  startDate: date('Date', Date.now()),
  label: text('Name', 'NEWS'),
  style: style(),
};

const News = ({ hasVideo, image, video, alreadyPlayed, style, ...texts }: Values<typeof controls>) => (
  <Stage background="#EEEEEE">
    <SNewsCard
      data={{
        ...texts,
        cover: image && !hasVideo ? { url: image } : null,
        breakingNewsCard: { videoCover: hasVideo ? { url: video } : null, alreadyPlayed },
      }}
      onPress={() => showAlert('On Press !')}
      style={style}
    />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, News) };
