/** The axes on which the company places its people. Dimension 1 is the language. */
interface Item {
  id: number;
  label: string;
  groupId: number;
  parentId: number | null;
}

interface Group {
  id: number;
  label: string;
  dimensionId: number;
  members: Item[];
}

const group = (id: number, dimensionId: number, label: string, parentId: number | null = null): Group => ({
  id,
  label,
  dimensionId,
  members: [{ id: id * 10, label, groupId: id, parentId }],
});

export const GROUPS: Group[] = [
  group(1, 1, 'English'),
  group(2, 1, 'Français'),
  group(3, 1, 'Deutsch'),
  group(11, 2, 'Europe'),
  group(12, 2, 'Americas'),
  group(13, 2, 'Asia'),
  group(21, 3, 'Paris', 110),
  group(22, 3, 'Lisbon', 110),
  group(23, 3, 'Toronto', 120),
  group(24, 3, 'São Paulo', 120),
  group(25, 3, 'Osaka', 130),
  group(26, 3, 'Singapore', 130),
];

const dimension = (id: number, label: string, parentId: number | null, editableByPlayer: boolean) => ({
  id,
  label,
  parentId,
  editableByPlayer,
  order: id,
  type: 'list',
  polyglotLabel: {},
});

const BARE_DIMENSIONS = [
  dimension(1, 'Language', null, true),
  dimension(2, 'Region', null, true),
  dimension(3, 'Site', 2, true),
];

export const DIMENSIONS = BARE_DIMENSIONS.map(entry => ({
  ...entry,
  groups: GROUPS.filter(({ dimensionId }) => dimensionId === entry.id),
}));

/** An item as the onboarding lists offer it, with the group and the dimension that it belongs to. */
export function itemsOf(dimensionId: number, parentId: number | null, text: string) {
  return GROUPS.filter(entry => entry.dimensionId === dimensionId)
    .flatMap(({ members, ...entry }) => members.map(item => ({ ...item, group: { ...entry, members } })))
    .filter(item => parentId === null || item.parentId === parentId)
    .filter(item => item.label.toLowerCase().includes(text.toLowerCase()));
}

/** The group that a player holds after the choice of an item. */
export function groupOfItem(itemId: number) {
  const found = GROUPS.find(({ members }) => members.some(({ id }) => id === itemId));
  return found && { ...found, dimension: BARE_DIMENSIONS.find(({ id }) => id === found.dimensionId) };
}
