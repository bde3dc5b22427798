import { useEffect } from 'react';
import { Animated, Easing } from 'react-native';
import { useAnimatedValue } from '@/hooks/useAnimatedValue';
import { useWindowWidth } from '@/hooks/useWindowWidth';
import type { BarFillProps } from './barStep';

export function BarFill({ step: { percent, duration, curve }, color }: BarFillProps) {
  const width = useWindowWidth();
  const progress = useAnimatedValue(0);
  useEffect(() => {
    const easing = Easing.bezier(...curve);
    const move = Animated.timing(progress, { toValue: percent, duration, easing, useNativeDriver: true });
    move.start();
    return move.stop;
  }, [percent, duration, curve, progress]);

  const translateX = progress.interpolate({ inputRange: [0, 100], outputRange: [-width, 0] });
  return <Animated.View style={{ flex: 1, backgroundColor: color, transform: [{ translateX }] }} />;
}
