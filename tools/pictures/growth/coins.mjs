/** Drawn into `growth/coin`. */
export const coins = {}
