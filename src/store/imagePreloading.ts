import { DIMENSIONS } from '@/customization/dimensions';
import { imageCache } from '@/platform/media/imageCache';
import {
  ACTIVITY_TYPE,
  CARD_TYPE,
  GAMEPLAY,
  MEDIA_TYPE,
  SWIPING_CARDS_PROPOSITIONS_TYPE,
} from '@/utils/constants';
import { imgix, type PictureParams } from '@/utils/mediaUrls';
import type { Activity, Card } from './records/activity';
import type { Content, MediaSides } from './records/content';
import type { Image, Video } from './records/media';

/** A stored picture in the size at which a screen shows it: any other size is another address. */
export interface ImageSource {
  url: string | null | undefined;
  params: PictureParams;
}

const { WIDTH, HEIGHT } = DIMENSIONS.DEVICE;

/** Settles when every picture has been fetched or has failed. */
export async function preloadImagesIntoCache(sources: readonly ImageSource[]): Promise<void> {
  const addresses = new Set(sources.map(({ url, params }) => imgix(url, params)).filter(Boolean));
  if (addresses.size) await imageCache.preload([...addresses]);
}

const mediumUrl = (mediaTypeId: number | null, video: Video | null, image: Image | null) =>
  mediaTypeId === MEDIA_TYPE.VIDEO ? video?.thumbnail : image?.url;

/** The front in each of its sizes, then the back. */
function sidesOf(row: MediaSides | null, size: PictureParams, ...otherFrontSizes: PictureParams[]) {
  if (!row) return [];
  const front = mediumUrl(row.mediaTypeFrontId, row.videoFront, row.imageFront);
  const back = mediumUrl(row.mediaTypeBackId, row.videoBack, row.imageBack);
  return [...otherFrontSizes, size]
    .map(params => ({ url: front, params }))
    .concat({ url: back, params: size });
}

/** The pictures of a content, at the sizes of the play screens unless another is given. */
export function getImgixSourcesOfContent(
  content: Content | null | undefined,
  params?: PictureParams,
): ImageSource[] {
  const size = params ?? { width: WIDTH };
  switch (content?.gameplayId) {
    case GAMEPLAY.MCQ:
      return sidesOf(content.QCM, size);
    case GAMEPLAY.SMCQ:
      return sidesOf(content.SQCM, size);
    case GAMEPLAY.ERROR_TEXT:
      return sidesOf(content['Error Text'], size, { height: HEIGHT / 2 });
    case GAMEPLAY.OPEN_QUESTION:
      return sidesOf(content['Open Question'], size, { height: HEIGHT });
    case GAMEPLAY.NO_INTERACTION_CONTENT: {
      const page = content['No Interaction Content'];
      if (!page) return [];
      return [
        { url: mediumUrl(page.mediaTypeTopId, page.videoTop, page.imageTop), params: size },
        { url: mediumUrl(page.mediaTypeBottomId, page.videoBottom, page.imageBottom), params: size },
      ];
    }
    case GAMEPLAY.PICTURE_SPOT:
      return [{ url: content['Picture Spot']?.image?.url, params: { height: HEIGHT } }];
    case GAMEPLAY.SWIPING_CARDS:
      return (content['Swiping Cards']?.propositions.toArray() ?? [])
        .filter(({ typeId }) => typeId !== SWIPING_CARDS_PROPOSITIONS_TYPE.TEXT)
        .map(({ image }) => ({ url: image?.url, params: params ?? { width: WIDTH - 144 } }));
    default:
      return [];
  }
}

function activitySources(activity: Activity): ImageSource[] {
  const cover = activity.cover?.url;
  switch (activity.typeId) {
    case ACTIVITY_TYPE.DAILY_SERIE: {
      const days = activity.dailySerie?.days.toArray() ?? [];
      const contents = days.flatMap(day => day?.dailySerieContents.toArray() ?? []);
      return [
        { url: cover, params: { height: HEIGHT } },
        ...contents.flatMap(({ content }) => getImgixSourcesOfContent(content)),
      ];
    }
    case ACTIVITY_TYPE.BREAKING_NEWS:
      return [{ url: activity.breakingNewsCard?.cover?.url || cover, params: { width: WIDTH } }];
    case ACTIVITY_TYPE.WELCOME: {
      const panels = activity.welcomeCard?.panels.toArray() ?? [];
      return [
        { url: cover, params: { width: WIDTH } },
        ...panels.map(({ image }) => ({ url: image?.url, params: { width: WIDTH - 32 } })),
      ];
    }
    case ACTIVITY_TYPE.THATS_ALL_FOLKS:
      return [{ url: cover, params: { height: HEIGHT } }];
    default:
      return [];
  }
}

/** Adds the pictures of one home card to those of the cards before it. */
export function reduceCardsToImgixSource(sources: ImageSource[], card: Card): ImageSource[] {
  if (card.typeId === CARD_TYPE.CONTENT) {
    return [...sources, { url: card.replayContent?.cover?.url, params: { width: WIDTH } }];
  }
  if (card.typeId !== CARD_TYPE.ACTIVITY || !card.activity) return sources;
  return [...sources, ...activitySources(card.activity)];
}
