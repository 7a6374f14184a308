import type { NoticeListKind } from '@/page/content/notice/interaction/fetchNotifications'
import { getLikeTypeNoticeText } from '@/page/record/feed/likeTypes'

interface Happening {
  listTab: NoticeListKind['tab']
  listType: NoticeListKind['type']
  itemType?: number
  /** It answers a comment. */
  hasReCmt?: boolean
  hasCmt?: boolean
  likeType?: number
}

interface Row extends Pick<Happening, 'listType' | 'itemType'> {
  needs?: 'hasReCmt' | 'hasCmt'
  /** By what the server counts it: twice this on the received side, one more on the sent one. */
  kind: number
  received: string
  send: string
  /** Likes have words for their kind. */
  liked?: 'post' | 'comment'
}

/** The first row that fits: a reply is a comment too. */
const rows: readonly Row[] = [
  { listType: 'comment', itemType: 1, needs: 'hasReCmt', kind: 3, received: '回复了你的评论', send: '回复了这条评论' },
  { listType: 'comment', itemType: 1, needs: 'hasCmt', kind: 2, received: '评论了你的帖子', send: '评论了这个帖子' },
  { listType: 'comment', itemType: 14, kind: 4, received: '帖子中提到了你', send: '帖子中提到了' },
  { listType: 'comment', itemType: 15, kind: 5, received: '评论中提到了你', send: '评论中提到了' },
  { listType: 'like', itemType: 2, kind: 0, received: '赞了你的帖子', send: '赞了这个帖子', liked: 'post' },
  { listType: 'like', itemType: 10, kind: 1, received: '赞了你的评论', send: '赞了这条评论', liked: 'comment' },
]

const rowOf = (notice: Happening) =>
  rows.find(
    ({ listType, itemType, needs }) =>
      listType === notice.listType && itemType === notice.itemType && (!needs || notice[needs]),
  )

/** What happened, after the name of who did it. */
export function renderSubTitle(notice: Happening) {
  const row = rowOf(notice)
  const { listTab, likeType = 0 } = notice
  if (row?.liked && listTab === 'received' && likeType > 0) return getLikeTypeNoticeText(likeType, row.liked)
  return row?.[listTab] ?? ''
}

/** The same as a number, for tracking; -1 for what has no words. */
export function getPingType(notice: Happening) {
  const row = rowOf(notice)
  return row ? 2 * row.kind + Number(notice.listTab === 'send') : -1
}
