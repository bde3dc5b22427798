import { FETCH_COLORS } from '../actions/colors';
import { Colors } from '../records/colors';
import { colorsReducer } from './colors';

const defaults = Colors();
const receive = (payload: unknown, phase: 'success' | 'failure' = 'success') =>
  colorsReducer(defaults, { type: FETCH_COLORS, payload, meta: { phase } }).toObject();

test.each([
  ['two colours', { battle: '#abc', profile: '#0A1b2C' }, { battle: '#abc', profile: '#0A1b2C' }],
  ['a colour that is none', { battle: '#12345', library: 7 }, { battle: '#1E3550', library: '#1E3550' }],
  [
    'a wrong colour beside a new instance colour',
    { instance: '#123456', battle: 'red' },
    { instance: '#123456', battle: '#123456' },
  ],
  ['an instance colour that is none', { instance: 'red' }, { instance: '#222A34' }],
  ['an unknown field', { banner: '#123456' }, {}],
  ['a text', '#123456', {}],
  ['nothing', undefined, {}],
])('a file with %s', (_, file, changes) => {
  expect(receive(file)).toEqual({ ...defaults.toObject(), ...changes });
});

test('no file leaves the colours as they are', () => {
  expect(receive({ battle: '#123456' }, 'failure')).toEqual(defaults.toObject());
});
