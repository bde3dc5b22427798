import { StyleSheet } from 'react-native';
import { SButton } from '@/components/buttons/SButton';
import { COLORS } from '@/customization/theme';
import { SStartCountdown } from '@/scopes/DailySerie/Day/start/SStartCountdown';
import { useRemount, useToggle } from '../../kit/harness';
import { Stage } from '../../kit/Stage';
import { story } from '../../kit/story';

export default { title: 'SStartCountdown' };

function Countdown() {
  const [key, remount] = useRemount();
  const [playAnimation, toggle] = useToggle();
  return (
    <Stage key={key} center background={COLORS.CORE_GREY} style={styles.stage}>
      <SStartCountdown countdownText={['3', '2', '1']} playAnimation={playAnimation} />
      <SButton content="Play animation" onPress={toggle} style={styles.play} />
      <SButton content="Reset animation" onPress={remount} style={styles.reset} />
    </Stage>
  );
}

export const Default = { name: 'SStartCountdown', ...story({}, Countdown) };

const styles = StyleSheet.create({
  stage: { overflow: 'hidden' },
  play: { position: 'absolute', top: 20, left: 0, right: 0 },
  reset: { position: 'absolute', bottom: 20, left: 0, right: 0 },
});
