import type { DocumentFilter } from '@/store/actions/library';
import type { Message } from '@/store/infoMessages';
import type { Activity } from '@/store/records/activity';
import type { Content } from '@/store/records/content';
import type { SegmentationChoice } from '@/store/records/signup';
import type { Plain } from '@/store/records/toPlain';
import type { ContentScore } from '@/types/contentScore';
import type { RouteName } from './routes';

/** A question of the onboarding. All but the dimension is for the browser, which keeps no page that is left. */
interface SegmentationParams {
  dimensionId: number;
  /** Where the questions began. */
  from?: RouteName;
  previousScreen?: RouteName;
  /** The dimensions that were answered before this one. */
  selectedDimensions?: number[];
  onGoBack?: () => void;
}

/** One dimension of a change of segmentation. */
interface NewSegmentationParams {
  dimensionId: number;
  /** What was picked on the pages before this one. */
  selectedItems: readonly SegmentationChoice[] | undefined;
  previousScreen: RouteName | undefined;
}

/** A content that is played again, and the screen to return to. */
export interface ReplayParams {
  content: Plain<Content>;
  previousScreen: 'LibraryOfActivity' | 'LibrarySearch/Campaigns' | 'Home' | 'ContentPreview';
  activityId: number | undefined;
  /** With it, nothing is saved. */
  contentPreviewToken: string | undefined;
}

/** Which documents the library lists. */
export interface CategoryChoice {
  /** `undefined` for all documents, `null` for those without a category. */
  categoryId: number | null | undefined;
  categoryLabel: string;
  categoryFilter: DocumentFilter;
}

/** What a replay or the PDF viewer leaves with the list that it returns to. */
interface LibraryReturnParams {
  /** False spares the list its next refresh. */
  shouldRefresh?: boolean;
  /** No more stars can be won today. */
  notifLimitReach?: boolean;
}

/** `previousScreen` is where the battle's end leads; without it, to the battle dashboard. */
interface BattleParams {
  challengeId: number;
  previousScreen: RouteName | undefined;
}

interface BattleResults extends BattleParams {
  /** One for each content of the challenge, without the bonus. */
  currentPlayerScores: readonly ContentScore[];
}

/**
 * What the routes are opened with; one that is not named here takes nothing. Parameters are merged into those held,
 * so one that must not linger is required and may be `undefined`: each caller states it.
 */
export interface RouteParams {
  // Sign-in and onboarding
  /** `isAskingForTerms`: the player has to accept the terms of service before the sign-up begins. */
  Auth: { isAskingForTerms?: boolean } | undefined;
  /** `info` is shown once. */
  Login: { previousScreen?: RouteName; info?: Message | null } | undefined;
  /** The password that the new account will have; in the browser `typedCode` waits while the help is read. */
  MagicCode: { password: string; typedCode?: string };
  Segmentation: SegmentationParams;
  Segmentation2: SegmentationParams;
  AdditionalInfo: Pick<SegmentationParams, 'previousScreen' | 'onGoBack'> | undefined;

  // Home feed
  ToS: { fromHome: boolean | undefined } | undefined;
  BreakingNews: { activityId: number };
  Welcome: { activity: Plain<Activity> };

  // Campaigns
  /** The content's place in today's day, from 0. */
  DailySeriePlay: { contentIndex: number };
  DailySeriePlay2: { contentIndex: number };
  DailySerieComprehensionScreen: { score: ContentScore; contentIndex: number };

  // Leaderboards
  LeaderboardOfActivity: {
    activityId: number;
    fromOverview: boolean | undefined;
    fromHome: boolean | undefined;
    onGoBack: (() => void) | undefined;
  };

  // Battles
  BattleStartScreen: BattleParams;
  BattlePlay: BattleParams;
  BattleAnswersScreen: BattleResults;
  BattleComprehensionScreen: BattleResults;
  BattleEndScreen: BattleParams;

  // Library
  'LibraryDashboard/Documents': (LibraryReturnParams & Partial<CategoryChoice>) | undefined;
  LibraryOfActivity: LibraryReturnParams & { activityId: number; onGoBack: (() => void) | undefined };
  /** Without a campaign, the knowledge is one of the search results. */
  LibraryKnowMore: {
    knowledgeId: number;
    activityId: number | undefined;
    from: 'LibraryOfActivity' | 'LibrarySearch/Campaigns';
  };
  'LibrarySearch/Campaigns': LibraryReturnParams | undefined;
  'LibrarySearch/Documents': LibraryReturnParams | undefined;
  LibraryPlay: ReplayParams;
  LibraryComprehensionScreen: ReplayParams & { score: ContentScore };
  LibraryDocumentManagementPdf: {
    documentUri: string;
    previousScreen: 'LibraryDashboard/Documents' | 'LibrarySearch/Documents';
  };
  ContentPreview: { contentPreviewToken?: string } | undefined;

  // Settings, profile and gift shop
  /** `info` is shown once. */
  SegmentationMenu: { previousScreen?: RouteName; info?: Message | null } | undefined;
  NewSegmentation: NewSegmentationParams;
  NewSegmentation2: NewSegmentationParams;
  MagicCodeMenu: { previousScreen?: RouteName } | undefined;
  ProfileDashboard: { previousScreen: RouteName | undefined };
  ProfileEdition: { onGoBack: () => void };
  GiftShopDashboard: { previousScreen?: RouteName } | undefined;
  GiftShopOrder: { giftId: number };
  /** Why the order was refused; null when it went through. */
  GiftShopConfirmation: { error: Error | null };

  // Team manager
  /** `endDate` is the campaign's end as a home card knows it, an ISO text. */
  AmbassadorCampaign: { activityId: number; fromHome: boolean | undefined; endDate: string | undefined };
  AmbassadorSearch: { previousScreen?: RouteName } | undefined;
  AmbassadorPlayer: {
    playerId: number;
    previousScreen: 'AmbassadorCampaign' | 'AmbassadorTeam';
    /** The JSON text of the parameters to return with. */
    previousScreenParamString: string | undefined;
  };
}

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;
