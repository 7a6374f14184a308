import { getLikeTypeConfig, POPUP_ITEMS } from '@/page/record/feed/likeTypes'

/** A like kind as a popup offers it. */
export interface LikeOffer {
  type: number
  name?: string
  icon?: string
  toast?: string
  click_pings?: string[]
}

/** The state of a like, as records and stores of action bars have it. */
export interface LikeState {
  liked?: number
  like_cnt?: number
  selected_like_type?: number
  like_results?: readonly LikeOffer[]
}

/** What a like button offers: what it is given, else what the post does, else every kind. */
export const offersOf = ({ like_results }: LikeState, given?: readonly LikeOffer[]): readonly LikeOffer[] => {
  const offers = given ?? like_results
  return offers?.length ? offers : POPUP_ITEMS
}

/** What a post offers, without how often each was chosen. */
export const popupItemsOf = (results: readonly LikeOffer[] = []): LikeOffer[] =>
  results.map(({ type, name, icon, click_pings = [] }) => ({ type, name, icon, click_pings }))

export const findOffer = <Offer extends LikeOffer>(offers: readonly Offer[] | undefined, type = 0) =>
  type ? offers?.find(offer => offer.type === type) : undefined

/** Some posts name the kinds but bring no pictures. */
export const iconOf = ({ type, icon }: LikeOffer) => icon || getLikeTypeConfig(type)?.icon
