import { StyleSheet, View } from 'react-native';
import { UText } from '@/components/text/UText';
import { SCarouselItem } from '@/scopes/Gameplay/answer/media/SCarousel';
import { story } from '../../kit/story';

export default { title: 'SCarouselItem' };

const Item = () => (
  <View style={styles.cell}>
    <SCarouselItem>
      <View style={styles.box} />
      <UText typo="BODY2">Tap to expand</UText>
    </SCarouselItem>
  </View>
);

export const Default = { name: 'default', ...story({}, Item) };

const styles = StyleSheet.create({
  cell: { height: 200 },
  box: { width: 200, height: 150, marginBottom: 6, backgroundColor: 'red' },
});
