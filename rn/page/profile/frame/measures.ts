/** The room in and around the modules of a profile. */
export const Profile_MODULE_PADDING_HORIZENTAL = 12
export const Profile_MODULE_PADDING_VERTICAL = 12
export const Profile_MODULE_MARGIN_HORIZENTAL = 12
export const Profile_MODULE_MARGIN_BETWEEN = 12
