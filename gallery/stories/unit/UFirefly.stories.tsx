import { useState } from 'react';
import { type Animated, ScrollView, StyleSheet, View } from 'react-native';
import { timing } from '@/components/motion/animations';
import { useMotion } from '@/components/motion/useMotion';
import { UText } from '@/components/text/UText';
import { SPACING } from '@/customization/theme';
import { createGameValues } from '@/scopes/Gameplay/players/orderingCards/gameValues';
import { UFirefly } from '@/scopes/Gameplay/players/orderingCards/UFirefly';
import { number, style } from '../../kit/controls';
import { PlainButton } from '../../kit/PlainButton';
import { PlainSlider } from '../../kit/PlainSlider';
import { story, type Values } from '../../kit/story';

export default { title: 'UFirefly' };

const SLIDERS = {
  Shrink: 'fireflyShrink',
  Charge: 'fireflyCharge',
  Boosting: 'fireflyBoosting',
  Brake: 'fireflyBrake',
} as const;

const controls = {
  boostDuration: number('Boost duration', 1000),
  validationDuration: number('Validation duration', 1000),
  parentStyle: style(
    { justifyContent: 'center', alignItems: 'center', height: 375, backgroundColor: '#696969' },
    'Parent style',
  ),
  style: style({ position: 'absolute' }),
};

function Firefly({ boostDuration, validationDuration, parentStyle, ...props }: Values<typeof controls>) {
  const motion = useMotion();
  const [values] = useState(createGameValues);
  const move = (value: Animated.Value, to: number, duration: number) =>
    motion.run(timing(value, to, { duration }));

  function rewind() {
    motion.stop();
    for (const name of Object.values(SLIDERS)) values[name].setValue(0);
  }

  async function play(hasBoost: boolean) {
    rewind();
    await move(values.fireflyShrink, 1, 1330);
    await motion.wait(validationDuration);
    if (hasBoost) {
      await move(values.fireflyCharge, 1, 2000);
      await move(values.fireflyBoosting, 1, 670);
      await motion.wait(boostDuration);
      await move(values.fireflyBrake, 1, 500);
    } else await move(values.fireflyShrink, 0, 1330);
    rewind();
  }

  return (
    <ScrollView>
      <View style={[styles.parent, parentStyle]}>
        <UFirefly {...props} animations={values} />
      </View>
      {Object.entries(SLIDERS).map(([label, name]) => (
        <View key={name} style={styles.cell}>
          <UText typo="BODY3">{label}</UText>
          <PlainSlider
            aria-label={label}
            onValueChange={position => {
              rewind();
              values[name].setValue(position / 100);
            }}
          />
        </View>
      ))}
      <PlainButton title="Start sequence with boost" onPress={() => play(true)} />
      <PlainButton title="Start sequence without boost" onPress={() => play(false)} />
    </ScrollView>
  );
}

export const Default = { name: 'default', ...story(controls, Firefly) };

const styles = StyleSheet.create({
  parent: { marginBottom: SPACING.SPACING5 },
  cell: { padding: SPACING.SPACING2 },
});
