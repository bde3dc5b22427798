import { useState } from 'react';
import { View } from 'react-native';
import { COLORS } from '@/customization/theme';
import { UAnimatedCounter } from '@/scopes/DailySerie/Day/score/UAnimatedCounter';
import { showAlert } from '../../kit/alerts';
import { color, number, select, selectFrom, style, text } from '../../kit/controls';
import { useRemount } from '../../kit/harness';
import { PlainButton } from '../../kit/PlainButton';
import { story, type Values } from '../../kit/story';
import { typography } from '../../kit/themeControls';

export default { title: 'UAnimatedCounter' };

const EASINGS = {
  'Ease in cubic': 'easeInCubic',
  'Ease out cubic': 'easeOutCubic',
  'Ease in/out cubic': 'easeInOutCubic',
  Linear: 'linear',
} as const;

const controls = {
  wrapperStyle: style({ width: '100%' }, 'Wrapper style'),
  from: number('From', 0),
  to: number('To', 100),
  prefix: text('Prefix', ''),
  suffix: text('Suffix', ''),
  delay: number('Delay', 1000),
  duration: number('Duration', 5000),
  typo: typography('Typography', 'H1'),
  align: select('Align', ['left', 'center', 'right']),
  color: color('Color', COLORS.CORE_BLACK),
  easing: selectFrom('Easing', EASINGS, 'Ease in cubic'),
  style: style({ backgroundColor: '#EFEFEF' }, 'style'),
};

function Counter({ wrapperStyle, ...props }: Values<typeof controls>) {
  const [key, remount] = useRemount();
  const [skips, setSkips] = useState(false);
  const reload = () => {
    remount();
    setSkips(false);
  };
  return (
    <>
      <View key={key} style={wrapperStyle}>
        <UAnimatedCounter {...props} skipAnimation={skips} onComplete={() => showAlert('Count finished!')} />
      </View>
      <PlainButton title="Reload" onPress={reload} />
      <PlainButton title="Skip animation" onPress={() => setSkips(true)} />
    </>
  );
}

export const Default = { name: 'default', ...story(controls, Counter) };
