import { action } from 'storybook/actions';
import { SDocumentItem } from '@/scopes/Library/Documents/SDocumentItem';
import { boolean, color, select, style, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'SDocumentItem' };

const controls = {
  type: icon('Type', 'pdf'),
  title: text('Title', 'Document title'),
  categoryName: text('Category Name', 'Category name'),
  size: text('Size', '2.3 MB'),
  isLoading: boolean('IsLoading', false),
  color: color('Color', '#FF6868'),
  style: style(),
  status: select('Status', ['idle', 'downloading']),
};

function Item(props: Values<typeof controls>) {
  return (
    <Stage top={75}>
      <SDocumentItem {...props} isDownloaded onPress={action('Button clicked')} />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Item) };
