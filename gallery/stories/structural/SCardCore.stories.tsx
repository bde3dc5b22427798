import { View } from 'react-native';
import { SCardCore } from '@/scopes/Home/Home/components/SCardCore';
import { style } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'SCardCore' };

const controls = {
  style: style({}, 'Style card'),
  childStyle: style({ height: 250, width: '50%', backgroundColor: 'red', display: 'none' }, 'Style children'),
};

export const Default = {
  name: 'default',
  ...story(controls, ({ childStyle, ...props }) => (
    <SCardCore {...props}>
      <View style={childStyle} />
    </SCardCore>
  )),
};
