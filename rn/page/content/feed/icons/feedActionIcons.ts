/*
 * Resolves the bundled pictures of a card's action buttons to addresses once, when the module is
 * first loaded. Each picture goes through `addressOf`, and the results are exported as single
 * constants, as two sets with the same keys for light and dark ground, and as a table of like
 * buttons by number. Importers share these objects, so a change made to one of them shows wherever
 * it is used.
 */
import type { ImageSourcePropType } from 'react-native'
import { getResourceUri } from '@/core/share/getResourceUri'
import activedAi from '@/resource/feed/action/activedAi.png'
import activedCampaign from '@/resource/feed/action/activedCampaign.png'
import activedHot from '@/resource/feed/action/activedHot.png'
import ai from '@/resource/feed/action/ai.png'
import blackLiked from '@/resource/feed/action/black_actived_like.png'
import blackUnwilled from '@/resource/feed/action/black_actived_unwill.png'
import blackComment from '@/resource/feed/action/black_cmt.png'
import blackLike from '@/resource/feed/action/black_like.png'
import blackShare from '@/resource/feed/action/black_share.png'
import blackUnwill from '@/resource/feed/action/black_unwill.png'
import campaign from '@/resource/feed/action/campaign.png'
import greyLiked from '@/resource/feed/action/grey_actived_like.png'
import greyComment from '@/resource/feed/action/grey_cmt.png'
import greyLike from '@/resource/feed/action/grey_like.png'
import greyShare from '@/resource/feed/action/grey_share.png'
import hot from '@/resource/feed/action/hot.png'
import like1 from '@/resource/feed/action/like1.png'
import like2 from '@/resource/feed/action/like2.png'
import like3 from '@/resource/feed/action/like3.png'
import like4 from '@/resource/feed/action/like4.png'
import like5 from '@/resource/feed/action/like5.png'
import like6 from '@/resource/feed/action/like6.png'
import like7 from '@/resource/feed/action/like7.png'
import like8 from '@/resource/feed/action/like8.png'
import liked1 from '@/resource/feed/action/liked1.png'
import liked2 from '@/resource/feed/action/liked2.png'
import liked3 from '@/resource/feed/action/liked3.png'
import liked4 from '@/resource/feed/action/liked4.png'
import liked5 from '@/resource/feed/action/liked5.png'
import liked6 from '@/resource/feed/action/liked6.png'
import liked7 from '@/resource/feed/action/liked7.png'
import liked8 from '@/resource/feed/action/liked8.png'
import whiteLiked from '@/resource/feed/action/white_actived_like.png'
import whiteUnwilled from '@/resource/feed/action/white_actived_unwill.png'
import whiteComment from '@/resource/feed/action/white_cmt.png'
import whiteLike from '@/resource/feed/action/white_like.png'
import whiteShare from '@/resource/feed/action/white_share.png'
import whiteUnwill from '@/resource/feed/action/white_unwill.png'

/**
 * React Native's bundler gives an imported picture as an asset reference, not as text, so it has
 * to be resolved before it can stand where an address is expected.
 */
const addressOf = (url: ImageSourcePropType) => getResourceUri({ url })

export const COMMENT_ICON = addressOf(greyComment)
export const SHARE_ICON = addressOf(greyShare)
/**
 * This picture and the next are also entry 0 of `LIKE_ICON_MAP`, so exchanging a file changes both
 * places.
 */
export const UNLIKED_ICON = addressOf(greyLike)
export const LIKED_ICON = addressOf(greyLiked)

/**
 * Pairs for one button each: the plain picture, then the one for its active state.
 */
export const HOT_ICON = addressOf(hot)
export const ACTIVED_HOT_ICON = addressOf(activedHot)
/**
 * The names differ here: this pair is drawn from the `campaign` files.
 */
export const ZAL_2025_ICON = addressOf(campaign)
export const ACTIVED_ZAL_2025_ICON = addressOf(activedCampaign)
export const AI_PI_ICON = addressOf(ai)
export const ACTIVED_AI_PI_ICON = addressOf(activedAi)

/** For light ground. */
export const BLACK_ICON = {
  cmt: addressOf(blackComment),
  share: addressOf(blackShare),
  like: addressOf(blackLike),
  actived_like: addressOf(blackLiked),
  unwill: addressOf(blackUnwill),
  actived_unwill: addressOf(blackUnwilled),
}

/** For dark ground. */
export const WHITE_ICON: typeof BLACK_ICON = {
  cmt: addressOf(whiteComment),
  share: addressOf(whiteShare),
  like: addressOf(whiteLike),
  actived_like: addressOf(whiteLiked),
  unwill: addressOf(whiteUnwill),
  actived_unwill: addressOf(whiteUnwilled),
}

/**
 * The two states of one like button. They share one `style`, so a tap that exchanges the pictures
 * does not move what stands beside them, and both files must suit the same proportions.
 */
export interface LikeIcon {
  like: string
  actived_like: string
  /** The size at which both are drawn. */
  style: { width: number; height: number }
}

/**
 * Both pictures have the same type, so the compiler does not notice when they are exchanged: the
 * plain one comes first. `likeIcon(like5, liked5, 20, 19)` gives the address of `like5` as `like`,
 * that of `liked5` as `actived_like`, and a width of 20 with a height of 19. In the map below only
 * key 0 is sure to exist by its type; a number such as 9 gives `undefined`, and the caller needs a
 * fallback.
 */
const likeIcon = (like: ImageSourcePropType, liked: ImageSourcePropType, width: number, height: number): LikeIcon => ({
  like: addressOf(like),
  actived_like: addressOf(liked),
  style: { width, height },
})

/** The like button by a post's like style: 0 is the plain one, 1 to 4 are words. */
export const LIKE_ICON_MAP: Partial<Record<number, LikeIcon>> & { 0: LikeIcon } = {
  0: likeIcon(greyLike, greyLiked, 18, 18),
  1: likeIcon(like1, liked1, 31, 13),
  2: likeIcon(like2, liked2, 31, 13),
  3: likeIcon(like3, liked3, 31, 13),
  4: likeIcon(like4, liked4, 31, 13),
  5: likeIcon(like5, liked5, 20, 19),
  6: likeIcon(like6, liked6, 22, 21),
  7: likeIcon(like7, liked7, 22, 21),
  8: likeIcon(like8, liked8, 17, 17),
}
