import { render, screen } from '@testing-library/react-native';
import { createFlow } from './createFlow';
import { NavigationRoot } from './NavigationRoot';
import { ROUTES } from './routes';

test('an iPhone shows its status bar over none of the screens', async () => {
  const { Home } = ROUTES.Main;
  const Tabs = createFlow(Home, { Home: createFlow(Home.More, {}) }, { kind: 'tabs' });
  await render(
    <NavigationRoot>
      <Tabs />
    </NavigationRoot>,
  );
  const screens = screen.root?.queryAll(({ type }) => type === 'RNSScreen');
  expect(screens?.map(({ props }) => props.statusBarHidden)).toEqual([true, true]);
});
