import { productNews } from './posts/productNews'
import { worldPart } from './worldPart'

/** The posts with which sales members advertise what they sell, by their ids. */
export const productPosts = worldPart(() => new Set(productNews.posts.map((_, index) => productNews.firstId + index)))

/** Who has opened a post since its author looked at its visitors, by its id. */
export const postVisitors = worldPart(
  () =>
    new Map<number, Set<number>>([
      [productNews.firstId, new Set([1101, 1102])],
      [productNews.firstId + 3, new Set([1103])],
    ]),
)

/** Who follows whose marketing home. */
export const followedMarkets = worldPart(() => new Set<string>())
