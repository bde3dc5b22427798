import { UPlayerExtractPanel } from '@/components/starCounter/UPlayerExtractPanel';
import { useStarCount } from '@/components/starCounter/useStarCount';
import { navigateTo } from '@/navigation/navigateTo';
import type { CardProps } from './components/cardTheme';

/** The player's stars, which counts the new ones when it is mounted, and the way to the profile. */
export const StarCounterPanel = ({ style }: CardProps) => (
  <UPlayerExtractPanel
    {...useStarCount()}
    onPress={() => navigateTo('ProfileDashboard', { previousScreen: 'Home' })}
    style={style}
  />
);
