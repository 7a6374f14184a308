/*
 * Gives names to the pictures of the action bar, all taken from one JSON resource, so that
 * components don't depend on its keys. Icons come as single constants, as sets for light and dark
 * ground with the same keys, and as a map from like style to a pair of pictures with a size. The
 * type of that map promises only style 0; a lookup of another number may be undefined, and the
 * caller needs a fallback.
 */
import icons from '@/resource/feed/action.json'

export const COMMENT_ICON = icons.grey_cmt
export const SHARE_ICON = icons.grey_share
export const UNLIKED_ICON = icons.grey_like
export const LIKED_ICON = icons.grey_actived_like

/**
 * From here on each icon is followed by its active twin.
 */
export const HOT_ICON = icons.hot
export const ACTIVED_HOT_ICON = icons.activedHot
export const ZAL_2025_ICON = icons.campaign
export const ACTIVED_ZAL_2025_ICON = icons.activedCampaign
export const AI_PI_ICON = icons.ai
export const ACTIVED_AI_PI_ICON = icons.activedAi

/** For light ground. */
export const BLACK_ICON = {
  cmt: icons.black_cmt,
  share: icons.black_share,
  like: icons.black_like,
  actived_like: icons.black_actived_like,
  unwill: icons.black_unwill,
  actived_unwill: icons.black_actived_unwill,
}

/** For dark ground. */
export const WHITE_ICON: typeof BLACK_ICON = {
  cmt: icons.white_cmt,
  share: icons.white_share,
  like: icons.white_like,
  actived_like: icons.white_actived_like,
  unwill: icons.white_unwill,
  actived_unwill: icons.white_actived_unwill,
}

/**
 * Both pictures of a like button, before and after the like.
 */
export interface LikeIcon {
  like: string
  actived_like: string
  /** The size at which both are drawn. */
  style: { width: number; height: number }
}

/**
 * One size serves both states, so the button keeps its place when it is pressed: style 1 takes 31
 * by 13 whether liked or not.
 */
const likeIcon = (like: string, actived_like: string, width: number, height: number): LikeIcon => ({
  like,
  actived_like,
  style: { width, height },
})

/** The like button by a post's like style: 0 is the plain one, 1 to 4 are words. */
export const LIKE_ICON_MAP: Partial<Record<number, LikeIcon>> & { 0: LikeIcon } = {
  0: likeIcon(icons.grey_like, icons.grey_actived_like, 18, 18),
  1: likeIcon(icons.like1, icons.liked1, 31, 13),
  2: likeIcon(icons.like2, icons.liked2, 31, 13),
  3: likeIcon(icons.like3, icons.liked3, 31, 13),
  4: likeIcon(icons.like4, icons.liked4, 31, 13),
  5: likeIcon(icons.like5, icons.liked5, 20, 19),
  6: likeIcon(icons.like6, icons.liked6, 22, 21),
  7: likeIcon(icons.like7, icons.liked7, 22, 21),
  8: likeIcon(icons.like8, icons.liked8, 17, 17),
}
