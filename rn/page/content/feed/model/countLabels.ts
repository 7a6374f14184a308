import { formatNumber } from '@/core/util/counts'
import type { Liker } from '@/page/content/feed/model/PostBlock'

interface LabelOptions {
  like_style?: unknown
  is_job_qa?: unknown
  defaultEmptyLabel?: string
}

const countText = (count = 0) => (count > 0 ? String(formatNumber(count)) : '')

/** The word under the like icon. The action bars pass the item's post block as options. */
export function getLikeLabel(count?: number, { like_style, is_job_qa, defaultEmptyLabel }: LabelOptions = {}) {
  if (like_style) return countText(count)
  if (is_job_qa) return `好问题${countText(count)}`
  return countText(count) || defaultEmptyLabel || '赞'
}

export const getCommentLabel = (count?: number, { is_job_qa, defaultEmptyLabel }: LabelOptions = {}) =>
  countText(count) || (is_job_qa ? '回答' : defaultEmptyLabel || '评论')

/** Names the last likers and counts the rest. */
export function getLikersText(likers: readonly Liker[], count = 0) {
  const names = likers.flatMap(({ name }) => name || []).slice(0, 10)
  if (names.length === 0 || count <= 0) return ''
  return count > names.length ? `${names.join('、')}等${formatNumber(count)}人赞过` : `${names.join('、')}赞过`
}
