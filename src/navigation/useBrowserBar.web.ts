import { useEffect } from 'react';
import { previewToken } from '@/platform/config/previewToken';
import { backButton } from '@/platform/system/backButton';
import { focusedPath } from './focusedScreen';
import { navigationRef } from './navigateTo';

/**
 * The address names the screen, and nothing else: parameters can hold a password, a token or a function. It
 * never chooses the first screen, for the start-up decides where a player goes. A preview keeps its link's query, so
 * that a reload opens it again.
 */
function showAddress() {
  if (!navigationRef.isReady()) return;
  const path = `/${focusedPath(navigationRef.getRootState()).join('/')}`;
  if (path === window.location.pathname) return;
  const query = previewToken && window.location.search;
  window.history.replaceState(window.history.state, '', path + query);
}

function stepBack() {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

/**
 * Keeps the address, and lets the browser's back button do what Android's does. The library's own linking restores
 * earlier states instead, which reopens games that are over and forms that are sent.
 */
export function useBrowserBar() {
  useEffect(() => {
    showAddress();
    window.addEventListener('popstate', showAddress);
    const stops = [
      navigationRef.addListener('state', showAddress),
      backButton.subscribe(stepBack),
      () => window.removeEventListener('popstate', showAddress),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}
