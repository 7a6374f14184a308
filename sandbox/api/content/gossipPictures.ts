import type { AnonymousPost } from '../../world/gossip/gossips'
import { gossipPictureUrl } from '../pictures/urls'

/** The pictures of an anonymous post, as the app gets them. */
export const gossipPictures = ({ id, pictures }: AnonymousPost) =>
  pictures.map(({ w, h, url: own }, index) => {
    const url = own ?? gossipPictureUrl(id, index + 1)
    return { url, turl: url, w, h }
  })
