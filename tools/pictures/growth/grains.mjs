/** Drawn into `growth/grain`. */
export const grains = {}
