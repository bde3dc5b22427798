import { getFocusedRouteNameFromRoute, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTypedSelector } from '@/hooks';
import { createFlow } from '@/navigation/createFlow';
import { navigateTo } from '@/navigation/navigateTo';
import { ROUTES } from '@/navigation/routes';
import { ToS } from '@/scopes/ToS/ToS';
import { isAdmitted } from './enter';
import { AuthScreen } from './Landing/AuthScreen';
import { ForgottenPassword } from './SignIn/ForgottenPassword';
import { Login } from './SignIn/Login';
import { Email } from './SignUp/Email';
import { EmailConfirmation } from './SignUp/EmailConfirmation';
import { MagicCode } from './SignUp/MagicCode';
import { MagicCodeHelp } from './SignUp/MagicCodeHelp';
import { Name } from './SignUp/Name';
import { Password } from './SignUp/Password';
import { SelectLanguage } from './SignUp/SelectLanguage';

const Steps = createFlow(ROUTES.Authentication, {
  Auth: AuthScreen,
  ToS,
  Login,
  Name,
  Email,
  Password,
  ForgottenPassword,
  MagicCode,
  EmailConfirmation,
  MagicCodeHelp,
  SelectLanguage,
});

/** The way in. A browser's back button leads here from the game, too: to forms that are filled in for good. */
export function AuthNavigator() {
  const isAtStart = (getFocusedRouteNameFromRoute(useRoute()) ?? 'Auth') === 'Auth';
  const [isOver] = useState(useTypedSelector(isAdmitted) && !isAtStart);
  useEffect(() => {
    if (isOver) navigateTo('Home');
  }, [isOver]);
  return isOver ? null : <Steps />;
}
