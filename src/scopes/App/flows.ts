import { lazyFlow } from '@/navigation/lazyFlow';

export const Onboarding = lazyFlow(() =>
  import('@/scopes/Onboarding/OnboardingNavigator').then(file => file.OnboardingNavigator),
);

export const SwitchInstance = lazyFlow(() =>
  import('@/scopes/SwitchInstance/SwitchInstance').then(file => file.SwitchInstance),
);

const loadHome = () => import('./HomeNavigator');

/** The flows that take the place of Home are found through its script. */
export const DailySerie = lazyFlow(() => loadHome().then(file => file.DailySerie));
export const Battle = lazyFlow(() => loadHome().then(file => file.Battle));
export const Ambassador = lazyFlow(() => loadHome().then(file => file.Ambassador));

export const Main = lazyFlow(async () => {
  const { HomeNavigator } = await loadHome();
  // This fetches nothing more, and spares each an empty frame when it is first opened.
  await Promise.all([DailySerie, Battle, Ambassador].map(flow => flow.preload()));
  return HomeNavigator;
});
