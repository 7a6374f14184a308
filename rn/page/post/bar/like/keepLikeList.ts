import { changeRecord } from '@/core/store/sharedRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** Keeps the faces of those who like a post in step with the member's own like, given or taken back. */
export function keepLikeList(feed: FeedItem, { liked, like_cnt }: { liked: number; like_cnt: number }, avatar = '') {
  const { style46 } = feed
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
