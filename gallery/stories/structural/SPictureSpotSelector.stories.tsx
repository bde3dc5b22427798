import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UButton } from '@/components/buttons/UButton';
import { SText } from '@/components/text/SText';
import { Color, WHITE } from '@/customization/Color';
import { COLORS } from '@/customization/theme';
import { SPictureSpotSelector } from '@/scopes/Gameplay/players/pictureSpot/SPictureSpotSelector';
import { boolean, number } from '../../kit/controls';
import { story, type Values } from '../../kit/story';
import { PHOTOS } from '../../mocks/pictures';

export default { title: 'SPictureSpotSelector' };

const RESET_COLOR = new Color('#a6b4c5');

const controls = { selectionSize: number('SelectionSize', 130), disabled: boolean('disabled', false) };

function Selector(props: Values<typeof controls>) {
  const [{ x, y }, setCoordinates] = useState({ x: 0, y: 0 });
  const [shouldReset, setShouldReset] = useState(false);
  return (
    <>
      <View style={styles.band}>
        <SText strong align="center" color={WHITE}>{`Coordinate x: ${x}, Coordinate y: ${y}`}</SText>
        <UButton
          constraints="wrap"
          color={RESET_COLOR}
          icon="content"
          content="Reset"
          onPress={() => setShouldReset(true)}
        />
      </View>
      <SPictureSpotSelector
        {...props}
        image={PHOTOS.lake}
        shouldResetAnimation={shouldReset}
        onZoneSelected={point => {
          setCoordinates(point);
          setShouldReset(false);
        }}
      />
    </>
  );
}

export const Default = { name: 'default', ...story(controls, Selector) };

const styles = StyleSheet.create({
  band: { height: 164, justifyContent: 'center', backgroundColor: COLORS.CORE_GREY },
});
