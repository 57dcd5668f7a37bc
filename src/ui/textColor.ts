/** Colours of texts, by their meaning. */
export const textColor = {
  title: '#e3d7c7',
  /** Names of things, people and places. */
  name: '#dad3c2',
  label: '#cabdad',
  quiet: '#939075',
  /** Things that can't be used now. */
  off: '#726c62',
  accent: '#f2a900',
  /** Things that players watch: the time left, their own points, the leader. */
  lit: '#ffd064',
  /** Costs that the player can't pay. */
  missing: '#d8482e',
  /** Rewards that were claimed, aims that were reached. */
  done: '#6fc04e',
  onPaper: '#463c30',
  /** For `labelColors` of tabs in dialogs: the chosen one stands out. */
  tab: '#939075,#939075,#dad3c2',
};
