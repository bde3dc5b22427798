import { View } from 'react-native';
import { COLORS } from '@/customization/theme';
import { UTimeCountdown } from '@/scopes/Home/Home/components/UTimeCountdown';
import { showAlert } from '../../kit/alerts';
import { color, style } from '../../kit/controls';
import { countdownLabels, daysToAdd, fromNow, hoursToAdd, SECOND } from '../../kit/countdown';
import { story, type Values } from '../../kit/story';
import { typography } from '../../kit/themeControls';

export default { title: 'UTimeCountdown' };

const controls = {
  wrapperStyle: style({ width: '100%' }, 'Wrapper style'),
  typo: typography('Typography', 'H1'),
  color: color('Color', COLORS.CORE_GREY),
  style: style({ marginTop: 10 }, 'style'),
};

const Countdown = ({ wrapperStyle, ...props }: Values<typeof controls> & { date: Date }) => (
  <View style={wrapperStyle}>
    <UTimeCountdown
      {...props}
      getTranslatedLabels={countdownLabels}
      onComplete={() => showAlert('Countdown finished!')}
    />
  </View>
);

export const Hours = { name: 'Less than a day', ...story({ date: hoursToAdd(), ...controls }, Countdown) };
export const Days = { name: 'More than a day', ...story({ date: daysToAdd(), ...controls }, Countdown) };
export const Seconds = {
  name: 'Will reach end in 5s',
  ...story(controls, props => <Countdown {...props} date={fromNow(5 * SECOND)} />),
};
