import { useInsets } from '@/platform/display/insets';

/** What the check button and the fade behind it cover of the list's foot. */
export function useButtonAreaHeight() {
  const { bottom } = useInsets();
  return bottom ? 120 + Math.max(40, bottom) : 120;
}
