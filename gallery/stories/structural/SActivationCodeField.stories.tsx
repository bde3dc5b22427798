import { useState } from 'react';
import { COLORS } from '@/customization/theme';
import { SActivationCodeField } from '@/scopes/SwitchInstance/SActivationCodeField';
import { color, text } from '../../kit/controls';
import { useTimedFlag } from '../../kit/harness';
import { story, type Values } from '../../kit/story';

export default { title: 'SActivationCodeField' };

const controls = {
  title: text('Title', 'Start learning now!'),
  instruction: text('Instruction', 'Enter your activation code here'),
  color: color('Color', COLORS.CORE_BLACK),
};

function CodeField(props: Values<typeof controls>) {
  const [code, setCode] = useState('');
  const [disabled, disable] = useTimedFlag(5000);
  const type = async (typed: string) => {
    setCode(typed);
    if (typed.length !== 6) return;
    await disable();
    setCode('');
  };
  return <SActivationCodeField {...props} code={code} disabled={disabled} onTextChange={type} />;
}

export const Default = { name: 'default', ...story(controls, CodeField) };
