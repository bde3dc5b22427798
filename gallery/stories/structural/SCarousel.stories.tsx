import { StyleSheet, View } from 'react-native';
import { UText } from '@/components/text/UText';
import { SCarousel } from '@/scopes/Gameplay/answer/media/SCarousel';
import { color, style, UNROTATED } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'SCarousel' };

const ITEMS = ['Nono', 'Noé aime la montagne.', 'Label', 'Noé et son piano'].map((label, index) => ({
  key: String(index),
  label,
}));

const controls = { style: style(UNROTATED), color: color('Color', 'rgb(255, 255, 255)') };

const renderItem = ({ label }: { label: string }) => (
  <>
    <View style={styles.box} />
    <UText typo="BODY2">{label}</UText>
  </>
);

export const Default = {
  name: 'default',
  ...story(controls, props => <SCarousel {...props} data={ITEMS} renderItem={renderItem} />),
};

const styles = StyleSheet.create({
  box: { width: 200, height: 180, marginBottom: 6, marginHorizontal: 8, backgroundColor: 'red' },
});
