import { FETCH_COLORS } from '../actions/colors';
import { Colors } from '../records/colors';
import { createReducer, onObject } from './createReducer';

export const colorsReducer = createReducer(Colors(), {
  [FETCH_COLORS]: onObject((colors, file) => Colors({ ...colors.toObject(), ...file })),
});
