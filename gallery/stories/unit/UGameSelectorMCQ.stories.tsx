import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UText } from '@/components/text/UText';
import { COLORS } from '@/customization/theme';
import { UGameSelectorMCQ } from '@/scopes/Gameplay/players/mcq/UGameSelectorMCQ';
import { selectorType } from '../../kit/choiceGames';
import { boolean, color, style, text, UNROTATED } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UGameSelectorMCQ' };

const controls = {
  type: selectorType('Type', 'three'),
  style: style(UNROTATED),
  content: text('Content', 'Hello this is an answer'),
  showStatus: boolean('Show Status', true),
  statusColor: color('Status color', COLORS.CORE_SUCCESS),
  disabled: boolean('Disabled', false),
  hidden: boolean('Hidden', false),
};

function Selector(props: Values<typeof controls>) {
  const [count, setCount] = useState(0);
  const shared = { ...props, style: [props.style, styles.share] };
  const hasNeighbour = props.type === 'twoSBS' || props.type === 'four';
  return (
    <>
      <Stage center background="#FFB6AE">
        <UText>{count}</UText>
      </Stage>
      <View style={styles.row}>
        <UGameSelectorMCQ {...shared} selected={count % 2 === 1} onPress={() => setCount(count + 1)} />
        {hasNeighbour && <UGameSelectorMCQ {...shared} content="Second button" disabled />}
      </View>
    </>
  );
}

export const Default = { name: 'default', ...story(controls, Selector) };

const styles = StyleSheet.create({
  row: {
    height: 276,
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingTop: 16,
    paddingHorizontal: 8,
    paddingBottom: 26,
  },
  share: { flex: 1 },
});
