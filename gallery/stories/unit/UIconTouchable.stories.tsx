import { useState } from 'react';
import { Text } from 'react-native';
import { UIconTouchable } from '@/components/buttons/UIconTouchable';
import { SPACING } from '@/customization/theme';
import { color, slider } from '../../kit/controls';
import { Stage, TURQUOISE } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'UIconTouchable' };

const controls = {
  name: icon('Name', 'search'),
  size: slider('Size', 100, { min: 5, max: 200, step: 5 }),
  color: color('Color', '#000000'),
};

function Icons(props: Values<typeof controls>) {
  const [count, setCount] = useState(0);
  const thumb = { size: 60, color: props.color };
  return (
    <Stage center background={TURQUOISE} style={{ gap: SPACING.SPACING4 }}>
      <UIconTouchable {...props} label={props.name} />
      <UIconTouchable {...thumb} name="thumbs-up" label="More" onPress={() => setCount(count + 1)} />
      <Text>{count}</Text>
      <UIconTouchable {...thumb} name="thumbs-down" label="Less" onPress={() => setCount(count - 1)} />
      <UIconTouchable label="No icon" />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Icons) };
