import { readDocument } from '../documents.ts';
import { type Call, get, open, Reply, refusal } from '../http.ts';
import { drawCover } from '../pictures/cover.ts';
import { drawMedal } from '../pictures/medal.ts';
import { drawPortrait } from '../pictures/portrait.ts';
import { drawSearchScene } from '../pictures/searchScene.ts';

async function draw({ params: { kind, file = '' }, world }: Call): Promise<string | undefined> {
  const name = file.replace(/\.svg$/, '');
  if (kind === 'people') return drawPortrait(Number(name));
  // All icons are one large module: it is loaded with the first picture.
  const icons = (await import('@mdi/js')) as object as Record<string, string>;
  const [icon = '', grade] = name.split('-');
  if (kind === 'covers' && icons[icon]) return drawCover(icon, icons[icon]);
  if (kind === 'medals' && icons[icon]) return drawMedal(Number(grade), icons[icon]);
  const lesson = kind === 'search' ? world.findContent(name)?.lesson : undefined;
  if (lesson?.game !== 'search') return undefined;
  return drawSearchScene(lesson.things.map(thing => ({ ...thing, icon: icons[thing.icon] ?? '' })));
}

const FOR_A_DAY = { 'Cache-Control': 'max-age=86400' };

async function showPicture(call: Call) {
  const drawing = await draw(call);
  return drawing
    ? new Reply(200, drawing, 'image/svg+xml', FOR_A_DAY)
    : refusal(404, 'There is no such picture');
}

function showDocument({ params: { file = '' } }: Call) {
  const document = readDocument(file);
  return document ? new Reply(200, document, 'application/pdf') : refusal(404, 'There is no such document');
}

/** The files that replies name by their addresses. */
export const fileRoutes = [
  open(get('/pictures/:kind/:file', showPicture)),
  open(get('/documents/:file', showDocument)),
];
