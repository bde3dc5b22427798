import { ScrollView, StyleSheet } from 'react-native';
import { Color } from '@/customization/Color';
import { COLORS } from '@/customization/theme';
import { SListItem } from '@/scopes/Library/Documents/SListItem';
import { showAlert } from '../../kit/alerts';
import { style, UNROTATED } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'SListItem' };

const WORDS: Record<string, string[]> = {
  noun: ['bird', 'clock', 'boy', 'plastic', 'duck', 'teacher', 'old lady', 'professor', 'hamster', 'dog'],
  verb: 'kicked ran flew dodged sliced rolled died breathed slept killed'.split(' '),
  adjective: 'beautiful lazy professional lovely dumb rough soft hot vibrating slimy'.split(' '),
  adverb: 'slowly elegantly precisely quickly sadly humbly proudly shockingly calmly passionately'.split(' '),
  preposition: 'down into up on upon below above through across towards'.split(' '),
};

const SENTENCES = [
  'The [adjective] [noun] [adverb] [verb] because some [noun] [adverb] [verb] [preposition] a [adjective] [noun] which, became a [adjective], [adjective] [noun].',
  'The [adjective] [noun] will [verb] some [adjective] [noun].',
  'A [noun] is [adjective].',
];

const oneOf = (texts: string[] = []) => texts[Math.floor(Math.random() * texts.length)] ?? '';

const randomItem = () => ({
  label: oneOf(SENTENCES).replace(/\[(\w+)]/g, (_, kind: string) => oneOf(WORDS[kind])),
  value: `_${Math.random().toString(36).slice(2, 11)}`,
});

const showChoice = ({ label, value }: ReturnType<typeof randomItem>) =>
  showAlert(`Elem selected:\n\n label: '${label}'\n\n value: '${value}'`);

const controls = { style: style(UNROTATED) };

const withItems = (count: number) =>
  story(controls, props => (
    <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
      {Array.from({ length: count }, randomItem).map((item, index) => (
        <SListItem
          key={item.value}
          {...props}
          {...item}
          isFirst={index === 0}
          isLast={index === count - 1}
          onPress={showChoice}
        />
      ))}
    </ScrollView>
  ));

export const One = { name: '1 item', ...withItems(1) };
export const Two = { name: '2 items', ...withItems(2) };
export const Three = { name: '3 items', ...withItems(3) };
export const Six = { name: '6 items', ...withItems(6) };

const styles = StyleSheet.create({
  list: { backgroundColor: new Color(COLORS.CORE_MCQ).tint(100).hexString() },
  rows: { paddingTop: 10, paddingBottom: 20 },
});
