import { type ReactElement, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { timing } from '@/components/motion/animations';
import type { CardProps } from './cardTheme';

interface STransitionFaderProps<Props> extends CardProps {
  children: ReactElement<Props>;
  /** Gets the properties of the new child and those of the one shown. */
  isEqual?: (next: Props, shown: Props) => boolean;
}

interface Layer<Props> {
  key: number;
  element: ReactElement<Props>;
  opacity: Animated.Value;
}

/** Fades from its child to one with other properties. A change that `isEqual` ignores is not shown. */
export function STransitionFader<Props>({
  children,
  isEqual = shallowEqual,
  style,
}: STransitionFaderProps<Props>) {
  const [{ previous, current }, setLayers] = useState<{ previous?: Layer<Props>; current: Layer<Props> }>(
    () => ({
      current: { key: 0, element: children, opacity: new Animated.Value(1) },
    }),
  );
  if (children !== current.element && !isEqual(children.props, current.element.props)) {
    setLayers({
      previous: current,
      current: { key: current.key + 1, element: children, opacity: new Animated.Value(0) },
    });
  }

  useEffect(() => {
    if (!previous) return;
    const fade = Animated.parallel([
      timing(previous.opacity, 0, { duration: 500 }),
      timing(current.opacity, 1, { delay: 300, duration: 500 }),
    ]);
    // A layer that stayed would still be read aloud.
    fade.start(({ finished }) => finished && setLayers({ current }));
    return () => fade.stop();
  }, [previous, current]);

  return (
    <View style={style}>
      {[previous, current].map(
        layer =>
          layer && (
            <Animated.View
              key={layer.key}
              renderToHardwareTextureAndroid={!!previous}
              style={[
                layer === previous ? StyleSheet.absoluteFill : styles.shown,
                { opacity: layer.opacity },
              ]}
            >
              {layer.element}
            </Animated.View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ shown: { flexGrow: 1 } });
