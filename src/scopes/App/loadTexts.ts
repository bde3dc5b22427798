import { loadFonts } from '@/customization/fonts';
import { init, t } from '@/i18n';

let loading: Promise<unknown> | undefined;

/** To be awaited before the first text: it would show its key, in the system's face. */
export function loadTexts(): Promise<unknown> {
  // The fonts for the letters of the player's language.
  loading ??= init().then(() => loadFonts(t('authentication:auth.account_creation')));
  return loading;
}
