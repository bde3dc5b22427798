import { registerRootComponent } from 'expo';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color } from '@/customization/Color';
import { loadFonts } from '@/customization/fonts';
import { init } from '@/i18n';
import { Artwork } from './Artwork';
import { Kit } from './Kit';

// Opened with `npx expo start gallery/sheet --web`.

/** A dark, a vivid and a light instance colour, or those of the address: `?colors=1E3550,E5476F`. */
const COLORS = new URLSearchParams(location.search).get('colors') ?? '1E3550,E5476F,F5C542';

const Sheet = () => (
  <View style={styles.columns}>
    {COLORS.split(',').map(color => (
      <ScrollView key={color} style={styles.column}>
        <Kit color={new Color(color)} />
        <Artwork color={new Color(color)} />
      </ScrollView>
    ))}
  </View>
);

loadFonts();
init().then(() => registerRootComponent(Sheet));

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  column: { flex: 1 },
});
