import { on } from '@/core/events/broadcastHandlers'
import {
  gossipCommentAdded,
  gossipRepliesClosed,
  gossipReplyChanged,
  withComment,
} from '@/page/content/comment/store/commentBroadcasts'
import type { DetailCommentStore } from '@/page/content/comment/store/DetailCommentStore'

type CommentList = Pick<DetailCommentStore, 'addMyComment' | 'updateCommentLv2' | 'updateCommentLv1'>

/** What a list of comments on an anonymous post hears: those that came, changed or went on other pages. */
export const gossipCommentNews = (list: CommentList, isMine: (news: { gid?: unknown }) => boolean) => [
  on(gossipCommentAdded, news => isMine(news) && news.comment && list.addMyComment(news.comment)),
  on(gossipReplyChanged, change => isMine(change) && list.updateCommentLv2(withComment(change))),
  on(gossipRepliesClosed, exit => isMine(exit) && list.updateCommentLv1(withComment(exit))),
]
