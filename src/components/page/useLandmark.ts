import type { ComponentProps } from 'react';
import type { View } from 'react-native';

/** Phones tell by themselves that a new page has come. */
export const useLandmark = (_title?: string): ComponentProps<typeof View> => ({});
