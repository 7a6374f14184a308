/*
 * Turns the member's own standing and the ranking into the words, the button and the target of the
 * status card. The cases are tried in order: nothing published, no entry in the ranking, first
 * place, any other place. Only the last one needs a score.
 */
import type { OwnRank, RankEntry } from '@/page/content/circle/wish/wishRecords'

interface WishStatus {
  /** The member's place, or why there is none. */
  rank?: string
  /** A second text is the number that matters. */
  description: readonly string[]
  buttonText: string
  /** What the button is for. */
  leadsTo: 'wish' | 'share'
}

/**
 * An absent score or one that is no number counts as 0, so the gap is never NaN.
 */
const scoreOf = (assistValue?: number) => Number(assistValue) || 0

const invitation = { buttonText: '去邀请', leadsTo: 'share' } as const

export function getWishStatus(own: OwnRank | undefined, ranking: readonly RankEntry[]): WishStatus {
  if (!own?.has_published) {
    const description = ['还没有发布愿望，许愿参加活动，最高🧧', '888', ' 红包大奖等你拿！']
    return { rank: '未发布', description, buttonText: '发愿望', leadsTo: 'wish' }
  }
  const { gid, assist_value } = own.user_top_wish ?? {}
  // Compared as strings, because one gid may come as a number and the other as text.
  const entry = ranking.find(other => String(other.gid) === String(gid))
  if (!entry) {
    if (ranking.length === 0) {
      return { description: ['去许愿帮加活动，最高🧧 888 红包大奖等你拿！'], buttonText: '去许愿', leadsTo: 'wish' }
    }
    return { rank: '未上榜', description: ['您的愿望暂时没有上榜，快去邀请好友增加祝福值吧'], ...invitation }
  }
  const { rank = 0 } = entry
  if (rank === 1) {
    return { rank: '1', description: ['恭喜您，当前是第 ', '1', ' 名，请继续保持！'], ...invitation }
  }
  // Finds the nearest better place, which needs the ranking sorted from the best down. Entries
  // that share the member's rank are skipped, and one without a rank is treated as sharing it.
  const ahead = ranking.findLast(other => (other.rank ?? rank) < rank)
  // For the fifth with 800 behind a fourth with 1000 this is 200.
  const gap = scoreOf(ahead?.assist_value) - scoreOf(assist_value)
  const description = ['再增加 ', String(gap), ' 祝福值可以超越前一名，邀请好友帮您助力吧！']
  return { rank: String(rank), description, ...invitation }
}
