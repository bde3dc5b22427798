import { isRefused } from './openLink';

/** A real link, which can be copied and is never taken for a pop-up. */
export const linkProps = (address: string) =>
  isRefused(address) ? {} : { href: address, hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' } };
