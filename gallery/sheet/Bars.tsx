import { useState } from 'react';
import { Animated, ScrollView, View } from 'react-native';
import { SSubheaderSearch } from '@/components/forms/SSubheaderSearch';
import { SListTabBar } from '@/components/lists/SListTabBar';
import { SHeader } from '@/components/page/SHeader';
import { STabBar } from '@/components/page/STabBar';
import type { Tab } from '@/components/page/STabBarItem';
import { SCampaignHeader } from '@/components/progress/SCampaignHeader';
import { SText } from '@/components/text/SText';
import type { Color } from '@/customization/Color';
import { useAnimatedValue } from '@/hooks/useAnimatedValue';
import type { Navigation } from '@/navigation/goBack';
import { Section } from './Kit';
import { PICTURE } from './picture';

const TABS: Tab[] = [
  { key: 'Home', icon: 'home', label: 'Home' },
  { key: 'Leaderboard', icon: 'leaderboard', label: 'Leaderboard' },
  { key: 'BattleDashboard', icon: 'battle-ghost', label: 'Battle' },
  { key: 'Library', icon: 'library', label: 'Wiki' },
  { key: 'More', icon: 'settings', label: 'More' },
];

/** The sheet has no screens to go to. */
function useTabs(): Navigation {
  const [index, setIndex] = useState(0);
  const routeNames = TABS.map(({ key }) => key);
  const routes = routeNames.map(name => ({ key: name, name }));
  return {
    getState: () => ({ index, routeNames, routes }),
    getParent: () => undefined,
    navigate: (name: string) => setIndex(routeNames.indexOf(name)),
  } as unknown as Navigation;
}

function Campaign({ progress }: { progress: number | null }) {
  const scroll = useAnimatedValue(0);
  return (
    <View style={{ height: 400, overflow: 'hidden' }}>
      <ScrollView
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
          useNativeDriver: false,
        })}
        scrollEventThrottle={1}
      >
        <View style={{ height: 167 + 66 }} />
        {Array.from({ length: 20 }, (_, row) => (
          <SText key={row}>{`Row ${row + 1}`}</SText>
        ))}
      </ScrollView>
      <SCampaignHeader
        navigation={useTabs()}
        previousScreen="Home"
        backgroundImage={PICTURE}
        title="Safe and sound in the warehouse"
        label="Day 3 of 10"
        icon={progress !== null}
        progress={progress}
        collapseAnim={scroll}
        style={{ position: 'absolute', top: 0, right: 0, left: 0 }}
      />
    </View>
  );
}

/** Headers and tab bars. */
export function Bars({ color }: { color: Color }) {
  const [tab, setTab] = useState('Played');
  const progress = useAnimatedValue(60);
  const back = { previousScreen: 'Home', color } as const;
  const search = (
    <SSubheaderSearch
      placeholder="Search here"
      color={color.getContrastColor()}
      secondaryColor={color.getContrastColor()}
    />
  );
  return (
    <View>
      <Section title="Headers">
        <View style={{ backgroundColor: color.hexString() }}>
          <SHeader {...back} title="Leaderboard" />
          <SHeader
            {...back}
            title="A title that is long enough to take two lines"
            icon="add"
            actionLabel="Add"
            progress={progress}
          />
          <SHeader {...back} title="Search" icon="search" actionLabel="Search">
            {search}
          </SHeader>
          <SHeader {...back} title="Search" icon="search" actionLabel="Search" subHeaderVisible>
            {search}
          </SHeader>
        </View>
      </Section>
      <Section title="Tab bars">
        <View style={{ height: 80 }}>
          <STabBar
            tabs={TABS}
            showLabel
            colorInstance={color.hexString().slice(0, 7)}
            navigation={useTabs()}
          />
        </View>
        <SListTabBar
          items={['Played', 'All', 'Favorites']}
          selectedItem={tab}
          color={color}
          onPress={setTab}
        />
        <SListTabBar
          items={['Played', 'Terms of the company']}
          selectedItem={tab}
          color={color}
          onPress={setTab}
        />
      </Section>
      <Section title="Campaign header">
        <Campaign progress={45} />
        <Campaign progress={null} />
      </Section>
    </View>
  );
}
