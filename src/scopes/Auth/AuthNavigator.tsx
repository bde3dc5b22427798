import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';
import { ToS } from '@/scopes/ToS/ToS';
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

export const AuthNavigator = createFlow(ROUTES.Authentication, {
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
