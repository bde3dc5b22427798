import { createContext, type ReactNode, useContext, useEffect } from 'react';

interface BannerOutlet {
  banner: ReactNode;
  /** Whether the screen itself has something to say. */
  hasMessage: boolean;
  /** Takes the banner off the page until the function that it gives is called. */
  borrow: () => () => void;
}

export const BannerOutletContext = createContext<BannerOutlet | null>(null);

/** A dialog covers its page, so the page's banner shows here for as long as the dialog is open. */
export function DialogBanner() {
  const { banner, borrow } = useContext(BannerOutletContext) ?? {};
  useEffect(() => borrow?.(), [borrow]);
  return banner;
}
