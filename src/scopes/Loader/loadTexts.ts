import { loadFonts } from '@/customization/fonts';
import { init, t } from '@/i18n';
import { waitAtMost } from '@/utils/waitAtMost';

/** The loading screen shows that long in any case. Texts whose font comes later are drawn again then. */
const FONTS_TIME_LIMIT = 3_000;

let loading: Promise<unknown> | undefined;

/** To be awaited before the first text: it would show its key, in the system's face. */
export function loadTexts(): Promise<unknown> {
  // The fonts for the letters of the player's language.
  const fonts = () => waitAtMost(FONTS_TIME_LIMIT, loadFonts(t('authentication:auth.account_creation')));
  loading ??= init().then(fonts);
  return loading;
}
