import type { ComponentProps } from 'react';
import { FlatList } from 'react-native';
import { UPlayerListItem } from '@/scopes/Ambassador/components/UPlayerListItem';
import { showAlert } from '../../kit/alerts';
import { boolean, color, selectFrom, style, text } from '../../kit/controls';
import { portraitOrNull } from '../../kit/pictureControls';
import { Stage } from '../../kit/Stage';
import { story } from '../../kit/story';

export default { title: 'UPlayerListItem' };

const NAMES = [
  ...['Maya', 'Noé', 'Amandine', 'Tiago', 'Lou', 'Inès', 'Eliott', 'Salomé'],
  'Un prénom tellement long que la ligne est coupée.',
  'Un autre nom plutôt longuet !',
  ...['Max', 'Anouk', 'Jo'],
];
const PLAYERS = NAMES.map((name, index) => ({ id: index + 1, name }));

const Players = (row: ComponentProps<typeof UPlayerListItem>) => (
  <Stage background="#fff">
    <FlatList
      data={PLAYERS}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <UPlayerListItem {...row} playerName={item.name} onPress={() => showAlert('Pressed')} />
      )}
    />
  </Stage>
);

const ICON_CHOICES = {
  'No icon': undefined,
  undefined,
  checkmark: 'checkmark',
  'checkmark-lite': 'checkmark-lite',
} as const;

const controls = {
  style: style(),
  profilePictureUrl: portraitOrNull('Image url', 'Noé'),
  icon: selectFrom('Icon', ICON_CHOICES, 'checkmark-lite'),
  iconColor: color('Icon color', '#09CA09'),
  loading: boolean('Loading', false),
  label: text('Label', 'Add'),
  disabled: boolean('Disabled', false),
};

export const Default = { name: 'default', ...story(controls, Players) };

export const Placeholder = { name: 'Placeholder', ...story({}, () => <Players isPlaceholder />) };
