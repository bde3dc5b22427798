import { URankIndicator } from '@/components/progress/URankIndicator';
import { selectFrom, style } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'URankIndicator' };

const MEDALS = {
  first: { rank: 1, colors: ['#FFEF60', '#FED83C'] },
  second: { rank: 2, colors: ['#DEDEDE', '#CBCBCB'] },
  third: { rank: 3, colors: ['#D69B44', '#B47C2A'] },
} as const;

const controls = {
  style: style({ alignSelf: 'center', marginTop: 50 }),
  medal: selectFrom('Rank', MEDALS, 'first'),
};

export const Default = {
  name: 'default',
  ...story(controls, ({ medal, ...props }) => <URankIndicator {...props} {...medal} />),
};
