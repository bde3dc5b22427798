import { View } from 'react-native';
import { COLORS } from '@/customization/theme';
import { SCampaignOverviewCalendar } from '@/scopes/DailySerie/Overview/SCampaignOverviewCalendar';
import { showAlert } from '../../kit/alerts';
import { color, colorText, style } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'SCampaignOverviewCalendar' };

const controls = {
  parentStyle: style({ paddingTop: 30, backgroundColor: COLORS.CORE_BLACK }, 'Parent style'),
  style: style(),
  color: color('Color', COLORS.CORE_WHITE),
  backgroundColor: colorText('Background Color', COLORS.CORE_BLACK),
};

function calendarOf(length: number) {
  const items = Array.from(
    { length },
    (_, id) => ({ type: 'node', id, label: String(id), state: 'valid' }) as const,
  );
  return story(controls, ({ parentStyle, ...props }) => (
    <View style={parentStyle}>
      <SCampaignOverviewCalendar
        {...props}
        items={items}
        selectedId={1}
        onItemPress={id => showAlert(`selected item ${id}`)}
      />
    </View>
  ));
}

export const SixItems = { name: '6 items', ...calendarOf(6) };
export const SixteenItems = { name: '16 items', ...calendarOf(16) };
export const ThirtyTwoItems = { name: '32 items', ...calendarOf(32) };
