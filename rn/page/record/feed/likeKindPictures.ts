/*
 * Resolves the bundled pictures to addresses once, when the module loads, under the numbers that
 * `LIKE_TYPES_CONFIG` uses as `type`, so its icons are plain strings.
 */
import { getResourceUri } from '@/core/share/getResourceUri'
import mouthpiece from '@/resource/feed/likeKind/1.png'
import great from '@/resource/feed/likeKind/2.png'
import inspiring from '@/resource/feed/likeKind/3.png'
import applause from '@/resource/feed/likeKind/4.png'
import marked from '@/resource/feed/likeKind/5.png'
import support from '@/resource/feed/likeKind/6.png'
import thumb from '@/resource/feed/likeKind/7.png'

/**
 * `thumb` only lends its type here; the other pictures are passed in too.
 */
const addressOf = (picture: typeof thumb) => getResourceUri({ url: picture })

/** The address of each like kind's picture. */
export const likeKindPictures = {
  1: addressOf(mouthpiece),
  2: addressOf(great),
  3: addressOf(inspiring),
  4: addressOf(applause),
  5: addressOf(marked),
  6: addressOf(support),
  7: addressOf(thumb),
}
