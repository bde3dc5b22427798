import { SSpacer } from '@/components/layout/SSpacer';
import { Page } from '@/components/page/Page';
import { COLORS } from '@/customization/theme';
import { TIMER_HEIGHT } from '@/scopes/Gameplay/hud/UGameHUDTimer';
import { SPlayerOpenQuestion } from '@/scopes/Gameplay/players/openQuestion/SPlayerOpenQuestion';
import { showAlert } from '../../kit/alerts';
import { boolean, color, selectFrom, text } from '../../kit/controls';
import { story, type Values } from '../../kit/story';
import { picture } from '../../mocks/builders/media';
import { openQuestionContent } from '../../mocks/builders/words';
import { PHOTOS } from '../../mocks/pictures';

export default { title: 'SPlayerOpenQuestion' };

const IMAGES = { Mixed: PHOTOS.fall, 'Dark Wolf': PHOTOS.forest, 'Light Stairs': PHOTOS.entrance };

const controls = {
  perfectMode: boolean('Perfect mode', false),
  question: text('Question', 'Quel est le surnom de ce guide ?'),
  image: selectFrom('Image', IMAGES, 'Light Stairs'),
  answer: text('Correct answer', 'Pompon'),
  background: color('Background Color', COLORS.CORE_BLACK),
  explanation: text('Placeholder', 'Type something'),
  buttonContent: text('Action', 'Submit'),
  disabled: boolean('Disabled', false),
};

const Player = ({ perfectMode, question, image, answer, background, ...props }: Values<typeof controls>) => (
  <Page background={background} scrollEnabled={false} forceInsetTop={false}>
    <SSpacer size={TIMER_HEIGHT} />
    <SPlayerOpenQuestion
      {...props}
      content={openQuestionContent({ perfectMode, question, answer, imageFront: picture(image) })}
      onGamePlayed={percentage => showAlert(`Boy! you are ${percentage}% correct!`)}
    />
  </Page>
);

export const Default = { name: 'default', ...story(controls, Player) };
