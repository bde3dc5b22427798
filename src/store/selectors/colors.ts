import type { ColorsFields } from '../records/colors';
import type { RootState } from '../state';

export const getColors = (state: RootState) => state.colors;

export const getColor = (name: keyof ColorsFields) => (state: RootState) => getColors(state)[name];
