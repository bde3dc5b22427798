import { registerRootComponent } from 'expo';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color } from '@/customization/Color';
import { loadFonts } from '@/customization/fonts';
import { init, t } from '@/i18n';
import { Artwork } from './Artwork';
import { Bars } from './Bars';
import { Choices } from './Choices';
import { Kit } from './Kit';
import { Pages } from './Pages';
import { Players } from './Players';

// Opened with `npx expo start gallery/sheet --web`.

const PARTS = { Kit, Bars, Choices, Players, Pages, Artwork };

// A dark, a vivid and a light instance colour and every part, or those of the address:
// `?colors=1E3550,E5476F&parts=Bars`.
const query = new URLSearchParams(location.search);
const COLORS = query.get('colors') ?? '1E3550,E5476F,F5C542';
const names = (query.get('parts')?.split(',') ?? Object.keys(PARTS)) as (keyof typeof PARTS)[];

const Sheet = () => (
  <View style={styles.columns}>
    {COLORS.split(',').map(color => (
      <ScrollView key={color} style={styles.column}>
        {names.map(name => {
          const Part = PARTS[name];
          return <Part key={name} color={new Color(color)} />;
        })}
      </ScrollView>
    ))}
  </View>
);

init()
  .then(() => loadFonts(t('authentication:auth.account_creation')))
  .then(() => registerRootComponent(Sheet));

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  column: { flex: 1 },
});
