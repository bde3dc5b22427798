import { memo, type ReactElement } from 'react';
import { FlatList } from 'react-native';
import { shallowEqual } from 'react-redux';
import { SSpacer } from '@/components/layout/SSpacer';
import { useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import type { TeamPlayer } from '@/store/records/ambassadorRows';
import type { RootState } from '@/store/state';
import { fullName } from '@/utils/fullName';
import type { PagedListProps } from '../useTeamPaging';
import { UPlayerListItem, UPlayerListItemWithLoading } from './UPlayerListItem';

interface RowProps {
  /** Each row reads its own player, so that adding or removing one renders no other. */
  getFollowees: (state: RootState) => readonly TeamPlayer[];
  /** The row shows a spinner until this is over. */
  onPress: (playerId: number, followed: boolean) => Promise<unknown>;
  /** The rows tell who is in the team, and offer to add the others. */
  isSearching?: boolean;
}

interface FolloweeListProps extends RowProps {
  isLoading: boolean;
  header?: ReactElement;
  emptyList: ReactElement | null;
  paging: PagedListProps;
}

const ignore = () => {};

const FolloweeRow = memo(function FolloweeRow({
  id,
  getFollowees,
  onPress,
  isSearching,
}: RowProps & { id: number }) {
  const player = useTypedSelector(state => getFollowees(state).find(row => row.id === id));
  if (!player) return null;
  return (
    <UPlayerListItemWithLoading
      testId={`FOLLOWEE__${id}`}
      playerName={fullName(player)}
      profilePictureUrl={player.profilePictureUrl}
      icon={isSearching && player.followed ? 'checkmark-lite' : undefined}
      label={isSearching && !player.followed ? t('common:add') : undefined}
      onPress={() => onPress(id, player.followed)}
      onRequestEnd={ignore}
    />
  );
});

const Footer = ({ isLoading }: { isLoading: boolean }) => (
  <>
    {isLoading && [0, 1, 2].map(row => <UPlayerListItem key={row} isPlaceholder />)}
    <SSpacer size={50} />
  </>
);

/** The players of the team, or those that a search has found. */
export function FolloweeList({ isLoading, header, emptyList, paging, ...row }: FolloweeListProps) {
  // A player can come with two pages when the team changes between them.
  const ids = useTypedSelector(
    state => [...new Set(row.getFollowees(state).map(({ id }) => id))],
    shallowEqual,
  );
  return (
    <FlatList
      {...paging}
      testID="FOLLOWEE_LIST"
      data={ids}
      keyExtractor={String}
      renderItem={({ item }) => <FolloweeRow id={item} {...row} />}
      ListHeaderComponent={header}
      ListEmptyComponent={isLoading ? undefined : (emptyList ?? undefined)}
      ListFooterComponent={<Footer isLoading={isLoading} />}
      initialNumToRender={12}
      keyboardShouldPersistTaps="handled"
    />
  );
}
