/** Drawn into `profile/card`. */
export const cards = {}
