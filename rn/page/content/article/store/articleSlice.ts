import type { MapOf } from 'immutable'
import type { ArticleDetailReply, ExtraInfo } from '@/page/content/article/ArticleFeed'
import type { CommentData } from '@/page/content/comment/articleReducers/CommentData'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

type Loading = 'loading' | 'idle' | 'error'

/** What the page of an article keeps. */
export type ArticleSlice = {
  status: Loading
  error_msg: string
  data: ArticleDetailReply | undefined
  /** What only the reader gets: their own card. */
  extraInfo: ExtraInfo | undefined
  comment_data: CommentData | undefined
  /** The next page of comments. */
  loadStatus: Loading
  /** Under which names the reader may comment. */
  comment_usernames: readonly CommentUserName[]
  /** The reader has said something about the article from here. */
  commentPublished: boolean
  /** How high the header is. */
  elements_height: { header?: number }
}

export interface ArticleState {
  headline_detail: MapOf<ArticleSlice>
}

export const noArticle: ArticleSlice = {
  status: 'loading',
  error_msg: '',
  data: undefined,
  extraInfo: undefined,
  comment_data: undefined,
  loadStatus: 'idle',
  comment_usernames: [],
  commentPublished: false,
  elements_height: {},
}
