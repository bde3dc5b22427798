import { Device } from '../records/signup';
import { createReducer } from './createReducer';

/** Nothing changes it; its place in the saved state stays. */
export const deviceReducer = createReducer<Device>(Device(), {});
