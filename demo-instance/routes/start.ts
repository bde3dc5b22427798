import { APP_LOGO, LOADING_SCREEN, WELCOME } from '../data/artwork.ts';
import { TERMS } from '../data/terms.ts';
import { type Call, get, lookUp, open, Reply, refusal } from '../http/http.ts';

/** The pictures are drawings, whatever their names end in; browsers and phones go by the type. */
const picture = (drawing: string | undefined) =>
  drawing ? new Reply(200, drawing, 'image/svg+xml') : refusal(404, 'There is no such picture');

const showTerms = ({ params: { kind = '', file = '' } }: Call) => {
  const terms = lookUp(lookUp(TERMS, kind) ?? {}, file.replace(/\.pdf$/, ''));
  return terms ? new Reply(200, terms, 'application/pdf') : refusal(404, 'There are no such terms');
};

/** What the app fetches to show its first screens: from the company's picture host and its storage. */
export const startRoutes = [
  open(
    get('/app/customization/source/loading-screen/:file', ({ params: { file = '' } }) =>
      picture(lookUp(LOADING_SCREEN, file.replace(/\.png$/, ''))),
    ),
  ),
  open(get('/app/customization/source/app-logo.png', () => picture(APP_LOGO))),
  open(get('/app/customization/source/welcome-img.png', () => picture(WELCOME))),
  open(get('/tos/:kind/:file', showTerms)),
];
