import { BLACK, type Color } from '@/customization/Color';
import { SSubheaderSearch } from './SSubheaderSearch';

interface HeaderSearchProps {
  /** The header's; the page gives it. */
  color?: Color;
  placeholder: string;
  query: string;
  onSearch: (query: string) => void;
  /** Where the button does more than a search for nothing. */
  onClear?: () => void;
  autoFocus?: boolean;
}

/** The search field of a page's header, in a colour that can be read on it, with a button that clears it. */
export function HeaderSearch({ color = BLACK, query, onSearch, onClear, ...field }: HeaderSearchProps) {
  const contrast = color.getContrastColor();
  return (
    <SSubheaderSearch
      {...field}
      color={contrast}
      secondaryColor={contrast}
      content={query}
      onChangeText={onSearch}
      showIcon={query !== ''}
      onIconPress={onClear ?? (() => onSearch(''))}
    />
  );
}
