import { memo, useState } from 'react';
import { Animated, Pressable } from 'react-native';
import { useAnimatedValue } from '@/hooks/useAnimatedValue';
import type { ViewStyles } from '@/types/styles';
import { browserStyle } from './browserStyle';
import { spaceKey } from './spaceKey';
import { UIcon, type UIconProps } from './UIcon';

interface UIconToggleProps extends Omit<UIconProps, 'style' | 'animatedValue'> {
  /** Read aloud, for there is no text. */
  label: string;
  /** Whether it starts switched on. */
  isToggled?: boolean;
  onPress?: (isOn: boolean) => unknown;
  testId?: string;
  style?: ViewStyles;
}

const ANIMATION_DURATION = 130;
const OPACITY_DEFAULT = 0.5;
const OPACITY_FULL = 1;

/** Pale while it is off. A press before it has come to rest always switches it off. */
export const UIconToggle = memo(
  ({ label, isToggled = false, onPress, testId, style, ...icon }: UIconToggleProps) => {
    const [isOn, setIsOn] = useState(isToggled);
    const opacity = useAnimatedValue(isToggled ? OPACITY_FULL : OPACITY_DEFAULT);

    const toggle = () =>
      opacity.stopAnimation(current => {
        const willBeOn = current === OPACITY_DEFAULT;
        const toValue = willBeOn ? OPACITY_FULL : OPACITY_DEFAULT;
        Animated.timing(opacity, { toValue, duration: ANIMATION_DURATION, useNativeDriver: false }).start();
        setIsOn(willBeOn);
        onPress?.(willBeOn);
      });

    return (
      <Pressable
        role="switch"
        aria-label={label}
        aria-checked={isOn}
        testID={testId}
        onPress={toggle}
        {...spaceKey}
        style={browserStyle.pressable}
      >
        <Animated.View style={[{ opacity }, style]}>
          <UIcon {...icon} />
        </Animated.View>
      </Pressable>
    );
  },
);
