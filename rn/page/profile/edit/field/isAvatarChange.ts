/** Addresses of one picture differ in their scheme, and in the size that they ask for. */
const pictureOf = (address = '') => address.replace(/^https?:/, '').split('?')[0]

export const isAvatarChange = (shown?: string, next?: string) => pictureOf(shown) !== pictureOf(next)
