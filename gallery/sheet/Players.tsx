import { useState } from 'react';
import { View } from 'react-native';
import { SButton } from '@/components/buttons/SButton';
import { MPlayer } from '@/components/modals/MPlayer';
import { SLeaderboardListItem } from '@/components/progress/SLeaderboardListItem';
import { COMPONENT_SIZES, UAvatar } from '@/components/progress/UAvatar';
import { Color } from '@/customization/Color';
import { COLORS } from '@/customization/theme';
import { Opener, Section } from './Kit';
import { PICTURE } from './picture';

const SIZES = Object.keys(COMPONENT_SIZES) as (keyof typeof COMPONENT_SIZES)[];
const GOLD = new Color(COLORS.CORE_STATIC);

/** Avatars and leaderboards. */
export function Players({ color }: { color: Color }) {
  const [isFav, setIsFav] = useState(true);
  const row = {
    name: 'Camille Laurent',
    score: 1240,
    pointsLabel: 'points',
    onAvatarPress: () => undefined,
  };
  return (
    <View>
      <Section title="Avatars">
        <View
          style={{
            flexDirection: 'row',
            flexWrap: 'wrap',
            gap: 16,
            padding: 16,
            backgroundColor: color.tint(200).hexString(),
          }}
        >
          {SIZES.map(size => (
            <UAvatar key={size} size={size} image={PICTURE} isFav={isFav} secondaryColor={GOLD} />
          ))}
          <UAvatar size="regular" isExpert expertCircleColor={color} />
          {(['played', 'missed', 'pending', 'playable'] as const).map(status => (
            <UAvatar key={status} status={status} image={PICTURE} />
          ))}
          <UAvatar borderSize={3} color={color} image={PICTURE} isExpert expertCircleColor={color} />
        </View>
        <SButton size="small" content="Favourite" onPress={() => setIsFav(!isFav)} />
      </Section>
      <Section title="Leaderboard">
        {[1, 2, 3, 4, 128].map(rank => (
          <SLeaderboardListItem
            key={rank}
            {...row}
            rank={rank}
            avatar={PICTURE}
            isFav={rank === 3}
            isExpert={rank === 2}
            expertCircleColor={color}
          />
        ))}
        <SLeaderboardListItem
          {...row}
          rank={12}
          isCurrentPlayer
          color={color}
          name="A name that is long enough to take a second line"
        />
        <SLeaderboardListItem loading />
      </Section>
      <Section title="Player">
        <Opener name="Player">
          {(visible, close) => (
            <MPlayer
              isVisible={visible}
              playerId={1}
              image={PICTURE}
              name="Camille Laurent"
              isFav={isFav}
              actionContent="Favorites"
              closeContent="Close"
              color={color}
              onPress={() => setIsFav(!isFav)}
              onDismiss={close}
            />
          )}
        </Opener>
      </Section>
    </View>
  );
}
