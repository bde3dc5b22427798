import { useState } from 'react';
import { View } from 'react-native';
import { UText } from '@/components/text/UText';
import { GREY } from '@/customization/Color';
import { SErrorTextChoices } from '@/scopes/Gameplay/players/errorText/SErrorTextChoices';
import { boolean, color, select, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SErrorTextChoices' };

const SHORT = 'Lorem ipsum dolor sit amet';
const MEDIUM = `${SHORT}, consectetur adipiscing elit`;
const LONG = `${MEDIUM}, sed do eiusmod tempor incididunt ut laboris`;
const ERROR_COUNT = 2;

const controls = {
  customText: text('Custom Text', ''),
  sample: select('Text', [SHORT, MEDIUM, LONG]),
  color: color('Color', '#FFB6AE'),
  disabled: boolean('Disabled', false),
  hidden: boolean('Hidden', false),
};

function Words({ customText, sample, ...props }: Values<typeof controls>) {
  const words = (customText || sample).split(' ');
  const [picked, setPicked] = useState<number[]>([]);
  const pick = (index: number) => {
    if (picked.includes(index)) setPicked(picked.filter(other => other !== index));
    else if (picked.length < ERROR_COUNT) setPicked([...picked, index]);
  };
  return (
    <Stage background="#FFB6AE">
      <View style={{ height: 120, justifyContent: 'center' }}>
        <UText typo="BODY1_STRONG" align="center" color={GREY.tint(200)}>
          {words.filter((_, index) => picked.includes(index)).join(' ')}
        </UText>
      </View>
      <SErrorTextChoices
        {...props}
        explanation="Find the two errors"
        contents={words}
        selectedItems={Object.fromEntries(picked.map(index => [index, true]))}
        onItemSelected={pick}
      />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Words) };
