import { ScrollView, StyleSheet, View } from 'react-native';
import { SButton } from '@/components/buttons/SButton';
import { SSpacer } from '@/components/layout/SSpacer';
import { UAvatar } from '@/components/progress/UAvatar';
import { showAlert } from '../../kit/alerts';
import { boolean, color, number, selectFrom, style, UNROTATED } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { portraitOrNull } from '../../kit/pictureControls';
import { story, type Values } from '../../kit/story';

export default { title: 'UAvatar' };

const controls = {
  image: portraitOrNull('Image url'),
  borderSize: number('Border size', 0),
  color: color('Color', 'rgb(255, 255, 255)'),
  secondaryColor: color('Secondary Color', 'rgb(240,212,21)'),
  isExpert: boolean('isExpert', false),
  status: selectFrom('Status', { none: null, played: 'played', pending: 'pending' }, 'none'),
  expertStarColor: color('Expert star Color', 'rgb(217,80,45)'),
  expertCircleColor: color('Expert circle Color', 'rgb(255,215,205)'),
  style: style(UNROTATED),
};

const ROWS = [['tiny', 'small', 'standard', 'regular'], ['tall', 'medium'], ['giant']] as const;

function Avatars(props: Values<typeof controls>) {
  const [isFav, toggleFav] = useToggle();
  return (
    <ScrollView contentContainerStyle={{ paddingTop: 50 }}>
      {ROWS.map(sizes => (
        <View key={sizes[0]} style={styles.row}>
          {sizes.map(size => (
            <UAvatar
              {...props}
              key={size}
              size={size}
              label={size}
              isFav={isFav}
              onPress={() => showAlert('Avatar pressed')}
            />
          ))}
        </View>
      ))}
      <SButton content="Handle Fav" onPress={toggleFav} />
      <SSpacer />
    </ScrollView>
  );
}

export const Default = { name: 'default', ...story(controls, Avatars) };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 30, marginBottom: 40 },
});
