import { useState } from 'react';
import type { Color } from '@/customization/Color';
import { t } from '@/i18n';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import type { Achievement } from '@/store/records/player';
import { MAchievement } from './MAchievement';
import { SAchievement } from './SAchievement';
import { SectionHeading } from './SectionHeading';

interface BadgesProps {
  achievements: readonly Achievement[];
  color: Color;
}

const describeScore = ({ score, nextBadge }: Achievement) =>
  nextBadge ? `${score}/${nextBadge.nbPoints}` : t('profile:max_level_reached');

/** The badges that the player has earned; each opens a popup. */
export function Badges({ achievements, color }: BadgesProps) {
  const [selectedAchievement, setSelectedAchievement] = useState<Achievement>();
  const entries = achievements.flatMap(({ badge, name }) =>
    badge?.icon && badge.id !== null ? { id: badge.id, badgeUrl: badge.icon.url, label: name } : [],
  );

  const handleAchievementPress = (badgeId: number) => {
    AnalyticsTracker.userOpenBadge();
    setSelectedAchievement(achievements.find(({ badge }) => badge?.id === badgeId));
  };
  const handleDismissAchievement = () => {
    AnalyticsTracker.userCloseBadge();
    setSelectedAchievement(undefined);
  };

  return (
    <>
      {entries.length > 0 && <SectionHeading content={t('profile:recent_achievements')} color={color} />}
      <SAchievement achievements={entries} onPress={handleAchievementPress} />
      {selectedAchievement && (
        <MAchievement
          color={color}
          image={selectedAchievement.badge?.icon?.url}
          title={selectedAchievement.name}
          subtitle={describeScore(selectedAchievement)}
          progress={selectedAchievement.progress}
          onDismiss={handleDismissAchievement}
        />
      )}
    </>
  );
}
