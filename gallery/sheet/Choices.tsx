import { useState } from 'react';
import { View } from 'react-native';
import { SButtonOption, SButtonOptionWithLoading } from '@/components/buttons/SButtonOption';
import { UButtonSelector } from '@/components/buttons/UButtonSelector';
import { UContentPlay, UContentPlayWithLoading } from '@/components/buttons/UContentPlay';
import { UIntenseButton, UIntenseButtonWithLoading } from '@/components/buttons/UIntenseButton';
import { UOverlayButton } from '@/components/buttons/UOverlayButton';
import { SListItemSelector } from '@/components/forms/SListItemSelector';
import { SListHeading } from '@/components/lists/SListHeading';
import { UListLoader } from '@/components/motion/UListLoader';
import { UPulseDot } from '@/components/motion/UPulseDot';
import { STripleStars } from '@/components/progress/STripleStars';
import { type Color, WHITE } from '@/customization/Color';
import { Section } from './Kit';

const CITIES = ['Paris', 'Lyon', 'Marseille'].map((label, id) => ({ id, label }));
const answerLater = () => new Promise(resolve => setTimeout(resolve, 1500));
const end = () => undefined;
const ROW = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-around',
  padding: 16,
} as const;

/** Options, selectors and the buttons of great moments. */
export function Choices({ color }: { color: Color }) {
  const contrast = color.getContrastColor();
  const [city, setCity] = useState<(typeof CITIES)[number] | null>(CITIES[0] ?? null);
  return (
    <View>
      <Section title="Options">
        <SButtonOption
          contentPrimary="Continue"
          content="Need help?"
          color={color}
          secondaryColor={contrast}
        />
        <SButtonOptionWithLoading
          label="Next"
          icon="nav-next"
          content="Skip"
          color={color}
          secondaryColor={contrast}
          onPress={answerLater}
          onRequestEnd={end}
        />
        <SListHeading text="Documents" filterPlaceholder="Filter" />
        <SListHeading text="Documents" filterPlaceholder="Filter" filterSelection="Safety" />
        <View style={{ height: 330, backgroundColor: color.hexString() }}>
          <SListItemSelector
            list={CITIES}
            labelPath="label"
            selectedItem={city}
            onButtonClicked={async choice => {
              setCity(choice);
              await answerLater();
            }}
            onRequestEnd={end}
            color={contrast}
            secondaryColor={color}
          />
        </View>
        <View style={[ROW, { backgroundColor: color.hexString() }]}>
          <UButtonSelector content="Loading" loading color={contrast} secondaryColor={contrast} />
        </View>
      </Section>
      <Section title="Great moments">
        <View style={ROW}>
          <UIntenseButton content="Play" time="3 min" color={color} />
          <UIntenseButton content="Play" time="3 min" color={color} disabled />
        </View>
        <View style={ROW}>
          <UIntenseButtonWithLoading
            content="Play"
            time="3 min"
            color={color}
            onPress={answerLater}
            onRequestEnd={end}
          />
          <UIntenseButton content="Play" time="3 min" color={color} loading />
        </View>
        <View style={[ROW, { backgroundColor: color.hexString() }]}>
          <UOverlayButton icon="close" label="Close" />
          <UContentPlay label="Play" color={color} />
          <UContentPlay label="Play" color={color} showStar loading />
          <UContentPlayWithLoading
            label="Play"
            color={color}
            showStar
            onPress={answerLater}
            onRequestEnd={end}
          />
          <UPulseDot />
          <UListLoader />
          <STripleStars score={[true, false, true]} outline colorFull={WHITE} colorEmpty={WHITE} />
        </View>
        <View style={ROW}>
          <STripleStars score={[true, false, true]} />
          <STripleStars score={[true, false, true]} outline />
        </View>
      </Section>
    </View>
  );
}
