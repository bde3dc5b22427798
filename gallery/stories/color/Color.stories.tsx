import { ScrollView, View } from 'react-native';
import { Color } from '@/customization/Color';
import { slider } from '../../kit/controls';
import { story, type Values } from '../../kit/story';
import { tint } from '../../kit/themeControls';

export default { title: 'Color' };

const SAMPLES = {
  INSTANCE: '#1E3550',
  CAMPAIGN: '#E43234',
  LEADERBOARD: '#6562C0',
  BATTLE: '#6562C0',
  NEWS: '#EFC763',
  LIBRARY: '#46DFAA',
  AUTH: '#4E91DE',
  HEADER: '#1E3550',
  SIGN_IN: '#4BD9CA',
  SYSTEM_INFO: '#D94F21',
};

const controls = { tinted: tint(), opacity: slider('Opacity', 1, { max: 1, step: 0.1 }) };

const Swatch = ({ fill }: { fill: string }) => (
  <View style={{ flex: 1, height: 30, backgroundColor: fill }} />
);

const Swatches = ({ tinted, opacity }: Values<typeof controls>) => (
  <ScrollView>
    {Object.entries(SAMPLES).map(([key, hex]) => (
      <View key={key} style={{ flexDirection: 'row' }}>
        <Swatch fill={new Color(hex).hexString()} />
        <Swatch fill={tinted(new Color(hex)).hexString(opacity)} />
      </View>
    ))}
  </ScrollView>
);

export const All = { name: 'all', ...story(controls, Swatches) };
