/** Drawn into `growth/level`. */
export const levels = {}
