import { StyleSheet } from 'react-native';
import { UButton } from '@/components/buttons/UButton';
import { UIcon } from '@/components/pictures/UIcon';
import { UText } from '@/components/text/UText';
import { COLORS, SPACING } from '@/customization/theme';
import { MFullScreenModal } from '@/scopes/DailySerie/Day/instruction/MFullScreenModal';
import { style } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'MFullScreenModal' };

function Toggled(props: Values<typeof controls>) {
  const [isVisible, toggle] = useToggle();
  return (
    <Stage center background="#C6C626">
      <UButton type="full" constraints="wrap" content="Handle toggle" onPress={toggle} />
      <MFullScreenModal
        {...props}
        isVisible={isVisible}
        label="Hello my Dear"
        topChildren={
          <UText typo="H4_STRONG" align="center" style={styles.part}>
            Hello my Dear
          </UText>
        }
        middleChildren={<UIcon name="battle" color={COLORS.CORE_BLACK} size={230} style={styles.part} />}
        bottomChildren={
          <UButton content="Close Modal" onPress={toggle} style={[styles.part, styles.button]} />
        }
      />
    </Stage>
  );
}

const controls = { style: style() };

export const Default = { name: 'default', ...story(controls, Toggled) };

const styles = StyleSheet.create({
  part: { alignSelf: 'center', marginVertical: SPACING.SPACING5 },
  button: { width: 300, height: 50 },
});
