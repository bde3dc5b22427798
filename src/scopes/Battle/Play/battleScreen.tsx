import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { UListLoader } from '@/components/motion/UListLoader';
import { Page } from '@/components/page/Page';
import { withDisableBackButton } from '@/components/page/withDisableBackButton';
import { useColor } from '@/hooks';
import { type Battle, useBattle } from './useBattle';

const Searching = () => (
  <Page background={useColor('battle')} scrollEnabled={false}>
    <UListLoader style={styles.loader} />
  </Page>
);

/** A screen of the battle: it is drawn once its challenge is there, and has no way back. */
export const battleScreen = (Screen: ComponentType<{ battle: Battle }>) =>
  withDisableBackButton(function BattleScreen() {
    const battle = useBattle();
    return battle ? <Screen key={battle.params.challengeId} battle={battle} /> : <Searching />;
  });

const styles = StyleSheet.create({ loader: { margin: 'auto' } });
