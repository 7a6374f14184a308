import { omit } from 'es-toolkit'
import { record } from '@/core/record/record'
import { type FeedItem, feedItem } from '@/page/content/feed/model/FeedItem'

const handedOver = record({ feed: feedItem, info: feedItem })

/** An empty mark that stands for a follow button in the author's name. */
const inlineFollow = /<dref(?=[^>]*\st=12[\s>])(?=[^>]*\sv=关注[\s>])[^>]*><\/dref>/g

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
      header: header && { ...header, title: header.title?.replace(inlineFollow, '') },
    },
  }
}
