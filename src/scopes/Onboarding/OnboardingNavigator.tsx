import { useEffect, useState } from 'react';
import { useTypedSelector } from '@/hooks';
import { createFlow } from '@/navigation/createFlow';
import { navigateTo } from '@/navigation/navigateTo';
import { ROUTES } from '@/navigation/routes';
import { isPlayerActive } from '@/store/selectors/player';
import { AdditionalInfo } from './AdditionalInfo';
import { Exposition } from './Exposition';
import { MagicCodeQuestion } from './MagicCodeQuestion';
import { Notifications } from './Notifications';
import { OnBoardingMagicCode } from './OnBoardingMagicCode';
import { Segmentation } from './Segmentation';

const Steps = createFlow(ROUTES.Onboarding, {
  Exposition,
  MagicCodeQuestion,
  OnBoardingMagicCode,
  AdditionalInfo,
  Segmentation,
  Segmentation2: Segmentation,
  Notifications,
});

/** What a player goes through once, before the first game; a browser's back button leads here later, too. */
export function OnboardingNavigator() {
  const [isOver] = useState(useTypedSelector(isPlayerActive));
  useEffect(() => {
    if (isOver) navigateTo('Home');
  }, [isOver]);
  return isOver ? null : <Steps />;
}
