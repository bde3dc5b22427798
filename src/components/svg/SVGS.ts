import {
  CelebrationRay,
  LeaderboardBanner,
  OrderingCardTrail,
  Rectangle,
  RoundedEdge,
  SpeechBubbleEndPoint,
} from './drawings/decorations';
import {
  ArrowRtlUp,
  ButtonFeedback,
  ExpertAvatarDecoration,
  PlaceholderAvatar,
  TranslateLoader,
  UndefinedSvg,
} from './drawings/signs';
import {
  StarScoreEmpty,
  StarScoreFull,
  SuccessIndicatorFull,
  SuccessIndicatorHollow,
} from './drawings/stars';
import { ILLUSTRATIONS } from './ILLUSTRATIONS';

export const SVGS = {
  ...ILLUSTRATIONS,
  'ordering-card-trail': OrderingCardTrail,
  'arrow-rtl-up': ArrowRtlUp,
  'button-feedback': ButtonFeedback,
  'star-score-empty': StarScoreEmpty,
  'star-score-full': StarScoreFull,
  'success-indicator-hollow': SuccessIndicatorHollow,
  'success-indicator-full': SuccessIndicatorFull,
  'undefined-svg': UndefinedSvg,
  'placeholder-avatar': PlaceholderAvatar,
  'leaderboard-banner': LeaderboardBanner,
  'translate-loader': TranslateLoader,
  'expert-avatar-decoration': ExpertAvatarDecoration,
  'speedbubble-endpoint': SpeechBubbleEndPoint,
  'celebration-ray': CelebrationRay,
  rectangle: Rectangle,
  'rounded-edge': RoundedEdge,
};

export type SvgName = keyof typeof SVGS;
