/** The demo company's own look: the app's colours, and the address of its pictures. */
export const COLORS = {
  instance: '#1E3550',
  authentication: '#4E91DE',
  leaderboard: '#6562C0',
  battle: '#2F9E9E',
  library: '#F9301E',
  settings: '#70756F',
  profile: '#AFC1B9',
};

const configuration = (id: number, label: string, data: string) => ({
  id,
  label,
  data,
  description: '',
  type: 1,
});

export const CONFIGURATIONS = [
  configuration(1, 'notificationTime', '09:00'),
  configuration(2, 'signupOpenInputActive', 'true'),
  configuration(4, 'signupOpenInputLabel', '12'),
  configuration(5, 'signupOpenInputMandatory', 'false'),
  configuration(8, 'battleActive', 'true'),
  configuration(20, 'replayLimitation', '10'),
];

export const GAME_LEVELS = ['Newcomer', 'Explorer', 'Achiever', 'Expert', 'Master'].map((name, index) => ({
  id: index + 1,
  name,
  nbPoints: index * 600,
  icon: null,
}));

/** The level of a score, with all that follow it, as the profile shows them. */
export function gameLevelOf(score: number) {
  const reached = GAME_LEVELS.filter(level => level.nbPoints <= score).length;
  const following = GAME_LEVELS.slice(Math.max(reached - 1, 0)).reverse();
  return following.reduce<object | null>((nextLevel, level) => ({ ...level, nextLevel }), null);
}
