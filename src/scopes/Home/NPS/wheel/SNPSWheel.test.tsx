import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SNPSWheel } from './SNPSWheel';

/** As the toolkit finds it: from the view outwards. */
function directionOf(view: typeof screen.root): unknown {
  const { direction } = StyleSheet.flatten(view?.props.style) ?? {};
  return direction ?? (view ? directionOf(view.parent) : undefined);
}

test('a phone that mirrors its layout leaves the numbers where the ring is touched for them', async () => {
  await render(<SNPSWheel score={null} noScoreLabel="Choose" onScoreUpdate={() => {}} />);
  for (const view of [...screen.getAllByRole('radio'), screen.getByTestId('NPS__WHEEL')])
    expect(directionOf(view)).toBe('ltr');
});
