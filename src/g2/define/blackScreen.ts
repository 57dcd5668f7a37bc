// Command words of black-screen scripts.
export const BLACKSCREEN_CMD_TEXT = 'TEXT';
export const BLACKSCREEN_CMD_CLS = 'CLS';
export const BLACKSCREEN_CMD_WAIT = 'WAIT';
export const BLACKSCREEN_CMD_IMG_TEXT = 'IMG_TEXT';
