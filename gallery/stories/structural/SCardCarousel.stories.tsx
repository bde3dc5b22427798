import { ScrollView } from 'react-native';
import { Color } from '@/customization/Color';
import { SCampaignCard } from '@/scopes/Home/Home/components/SCampaignCard';
import { SCardCarousel } from '@/scopes/Home/Home/components/SCardCarousel';
import { SThatsAllFolksCard } from '@/scopes/Home/Home/components/SThatsAllFolksCard';
import { LAST_DAY, nextSessionIn, showPlayAlert } from '../../kit/campaignCards';
import { style } from '../../kit/controls';
import { countdownLabels, DAY } from '../../kit/countdown';
import { story } from '../../kit/story';
import { PHOTOS } from '../../mocks/pictures';

export default { title: 'SCardCarousel' };

const CAMPAIGN = {
  title: 'Finding your way in a big city',
  image: PHOTOS.city,
  buttonLabel: 'Play',
  buttonColor: new Color('#210D6B'),
  onPress: showPlayAlert,
};

const ITEMS = [
  { buttonTime: '5min', currentStarsNumber: 0, totalStarsNumber: 40, alert: LAST_DAY },
  {
    buttonTime: '10min',
    currentStarsNumber: 20,
    totalStarsNumber: 32,
    alert: nextSessionIn(DAY),
    getTranslatedLabels: countdownLabels,
  },
  { buttonTime: '5min', currentStarsNumber: 10, totalStarsNumber: 24 },
].map(card => ({ component: SCampaignCard, props: { ...CAMPAIGN, ...card } }));

const withItems = (count: number) =>
  story({ style: style() }, props => (
    <ScrollView>
      <SCardCarousel {...props} items={ITEMS.slice(0, count)} />
      <SThatsAllFolksCard
        title="It's finished for today"
        description="Come tomorrow to learn something"
        image={PHOTOS.forest}
        buttonLabel="Explore"
        url="https://example.com"
      />
    </ScrollView>
  ));

export const Multiple = { name: 'multiple items', ...withItems(3) };
export const One = { name: 'only one item', ...withItems(1) };
