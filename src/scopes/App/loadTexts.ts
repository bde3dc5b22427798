import { loadFonts } from '@/customization/fonts';
import { init } from '@/i18n';

let loading: Promise<unknown> | undefined;

/** To be awaited before the first text: it would show its key, in the system's face. */
export function loadTexts(): Promise<unknown> {
  loading ??= Promise.allSettled([init(), loadFonts()]);
  return loading;
}
