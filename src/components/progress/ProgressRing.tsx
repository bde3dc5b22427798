import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Circle, Svg } from '@/platform/media/svg';

interface ProgressRingProps {
  /** The outer diameter. */
  size: number;
  strokeWidth: number;
  /** In per cent. */
  progress: number;
  color: string;
  trackColor: string;
  /** Where the arc starts, in degrees clockwise from the top. */
  rotation?: number;
  /** Gives the arc round ends. */
  isRounded?: boolean;
  /** Centred in the ring. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** An arc that grows clockwise over its track. */
export function ProgressRing({
  size,
  strokeWidth,
  progress,
  color,
  trackColor,
  rotation = 0,
  isRounded = false,
  children,
  style,
}: ProgressRingProps) {
  const center = size / 2;
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const circle = { cx: center, cy: center, r: radius, strokeWidth, fill: 'none' };

  return (
    <View style={[styles.box, { width: size, height: size }, style]}>
      <View style={[StyleSheet.absoluteFill, { transform: [{ rotate: `${rotation - 90}deg` }] }]}>
        <Svg width={size} height={size}>
          <Circle {...circle} stroke={trackColor} />
          {progress > 0 && (
            <Circle
              {...circle}
              stroke={color}
              strokeLinecap={isRounded ? 'round' : 'butt'}
              strokeDasharray={[length, length]}
              strokeDashoffset={length * (1 - Math.min(progress, 100) / 100)}
            />
          )}
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
