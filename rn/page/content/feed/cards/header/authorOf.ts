import { mergePings } from '@/core/tracking/pingUrls'
import type { PostHeader } from '@/page/record/feed/PostBlock'

/** What the classic header shows of a post's own one. */
export const authorOf = (header: PostHeader = {}) => ({
  avatar: header.icon,
  target: header.target,
  name: header.title ?? '',
  desc: header.desc,
  label: header.label ?? {},
  time: header.time_subtitle || header.subtitle,
  avatar_card: header.avatar_card,
  mem_info: header.mem_info,
  relation: header.relation ?? '',
  clickPings: mergePings(header.click_ping, header.click_pings),
})
