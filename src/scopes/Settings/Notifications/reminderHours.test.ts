import { findHourIndex, HOUR_TEXTS } from './reminderHours';

test.each([
  [6, '9', '06:00'],
  [22, '9', '22:00'],
  [null, ' 09:00', '09:00'],
  [0, '9', '09:00'],
  [5, '9', undefined],
  [23, '9', undefined],
  [null, '', undefined],
])('the hour %p with the default "%s" shows %p', (hour, defaultTime, text) =>
  expect(HOUR_TEXTS[findHourIndex(hour, defaultTime)]).toBe(text),
);
