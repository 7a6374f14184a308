import { changeRecord } from '@/core/store/sharedRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

type LikeList = NonNullable<FeedItem['style46']>['like_list']

interface Like {
  liked: number
  like_cnt: number
}

/**
 * Keeps the faces of those who like a post in step with the member's own like, given or taken back. The list goes with
 * the last like: `before` brings it back when the server keeps that one.
 */
export function keepLikeList(feed: FeedItem, { liked, like_cnt }: Like, avatar = '', before?: LikeList) {
  const { style46 } = feed
  if (style46 && !style46.like_list && before) {
    changeRecord(feed, () => (feed.style46 = { ...style46, like_list: before }))
    return
  }
  const { avatar_list: faces, light_count } = style46?.like_list ?? {}
  if (!style46 || !faces) return

  const avatar_list = liked
    ? [...(avatar && !faces.includes(avatar) ? [avatar] : []), ...faces]
    : faces.filter(face => face !== avatar)
  const count = (Number(light_count) || 0) + (liked ? 1 : -1)
  const like_list = like_cnt === 0 ? undefined : { avatar_list, light_count: String(Math.max(0, count)) }
  changeRecord(feed, () => {
    feed.style46 = { ...style46, like_list }
  })
}
