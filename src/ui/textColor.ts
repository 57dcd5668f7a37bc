/** Colours of texts, by what they say. */
export const textColor = {
  title: '#e3d7c7',
  /** Of things, people and places. */
  name: '#dad3c2',
  label: '#cabdad',
  quiet: '#939075',
  /** What can't be used now. */
  off: '#726c62',
  accent: '#f2a900',
  /** What players watch: the time left, their own points, who leads. */
  lit: '#ffd064',
  /** What the player lacks. */
  missing: '#d8482e',
  /** What has been claimed or achieved. */
  done: '#6fc04e',
  onPaper: '#463c30',
  /** For `labelColors` of tabs in dialogs: the chosen one stands out. */
  tab: '#939075,#939075,#dad3c2',
};
