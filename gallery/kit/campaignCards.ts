import { showAlert } from './alerts';
import { fromNow } from './countdown';

export const LAST_DAY = { text: 'Last day' };

export const nextSessionIn = (milliseconds: number) => ({
  text: 'Next session in: ',
  stylizedContent: fromNow(milliseconds),
});

export const showPlayAlert = () => showAlert('Oh I see, you want to play ☺\uFE0F');
