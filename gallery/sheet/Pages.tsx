import { useState } from 'react';
import { View } from 'react-native';
import { SButton } from '@/components/buttons/SButton';
import { SContainer } from '@/components/layout/SContainer';
import { SCardList } from '@/components/lists/SCardList';
import { SEmptyListPlaceholder } from '@/components/lists/SEmptyListPlaceholder';
import { SPageControl } from '@/components/lists/SPageControl';
import { SPaginatedCarousel } from '@/components/lists/SPaginatedCarousel';
import { MLoader } from '@/components/modals/MLoader';
import { SImage } from '@/components/pictures/SImage';
import { SSpeechBubble } from '@/components/text/SSpeechBubble';
import { SText } from '@/components/text/SText';
import { UTag } from '@/components/text/UTag';
import { UToolTip } from '@/components/text/UToolTip';
import type { Color } from '@/customization/Color';
import { Section } from './Kit';
import { PICTURE } from './picture';

const PAGES = ['One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven'];
const CARD = { length: 216 };

/** Pictures, bubbles, and whatever is turned or swiped away. */
export function Pages({ color }: { color: Color }) {
  const [isLocked, setIsLocked] = useState(true);
  const [isHidden, setIsHidden] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const load = () => {
    setIsLoading(true);
    setTimeout(setIsLoading, 500, false);
  };
  return (
    <View>
      <Section title="Pictures">
        <View style={{ flexDirection: 'row', height: 140, gap: 8, padding: 16 }}>
          <SImage image={PICTURE} />
          <SImage image={PICTURE} disabled={isLocked} />
          <SImage image={PICTURE} resizeMode="contain" />
        </View>
        <SButton size="small" content="Lock" onPress={() => setIsLocked(!isLocked)} />
        <View
          style={{ flexDirection: 'row', gap: 8, padding: 16, backgroundColor: color.tint(200).hexString() }}
        >
          <UTag content="New" />
          <UTag content="Finished" color={color} />
        </View>
        <SEmptyListPlaceholder
          icon="search"
          content="No results found matching your query"
          iconColor={color}
        />
      </Section>
      <Section title="Bubbles">
        <View style={{ backgroundColor: color.hexString(), overflow: 'hidden' }}>
          <SSpeechBubble
            delay={300}
            isHidden={isHidden}
            exitAnim="slideOutRight"
            text="Welcome to your first day! Play every day to win stars."
          />
        </View>
        <SButton size="small" content="Slide" onPress={() => setIsHidden(!isHidden)} />
        <UToolTip text="Tap here" color={color} style={{ alignSelf: 'center' }} />
      </Section>
      <Section title="Pages">
        <SPaginatedCarousel
          color={color}
          items={PAGES}
          renderItem={({ item }) => (
            <SContainer type="carousselCard">
              <SText title={item}>A page of the carousel</SText>
            </SContainer>
          )}
        />
        <SPageControl
          items={PAGES.slice(0, 3)}
          format="tall"
          color={color}
          renderItem={({ item }) => <SText>{item}</SText>}
        />
      </Section>
      <Section title="Cards">
        <View style={{ height: 480, overflow: 'hidden' }}>
          <SCardList
            data={PAGES}
            keyExtractor={item => item}
            getItemLayout={(_, index) => ({ ...CARD, offset: CARD.length * index, index })}
            onCardDismissed={() => undefined}
            renderItem={({ item }) => (
              <SContainer type="compact" style={{ height: 200 }}>
                <SText title={item}>Swipe me away</SText>
              </SContainer>
            )}
          />
        </View>
        <SButton size="small" content="Loader" onPress={load} />
        <MLoader
          visible={isLoading}
          content="Loading your language"
          textColor={color}
          svg="translate-loader"
          svgColors={[color.tint(200), color]}
        />
      </Section>
    </View>
  );
}
