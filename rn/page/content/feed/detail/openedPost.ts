import { omit } from 'es-toolkit'
import { findRuns } from '@/components/richText/markup/findRuns'
import { readAttributes } from '@/components/richText/markup/readAttributes'
import { record } from '@/core/record/record'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'

const handedOver = record({ feed: feedItem, info: feedItem })

/** Without the empty marks that stand for a follow button in the author's name. */
const withoutInlineFollow = (title: string) =>
  findRuns(title).reduceRight((left, { start, end, tag, content }) => {
    const { t, v } = Object.fromEntries(readAttributes(tag))
    return content === '' && t === '12' && v === '关注' ? left.slice(0, start) + left.slice(end) : left
  }, title)

/** The copy of the post that the page was opened with, without what belongs to its card in the list. */
export function openedPost(data: unknown): FeedItem {
  const { feed, info } = handedOver(data) ?? {}
  const opened = feed ?? info ?? {}
  const { style1, common } = opened
  if (!style1) return opened

  const { header, ori_text, text } = style1
  return {
    ...opened,
    fr: 'cache',
    common: common && omit(common, ['unwills']),
    style1: {
      ...omit(style1, ['note', 'hot']),
      text: ori_text ?? text,
      header: header && { ...header, title: header.title && withoutInlineFollow(header.title) },
    },
  }
}
