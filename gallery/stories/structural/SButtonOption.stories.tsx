import { SButtonOption } from '@/components/buttons/SButtonOption';
import { COLORS } from '@/customization/theme';
import { showAlert } from '../../kit/alerts';
import { boolean, color, select, style, text, UNROTATED } from '../../kit/controls';
import { HeadedPage } from '../../kit/HeadedPage';
import { story, type Values } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'SButtonOption' };

const controls = {
  background: color('background', '#1D75E2'),
  type: select('Type', ['full', 'ghost']),
  color: color('Color', COLORS.CORE_BLACK),
  secondaryColor: color('Secondary Color', COLORS.CORE_WHITE),
  icon: icon('Icon', 'search'),
  disabled: boolean('Disabled', false),
  style: style(UNROTATED),
  size: select('Size', ['standard', 'compact', 'small']),
};

const ButtonOption = ({ background, ...props }: Values<typeof controls> & { content?: string }) => (
  <HeadedPage background={background}>
    <SButtonOption
      {...props}
      label="Button"
      option={Boolean(props.content)}
      onPress={() => showAlert('Pressed Button')}
      onOptionPress={() => showAlert('Pressed Option')}
    />
  </HeadedPage>
);

export const WithOption = {
  name: 'with option',
  ...story({ ...controls, content: text('Content', 'Option') }, ButtonOption),
};
export const WithoutOption = { name: 'without option', ...story(controls, ButtonOption) };
