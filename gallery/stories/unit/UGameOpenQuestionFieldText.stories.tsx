import { useState } from 'react';
import { View } from 'react-native';
import { UText } from '@/components/text/UText';
import { WHITE } from '@/customization/Color';
import { UGameOpenQuestionFieldText } from '@/scopes/Gameplay/players/openQuestion/UGameOpenQuestionFieldText';
import { boolean, color, colorText, style, text, UNROTATED } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UGameOpenQuestionFieldText' };

const controls = {
  container: colorText('Component container Color', '#AAAEFF'),
  background: colorText('Background Color', '#B13E3E'),
  placeholder: text('Placeholder', 'Lou Verdin'),
  placeholderColor: color('Placeholder Color', '#FFFFFF'),
  style: style(UNROTATED),
  textColor: color('Text Color', '#FFFFFF'),
  disabled: boolean('Disable', false),
  hidden: boolean('Hidden', false),
};

function Field({ container, background, ...props }: Values<typeof controls>) {
  const [typed, setTyped] = useState('');
  return (
    <Stage center="vertically" background={background}>
      <View style={{ marginBottom: 20, backgroundColor: container }}>
        <UGameOpenQuestionFieldText {...props} onChangeText={setTyped} />
      </View>
      <UText align="center" color={WHITE}>{`Callback onChangeText : ${typed}`}</UText>
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Field) };
