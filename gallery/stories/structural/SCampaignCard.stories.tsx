import type { ComponentProps } from 'react';
import { Color } from '@/customization/Color';
import { COLORS } from '@/customization/theme';
import { SCampaignCard } from '@/scopes/Home/Home/components/SCampaignCard';
import { showAlert } from '../../kit/alerts';
import { LAST_DAY, nextSessionIn, showPlayAlert } from '../../kit/campaignCards';
import { boolean, color, number, selectFrom, style, text } from '../../kit/controls';
import { countdownLabels, DAY, SECOND } from '../../kit/countdown';
import { useRemount } from '../../kit/harness';
import { PlainButton, PURPLE } from '../../kit/PlainButton';
import { LANDSCAPES } from '../../kit/pictureControls';
import { story, type Values } from '../../kit/story';
import { GIFS } from '../../mocks/pictures';

export default { title: 'SCampaignCard' };

const controls = {
  title: text('Title', 'All you need to know for autumn hiking'),
  image: selectFrom(
    'Image url',
    { ...LANDSCAPES, 'gif landscape': GIFS.landscape, 'gif portrait': GIFS.portrait },
    'fall',
  ),
  buttonLabel: text('Button label', 'Play'),
  buttonTime: text('Button time', '5min'),
  buttonColor: color('Button color', '#210D6B'),
  currentStarsNumber: number('Current stars number', 0),
  totalStarsNumber: number('Total stars number', 40),
  disableButton: boolean('Disable button', false),
  alertTranslateDelay: number('Alert animation delay', 300),
  style: style({}, 'style'),
};

type Extras = Pick<ComponentProps<typeof SCampaignCard>, 'alert' | 'disclaimer'>;

function Campaign(props: Values<typeof controls> & Extras) {
  const [key, remount] = useRemount();
  return (
    <>
      <SCampaignCard
        key={key}
        {...props}
        getTranslatedLabels={countdownLabels}
        onPress={showPlayAlert}
        onComplete={() => showAlert('The campaign is ready to be played')}
      />
      <PlainButton title="Replay Alert translation" color={PURPLE} onPress={remount} />
    </>
  );
}

const campaignWith = (extras: Extras) => story(controls, props => <Campaign {...props} {...extras} />);

export const Default = { name: 'default', ...campaignWith({}) };
export const WithAlert = { name: 'with default card alert', ...campaignWith({ alert: LAST_DAY }) };
export const WithDate = { name: 'with alert contains date', ...campaignWith({ alert: nextSessionIn(DAY) }) };
export const Completing = {
  name: 'with alert will trigger complete',
  ...campaignWith({ alert: nextSessionIn(20 * SECOND) }),
};
export const WithIcon = {
  name: 'with alert contains icon',
  ...campaignWith({
    alert: { text: 'You played today', icon: 'checkmark-lite', iconColor: new Color(COLORS.CORE_SUCCESS) },
  }),
};
export const WithDisclaimer = {
  name: 'with disclaimer',
  ...campaignWith({
    disclaimer: { title: 'title', content: 'content', acceptLabel: 'accept', declineLabel: 'decline' },
  }),
};
