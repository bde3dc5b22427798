import { action } from 'storybook/actions';
import { UDownloadButton } from '@/scopes/Library/Documents/UDownloadButton';
import { color, select, style, UNROTATED } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UDownloadButton' };

const controls = {
  status: select('Status', ['idle', 'downloading']),
  color: color('Color', '#D9502E'),
  style: style(UNROTATED),
};

function Button(props: Values<typeof controls>) {
  return (
    <Stage center="horizontally" top={75}>
      <UDownloadButton {...props} onPress={action('click on Button')} />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Button) };
