interface Level {
  readonly nbPoints: number;
}

export const isAcquired = (level: Level, currentLevel: Level | null) =>
  currentLevel !== null && level.nbPoints <= currentLevel.nbPoints;

/** The place of the level that the strip centres: the last acquired one, but none beyond the last but one. */
export function findCentredLevel(levels: readonly Level[], currentLevel: Level | null) {
  const acquired = levels.filter(level => isAcquired(level, currentLevel)).length;
  return Math.max(Math.min(Math.max(1, levels.length - 2), acquired - 1), 0);
}
