import { systemAlert } from '@/platform/display/systemAlert';
import { links } from '@/platform/system/links';

/** Opens an address outside the app, in a new tab of a browser. The player is told when that can't be done. */
export const openLink = (address: string) =>
  links.open(address).catch(error => systemAlert.show(`An error occurred, ${error}`, ''));
