import { useState } from 'react';
import { SSubheaderSearch } from '@/components/forms/SSubheaderSearch';
import { color, text } from '../../kit/controls';
import { story, type Values } from '../../kit/story';

export default { title: 'SSubheaderSearch' };

const controls = {
  placeholder: text('PlaceHolder', 'Search item'),
  color: color('Color', '#222A34'),
  secondaryColor: color('Secondary Color', '#952299'),
};

function Search(props: Values<typeof controls> & { autoFocus?: boolean }) {
  const [content, setContent] = useState('');
  return (
    <SSubheaderSearch
      {...props}
      content={content}
      showIcon={content !== ''}
      onChangeText={setContent}
      onIconPress={() => setContent('')}
    />
  );
}

export const Default = { name: 'SubheaderSearch', ...story(controls, Search) };
export const AutoFocused = {
  name: 'SubheaderSearchAutoFocused',
  ...story(controls, props => <Search {...props} autoFocus />),
};
