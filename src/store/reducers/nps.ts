import type { DayStatus } from '../records/campaign';

export interface CampaignInfo {
  id: number;
  /** The last day on which it was played on this device. */
  lastPlayedDate: string | null;
  endDate: string;
  calendar: readonly { dayId: number; status: DayStatus }[];
}

/** The satisfaction survey; its days are "YYYY-MM-DD" texts. */
export interface NpsState {
  /** Ready: answered, but not on its way yet. */
  uploadStatus: 'none' | 'ready' | 'pending';
  score: number | null;
  feedback: string;
  lastUploadDate: string | null;
  minWaitPeriodNumDays: number;
  campaignInfos: readonly CampaignInfo[];
}
