import { useState } from 'react';
import { UIconTouchable } from '@/components/buttons/UIconTouchable';
import { SField } from '@/components/forms/SField';
import { showAlert } from '../../kit/alerts';
import { boolean, color, number, select, text } from '../../kit/controls';
import { HeadedPage } from '../../kit/HeadedPage';
import { story, type Values } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'SField' };

const controls = {
  background: color('background', '#111111'),
  blurOnSubmit: boolean('blurOnSubmit', true),
  sizeType: select('sizeType', ['compact', 'tall']),
  appearanceType: select('appearanceType', ['full', 'ghost'], 'ghost'),
  color: color('Color', '#FFFFFF'),
  secondaryColor: color('Secondary color', '#FFFFFF'),
  secureTextEntry: boolean('Password', false),
  error: boolean('Error', false),
  errorType: select('Error color', ['red', 'white'], 'white'),
  autoCapitalize: select('autoCapitalize', ['sentences', 'words', 'characters', 'none']),
  textAreaHeight: number('Text Area Height', 0),
  iconName: icon('IconName'),
};
const explanationText = text('Explanation', 'Tell us which name the other players can see');
const notice = text('Notice', 'Thats all folks');

type Props = Values<typeof controls>;

function Field({ iconName, ...props }: Omit<Props, 'background'>) {
  const [content, setContent] = useState('');
  const press = () => showAlert('Icon toggled ? pressed');
  return (
    <SField
      {...props}
      content={content}
      onChangeText={setContent}
      icon={<UIconTouchable name={iconName} label={iconName} onPress={press} />}
    />
  );
}

const Fields = ({ background, ...props }: Props) => (
  <HeadedPage background={background}>
    {[1, 2, 3].map(key => (
      <Field key={key} {...props} />
    ))}
  </HeadedPage>
);

export const Basic = { name: 'Basic', ...story(controls, Fields) };
export const WithExplanation = {
  name: 'With explanation',
  ...story({ ...controls, explanationText }, Fields),
};
export const WithNotice = { name: 'With notice', ...story({ ...controls, notice }, Fields) };
export const WithBoth = {
  name: 'With explanation and notice',
  ...story({ ...controls, explanationText, notice }, Fields),
};
