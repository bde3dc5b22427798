import { openLink } from './openLink';

/** Makes a text or a pressable view a link that leads out of the app. */
export const linkProps = (address: string) => ({ role: 'link' as const, onPress: () => openLink(address) });
