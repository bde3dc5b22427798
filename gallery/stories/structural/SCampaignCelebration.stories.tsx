import { View } from 'react-native';
import { SCampaignCelebration } from '@/scopes/Home/Home/components/SCampaignCelebration';
import { showAlert } from '../../kit/alerts';
import { color, number, selectFrom, style, text } from '../../kit/controls';
import { useRemount } from '../../kit/harness';
import { PlainButton, PURPLE } from '../../kit/PlainButton';
import { portraitOrNull, STOCK_PHOTOS } from '../../kit/pictureControls';
import { story, type Values } from '../../kit/story';

export default { title: 'SCampaignCelebration' };

const controls = {
  parentStyle: style({}, 'Parent style'),
  title: text('Title', 'Good job!'),
  name: text('Name', 'Noé Valbrune'),
  campaignName: text('Campaign', 'Campaign name'),
  buttonLabel: text('Button label', 'Final Leaderboard'),
  buttonColor: color('Color', '#210D6B'),
  image: selectFrom('Image url', STOCK_PHOTOS, 'plane'),
  profileImage: portraitOrNull('Profile image url'),
  leaderboardPosition: number('Position', 15),
  style: style(),
};

function Celebration({ parentStyle, ...props }: Values<typeof controls>) {
  const [key, remount] = useRemount();
  return (
    <View style={parentStyle}>
      <SCampaignCelebration key={key} {...props} onButtonPress={() => showAlert('Clicked on button!!')} />
      <PlainButton title="Replay" color={PURPLE} onPress={remount} />
    </View>
  );
}

export const Default = { name: 'default', ...story(controls, Celebration) };
