import { FETCH_COLORS } from '../actions/colors';
import { Colors } from '../records/colors';
import { createReducer, onSuccess } from './createReducer';

export const colorsReducer = createReducer(Colors(), {
  [FETCH_COLORS]: onSuccess((colors, { payload }) =>
    payload && typeof payload === 'object' ? Colors({ ...colors.toObject(), ...payload }) : colors,
  ),
});
