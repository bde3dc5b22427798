import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Montserrat_800ExtraBold } from '@expo-google-fonts/montserrat/800ExtraBold';
import { OpenSans_400Regular } from '@expo-google-fonts/open-sans/400Regular';
import { OpenSans_700Bold } from '@expo-google-fonts/open-sans/700Bold';

export const FONT_FILES = {
  'Montserrat-Regular': Montserrat_400Regular,
  'Montserrat-Medium': Montserrat_500Medium,
  'Montserrat-Bold': Montserrat_700Bold,
  'Montserrat-ExtraBold': Montserrat_800ExtraBold,
  'OpenSans-Regular': OpenSans_400Regular,
  'OpenSans-Bold': OpenSans_700Bold,
};

export type FontFace = keyof typeof FONT_FILES;

/** For the browser, which fills the scripts that a face lacks with a face of its own, in the same weight. */
export const FONT_WEIGHTS = {
  'Montserrat-Regular': '400',
  'Montserrat-Medium': '500',
  'Montserrat-Bold': '700',
  'Montserrat-ExtraBold': '800',
  'OpenSans-Regular': '400',
  'OpenSans-Bold': '700',
} as const satisfies Record<FontFace, string>;
