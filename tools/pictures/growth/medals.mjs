/** Drawn into `growth/medal`. */
export const medals = {}
