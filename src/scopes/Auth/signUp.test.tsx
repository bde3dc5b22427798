import { act, fireEvent, screen } from '@testing-library/react-native';
import { init } from '@/i18n';
import { navigationRef } from '@/navigation/navigateTo';
import { ROUTES } from '@/navigation/routes';
import { createTestFlow } from '../../../tests/createTestFlow';
import { fakeServer } from '../../../tests/fakeServer';
import { makeStore } from '../../../tests/makeStore';
import { renderApp, where } from '../../../tests/renderApp';
import { pass } from '../../../tests/time';
import { AuthNavigator } from './AuthNavigator';

jest.mock('@/i18n/locale', () => ({ getLocale: () => 'en-US' }));
jest.mock('@/platform/media/PdfView', () => ({ PdfView: () => null }));

const Root = createTestFlow(
  ROUTES,
  { Authentication: AuthNavigator },
  { kind: 'switch', initial: 'Authentication' },
);

const type = (testId: string, text: string) => fireEvent.changeText(screen.getByTestId(testId), text);
async function press(testId: string) {
  await fireEvent.press(screen.getByTestId(testId));
  await pass(1_000);
}

beforeAll(init);
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('on a phone a sign-up can go back and forth, and makes one account', async () => {
  const french = { id: 1, dimensionId: 1, members: [{ id: 11 }] };
  const player = { id: 7, segmentation: [french], status: 'created' };
  const token = { id: 'secret' };
  const requests = fakeServer({
    'POST /api/Players/me/checkAuthWithEmail': { body: { noneAvailable: true, canGoOn: true } },
    'POST /api/Players/creationFull': { body: { player, token } },
    'PUT /api/Players/creationStep': fields =>
      (fields as { password?: string }).password === 'too-simple'
        ? { status: 422, body: { error: { message: 'Choose another password', userCode: 20 } } }
        : { body: player },
    'POST /api/Players/me/finalizeCreation': { body: { status: 'created' } },
    'GET /api/Players/me': { body: { user: player, token } },
  });
  await renderApp(Root, makeStore());

  await press('AUTH__ACCOUNT__CREATION');
  await press('TOS__ACCEPT');
  await type('SIGNUP__FIRSTNAME__FIELD', 'Eva');
  await type('SIGNUP__LASTNAME__FIELD', 'Lindgren');
  await press('SIGNUP__BUTTON');
  expect(where()).toBe('Authentication/Email');
  await act(async () => navigationRef.goBack());
  await pass(1_000);
  expect(screen.getByTestId('SIGNUP__LASTNAME__FIELD').props.value).toBe('Lindgren');
  await press('SIGNUP__BUTTON');
  await type('SIGNUP__EMAIL__FIELD', 'eva@example.com');
  await press('SIGNUP__EMAIL__BUTTON');
  await type('SIGNUP__PASSWORD__FIELD', 'too-simple');
  await press('SIGNUP__PASSWORD__BUTTON');
  expect(screen.getByText('Choose another password')).toBeTruthy();
  await type('SIGNUP__PASSWORD__FIELD', 'not-so-simple');
  await press('SIGNUP__PASSWORD__BUTTON');
  expect(where()).toBe('Main');
  expect(requests.filter(({ name }) => name === 'POST /api/Players/creationFull')).toHaveLength(1);
});
