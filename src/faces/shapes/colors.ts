/** The ground of the faces that shine, whatever the theme, and the text on it. */
export const DARK_CANVAS = '#07070B';
export const DARK_CANVAS_INK = '#F2F2F5';

export const WHITE = '#FFFFFF';
