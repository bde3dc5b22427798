/** The score of one played content, on its way from the play screen to the answer screen. */
export interface ContentScore {
  /** From 0 to 6: how much was answered right. */
  questionPoints: number;
  /** From 0 to 6: how quickly. None without question points. */
  chronoPoints: number;
  /** The play time used, in whole milliseconds. */
  timing: number;
  timeout: boolean;
  /** Only the ordering game sets its own bonus; for the others the answer screen asks a question. */
  bonusPoints?: number;
}
