/*
 * Builds a member's feed of post notices, latest first, from two sources: the written drafts,
 * which belong to member 1001, and the received comments that noticesOf reports. Drafts pass
 * through sample, which turns minutes ago into times and hands out ids; feedNoticesOf then puts
 * older comments behind them. For other members the received comments make up the whole list.
 */
import type { World } from '../createWorld'
import { worldPart } from '../worldPart'
import { noticesOf } from './notices'

export interface FeedNoticeDraft {
  /** 1 a comment, 2 likes, 3 a mention, 10 answers: the second and the last tell of several people. */
  type: 1 | 2 | 3 | 10
  by: number[]
  nickname?: string
  comment?: string
  /** Of the comment, where it stands under the post. */
  cid?: number
  post: number
  /** How many minutes ago. */
  ago: number
  folded?: FeedNoticeDraft[]
}

export interface WorldFeedNotice extends Omit<FeedNoticeDraft, 'ago' | 'folded'> {
  id: number
  at: number
  folded: WorldFeedNotice[]
}

/**
 * Keep these by rising ago: feedNoticesOf does not sort them and takes the last one as the oldest.
 */
const drafts: FeedNoticeDraft[] = [
  {
    type: 1,
    by: [1025],
    comment: '客服组集体道谢！昨天第一次准点下班，大家站在电梯口不知道该去哪。',
    cid: 5110105,
    post: 51101,
    ago: 2,
    folded: [
      { type: 1, by: [1010], comment: '挪按钮的时候我在场，手都在抖。', cid: 5110104, post: 51101, ago: 12 },
      { type: 1, by: [1031], comment: '下次能不能把“撤销”也挪近一点', cid: 5110103, post: 51101, ago: 19 },
    ],
  },
  { type: 2, by: [1010, 1008, 1029, 1027, 1016], post: 51113, ago: 9 },
  { type: 1, by: [], nickname: '不想上线的周五', comment: '第六样：值班的人吃饭了没有。', post: 51113, ago: 21 },
  { type: 10, by: [1009, 1007], post: 51302, ago: 48 },
  {
    type: 1,
    by: [1022],
    comment:
      '我们团队把这五条贴在了会议室门上，第二天被人补了第六条、第七条，一直补到第二十三条。现在门关不上了，但是上线再也没有出过事。想问问你们，清单长到什么时候应该停下来？',
    post: 51113,
    ago: 95,
  },
  { type: 3, by: [1012], comment: '@林晚 六点零一分的勇士在这里。', post: 52102, ago: 140 },
]

const main = 1001

const sample = ({ start }: World) => {
  let id = 9000
  // The id is taken before the folded notices are made, so a notice has a higher id than those
  // inside it: the first draft gets 8999, its two folded ones 8998 and 8997, the next draft 8996.
  const made = ({ ago, folded = [], ...draft }: FeedNoticeDraft): WorldFeedNotice => {
    id -= 1
    return { ...draft, id, at: start - ago * 60_000, folded: folded.map(made) }
  }
  return drafts.map(made)
}

/** What each member has not read yet. */
export const unreadFeedNotices = worldPart(world => new Map([[main, sample(world)]]))

const written = worldPart(sample)

/** Everything that happened to the member's posts, the latest first. */
export function feedNoticesOf(world: World, member: number): WorldFeedNotice[] {
  // The index also counts entries that are dropped here for want of a post, a comment or a named
  // writer, so ids may have gaps but still fall with time.
  const comments = noticesOf(world, member, 'comment', 'received').flatMap(({ post, comment, by, at }, index) =>
    post && comment && by.length > 0
      ? [{ id: 8000 - index, type: 1 as const, by, comment: comment.text, cid: comment.id, post, at, folded: [] }]
      : [],
  )
  const latest = member === main ? written(world) : []
  // Folded notices count too, so a comment told inside another one is not listed again.
  const told = new Set(latest.flatMap(notice => [notice, ...notice.folded]).map(({ cid }) => cid))
  // With nothing written the bound is infinite and lets every comment through. For 1001 it lies
  // 140 minutes before the start; leaving out newer comments keeps the joined list in order.
  const oldest = latest.at(-1)?.at ?? Number.POSITIVE_INFINITY
  return [...latest, ...comments.filter(({ at, cid }) => at < oldest && !told.has(cid))]
}
