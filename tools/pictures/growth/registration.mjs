/** Drawn into `profile/register`. */
export const registration = {}
