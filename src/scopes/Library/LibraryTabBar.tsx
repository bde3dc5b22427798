import { CollapsingTabBar, type CollapsingTabBarProps } from '@/components/lists/CollapsingTabBar';
import { useColor } from '@/hooks';

/** The top tabs of the dashboard and of the search. */
export function LibraryTabBar(props: Omit<CollapsingTabBarProps, 'color' | 'background'>) {
  const color = useColor('library');
  return <CollapsingTabBar {...props} color={color.tint(700)} background={color.tint(100)} />;
}
