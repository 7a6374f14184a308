import { pick } from 'es-toolkit'
import { isSameId } from '@/core/util/isSameId'
import type { CommentData } from '@/page/content/comment/articleReducers/CommentData'
import { takeNewComments, withMyComment } from '@/page/content/comment/rules/commentChanges'
import { type CommentListEnvelope, type CommentRecord, toldComment } from '@/page/record/comment/CommentRecord'

// Each answers new comments of a page, or nothing when there is nothing to change. Entries that stay the same are the
// same records, so that their rows are not drawn again.

type Id = CommentRecord['id'] | undefined
type List = CommentRecord[] | undefined

const changeEntry = (list: List, id: Id, change: Partial<CommentRecord>) =>
  list?.map(comment => (isSameId(comment.id, id) ? { ...comment, ...change } : comment))

const changeBoth = (data: CommentData, id: Id, change: Partial<CommentRecord>): CommentData => ({
  ...data,
  lst: changeEntry(data.lst, id, change),
  hot_lst: changeEntry(data.hot_lst, id, change),
})

/** The first page, or the one that follows what is there. */
export function addPage(data: CommentData | undefined, reply?: CommentListEnvelope): CommentData | undefined {
  if (!data || !reply) return reply
  const { lst = [], page, more, n } = reply
  return { ...data, lst: takeNewComments(new Set(), [...(data.lst ?? []), ...lst]), page, more, n }
}

/** The member's own comment. The page itself counts it, save where it is the first. */
export function addMine(data: CommentData | undefined, comment = {} as CommentRecord): CommentData {
  const { lst = [], hot_lst = [], hot_n = 0, n = 0, more = 0, page = 0 } = data ?? { n: 1 }
  const known = new Set<string>()
  takeNewComments(known, lst)
  const kept = pick(data ?? {}, ['low_quality_cmt', 'countedReplies'])
  return { hot_lst, hot_n, lst: [...withMyComment(known, lst, comment)], n, more, page, ...kept }
}

export interface Liked {
  cid: Id
  /** 1, or 0 when the like was taken back. */
  liked: number
  /** The place of the row that was tapped. */
  idx: number
}

export function like(data: CommentData, { cid, liked, idx }: Liked) {
  const { lst = [], hot_lst = [] } = data
  // The same comment may stand in both lists with different counts: that of the tapped row holds.
  const target = [hot_lst[idx], lst[idx], ...hot_lst, ...lst].find(comment => isSameId(comment?.id, cid))
  if (!target) return
  const likes = Math.max(0, Number(target.likes ?? 0) + (liked ? 1 : -1))
  return changeBoth(data, cid, { likes, mylike: liked })
}

export function remove(data: CommentData, { comment_id }: { comment_id: Id }): CommentData {
  const without = (list: List) => list?.filter(({ id }) => !isSameId(id, comment_id))
  const [lst, hot_lst] = [without(data.lst), without(data.hot_lst)]
  const countOf = (n: number | undefined, before: List, left: List) =>
    before?.length === left?.length ? n : Math.max(0, (n ?? 0) - 1)
  return { ...data, lst, hot_lst, n: countOf(data.n, data.lst, lst), hot_n: countOf(data.hot_n, data.hot_lst, hot_lst) }
}

export interface CommentNews {
  comment?: unknown
  /** 1: the comment was deleted. */
  state?: unknown
}

/** Another page has changed a comment, or deleted it together with its answers. */
export function update(data: CommentData, { comment, state }: CommentNews): CommentData | undefined {
  const { lst = [], n = 0 } = data
  const news = toldComment(comment)
  const entry = news && lst.find(({ id }) => isSameId(id, news.id))
  if (!entry) return
  if (Number(state) === 1) {
    return { ...data, lst: lst.filter(other => other !== entry), n: Math.max(0, n - 1 - (entry.n ?? 0)) }
  }
  const { mylike = entry.mylike, likes = entry.likes } = news
  return { ...data, lst: changeEntry(lst, news.id, { mylike, likes }) }
}

export interface ReplyNews {
  /** 1: written, 2: deleted. */
  type?: unknown
  cid_lv1?: Id
  cid_lv2?: Id
  comment?: unknown
}

/** An answer came or went. It counts also where its comment is not loaded. */
export function updateReplies(data: CommentData, news: ReplyNews): CommentData | undefined {
  const type = Number(news.type)
  if (type !== 1 && type !== 2) return
  const written = type === 1 ? toldComment(news.comment) : undefined
  const id = type === 1 ? written?.id : news.cid_lv2
  const step = type === 1 ? 1 : -1
  const parentIn = (list: List) => list?.find(comment => isSameId(comment.id, news.cid_lv1))

  const { lst, hot_lst, countedReplies = [] } = data
  const key = `${type} ${id}`
  const isThere = [lst, hot_lst].some(list => parentIn(list)?.cmt?.some(answer => isSameId(answer.id, id)))
  if (id !== undefined && (countedReplies.includes(key) || (written && isThere))) return
  // The news that it was written may come after that it is gone.
  const reply = countedReplies.includes(`2 ${id}`) ? undefined : written

  const change = (list: List) => {
    const { cmt = [], n = 0 } = parentIn(list) ?? {}
    const left = type === 2 ? cmt.filter(answer => !isSameId(answer.id, id)) : cmt
    return changeEntry(list, news.cid_lv1, { n: Math.max(0, n + step), cmt: reply ? [reply, ...left] : left })
  }
  const count = (n = 0) => Math.max(0, n + step)
  return {
    ...data,
    lst: change(lst),
    n: count(data.n),
    hot_lst: change(hot_lst),
    hot_n: count(data.hot_n),
    countedReplies: [...countedReplies, key, ...(type === 2 && isThere ? [`1 ${id}`] : [])],
  }
}

export function fold(data: CommentData, { comment_id, fid }: { comment_id: Id; fid: Id }): CommentData | undefined {
  if (!data.lst) return
  const { number = 0 } = data.low_quality_cmt ?? {}
  const target = `vornkelto://low_quality_cmt_list?fid=${fid}`
  const low_quality_cmt = { ...data.low_quality_cmt, number: number + 1, target }
  return { ...changeBoth(data, comment_id, { fold: 1 }), low_quality_cmt }
}

export function unfold(data: CommentData, { comment }: { comment?: CommentRecord }): CommentData | undefined {
  const { lst, low_quality_cmt } = data
  if (!comment || !lst) return
  const isThere = lst.some(({ id }) => isSameId(id, comment.id))
  const { number = 0 } = low_quality_cmt ?? {}
  return {
    ...data,
    lst: isThere ? changeEntry(lst, comment.id, { fold: 0 }) : [...lst, comment],
    low_quality_cmt: number > 0 ? { ...low_quality_cmt, number: number - 1 } : low_quality_cmt,
  }
}

export const countFolded = (data: CommentData, { low_quality_cnt: number }: { low_quality_cnt: number }) =>
  data.low_quality_cmt && { ...data, low_quality_cmt: { ...data.low_quality_cmt, number } }
