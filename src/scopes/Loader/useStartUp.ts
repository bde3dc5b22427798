import { useEffect, useState } from 'react';
import { useTypedDispatch } from '@/hooks';
import { navigateTo } from '@/navigation/navigateTo';
import { push } from '@/platform/push';
import { splashScreen } from '@/platform/splashScreen';
import { loadTexts } from '@/scopes/App/loadTexts';
import { findUpdate, isStoppedOffline } from './obstacles';
import { patiently } from './patiently';
import { enter, launch } from './startUp';

type Step = 'checking' | 'offline' | 'outdated' | 'launching';

/** Starts the app once each time the Loader is opened, and tells what there is to see meanwhile. */
export function useStartUp() {
  const dispatch = useTypedDispatch();
  const [step, setStep] = useState<Step>('checking');
  const [storePage, setStorePage] = useState('');
  const [isBarRunning, setIsBarRunning] = useState(false);

  useEffect(() => {
    const stopAt = async (obstacle: Step) => {
      await patiently(loadTexts());
      setStep(obstacle);
      splashScreen.hide();
    };
    const check = async () => {
      if (await dispatch(isStoppedOffline)) return stopAt('offline');
      const update = await dispatch(findUpdate);
      if (!update) return setStep('launching');
      setStorePage(update);
      return stopAt('outdated');
    };
    push.setIconBadgeNumber(0);
    check();
  }, [dispatch]);

  useEffect(() => {
    if (step !== 'launching') return;
    let hasLeft = false;
    const start = async () => {
      await dispatch(
        launch(() => {
          setIsBarRunning(true);
          splashScreen.hide();
        }),
      );
      await patiently(loadTexts());
      if (!hasLeft) navigateTo(await dispatch(enter));
    };
    start();
    return () => {
      hasLeft = true;
    };
  }, [step, dispatch]);

  return { step, storePage, isBarRunning, ignoreUpdate: () => setStep('launching') };
}
