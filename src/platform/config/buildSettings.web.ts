import type { BuildSettings } from '../contracts';

/** Whoever hosts the exported app can lay values of its own over the built-in ones, in an element of the page. */
function fromPage(): Partial<BuildSettings> {
  const element = document.getElementById('build-settings');
  return element?.textContent ? JSON.parse(element.textContent) : {};
}

export const buildSettings: BuildSettings = {
  ...JSON.parse(process.env.EXPO_PUBLIC_BUILD_SETTINGS ?? '{}'),
  ...fromPage(),
};
