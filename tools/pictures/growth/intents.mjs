/** Drawn into `growth/intent`. */
export const intents = {}
