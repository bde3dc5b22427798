import { Easing } from 'react-native';

/** The day's score screen stands still for so long, while it slides in. */
export const ENTRANCE_PAUSE = 400;

export const easeInOutCubic = Easing.inOut(Easing.cubic);
