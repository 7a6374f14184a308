/** Drawn into `growth/gift`. */
export const gifts = {}
