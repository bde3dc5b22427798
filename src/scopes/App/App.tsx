import { AppNavigator } from './AppNavigator';
import { useAppLife } from './useAppLife';

export function App() {
  useAppLife();
  return <AppNavigator />;
}
