import { formatNumber } from '@/core/util/counts'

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
  return countText(count) || (defaultEmptyLabel ?? '赞')
}

export const getCommentLabel = (count?: number, { is_job_qa, defaultEmptyLabel }: LabelOptions = {}) =>
  countText(count) || (is_job_qa ? '回答' : (defaultEmptyLabel ?? '评论'))
