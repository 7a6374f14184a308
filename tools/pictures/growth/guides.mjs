/** Drawn into `profile/guide`. */
export const guides = {}
