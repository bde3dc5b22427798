import { useEffect, useMemo, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { timing } from '@/components/motion/animations';
import { useAnimatedValue } from '@/hooks/useAnimatedValue';
import { useWindowWidth } from '@/hooks/useWindowWidth';
import { courseOf } from './clock';
import { type ClockBarProps, shiftAt } from './clockBarProps';

/** Follows a clock on the native driver. */
export function ClockBar({ progress, motion, style, children }: ClockBarProps) {
  const [width, setWidth] = useState(useWindowWidth());
  const shown = useAnimatedValue(progress.read());

  useEffect(() => {
    const follow = () => {
      const { value, delay, duration } = courseOf(progress);
      shown.setValue(value);
      if (duration > 0)
        timing(shown, 100, { delay, duration, easing: Easing.linear, isInteraction: false }).start();
    };
    follow();
    const unsubscribe = progress.subscribe(follow);
    return () => {
      unsubscribe();
      shown.stopAnimation();
    };
  }, [progress, shown]);

  const translateX = useMemo(() => {
    const inputRange = [0, 100];
    const outputRange = inputRange.map(value => (shiftAt(value, motion) / 100) * width);
    return shown.interpolate({ inputRange, outputRange });
  }, [shown, motion, width]);

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[style, { transform: [{ translateX }] }]}
    >
      {children}
    </Animated.View>
  );
}
