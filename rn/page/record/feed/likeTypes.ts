import { likeKindPictures } from '@/page/record/feed/likeKindPictures'

export interface LikeType {
  /** The server's code. */
  type: number
  name: string
  icon: string
  toast: string
}

/** The like kinds, in the order in which they are offered. 0 stands for a plain like. */
export const LIKE_TYPES_CONFIG: readonly LikeType[] = [
  { type: 1, name: '嘴替', icon: likeKindPictures[1], toast: '嘴替' },
  { type: 2, name: '牛', icon: likeKindPictures[2], toast: '牛' },
  { type: 3, name: '启发', icon: likeKindPictures[3], toast: '有见地' },
  { type: 4, name: '鼓掌', icon: likeKindPictures[4], toast: '鼓掌' },
  { type: 5, name: 'mark', icon: likeKindPictures[5], toast: 'mark' },
  { type: 6, name: '支持', icon: likeKindPictures[6], toast: '支持' },
  { type: 7, name: '点赞', icon: likeKindPictures[7], toast: '赞' },
]

/** A plain like counts under it where likes are counted by kind. */
export const DEFAULT_LIKE_TYPE = 7

export const POPUP_ITEMS = LIKE_TYPES_CONFIG.map(kind => ({ ...kind }))

/** What the author reads of a like, for a post and for a comment. */
const notices: Record<number, readonly [post: string, comment: string]> = {
  1: ['认为你的帖子是ta嘴替', '认为你的评论是ta嘴替'],
  2: ['认为你的帖子很牛', '认为你的评论很牛'],
  3: ['认为你的帖子很有见地', '认为你的评论很有见地'],
  4: ['为你的帖子鼓掌', '为你的评论鼓掌'],
  5: ['mark了你的帖子', 'mark了你的评论'],
  6: ['支持了你的帖子', '支持了你的评论'],
  7: ['赞了你的帖子', '赞了你的评论'],
}

export const getLikeTypeConfig = (type?: number) => LIKE_TYPES_CONFIG.find(kind => kind.type === type)
export const getLikeTypeName = (type?: number) => getLikeTypeConfig(type)?.name ?? '点赞'
export const getLikeTypeIcon = (type?: number) => getLikeTypeConfig(type)?.icon ?? ''

export function getLikeTypeNoticeText(type?: number, target = 'post') {
  const [post, comment] =
    notices[type ?? DEFAULT_LIKE_TYPE] ?? (notices[DEFAULT_LIKE_TYPE] as readonly [string, string])
  return target === 'comment' ? comment : post
}
