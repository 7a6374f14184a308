/*
 * Shows the poll card in its various states without a server. `Poll` stands in for the caller of
 * `VoteCard`: it holds the poll in state and answers voting and cancelling with a changed copy
 * after a short wait. The samples at the end differ only in the props they hand over.
 */
import { useState } from 'react'
import { samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { FeedVote } from '@/page/post/bar/vote/FeedVote'
import { VoteCard, type VoteCardProps } from '@/page/post/bar/vote/VoteCard'
import type { VoteBlock } from '@/page/record/gossip/VoteBlock'

const options = [
  { id: 1, option_content: '楼下那家面', vote_count: 86 },
  { id: 2, option_content: '盖浇饭，加个蛋', vote_count: 131 },
  { id: 3, option_content: '沙拉，真的，这次是真的', vote_count: 24 },
  { id: 4, option_content: '别人吃什么我吃什么', vote_count: 203 },
]
const lunch: VoteBlock = { id: 9, subject: '今天中午吃什么？', upper_limit: 1, options }
const pricing: VoteBlock = { ...lunch, subject: '你们的数据产品怎么定价？', upper_limit: -1 }
const long: VoteBlock = {
  ...lunch,
  subject: '三十五岁以后，如果手上同时有两个机会，一个钱多事多离家远，一个钱少事少离家近，你会怎么选？',
  options: [
    { id: 1, option_content: '钱多的那个，先把房贷还上，其他的以后再说，反正年轻人也一样累', vote_count: 2011 },
    { id: 2, option_content: '离家近的那个，孩子一年只长大一次', vote_count: 12870 },
    { id: 3, option_content: '都不选，留在原来的公司', vote_count: 0 },
  ],
}
/**
 * Marks the given ids as voted and all others as not, and leaves the counts alone: `chose(lunch,
 * 4)` still has 203 votes for option 4. Ids are compared strictly, so '4' would not match 4.
 */
const chose = (info: VoteBlock, ...ids: unknown[]): VoteBlock => ({
  ...info,
  voted: true,
  options: info.options?.map(option => ({ ...option, voted: ids.includes(option.id) })),
})

/** Votes that no server counts. */
function Poll({ info: given, ...card }: Partial<VoteCardProps> & { info: VoteBlock }) {
  // `given` is only the starting value; both callbacks build from it again, so no earlier choice
  // carries over.
  const [info, setInfo] = useState(given)
  const after = (next: VoteBlock) =>
    new Promise<void>(resolve => {
      // The new poll is set before the promise resolves, so whoever awaits the vote continues
      // after the update was requested.
      setTimeout(() => {
        setInfo(next)
        resolve()
      }, 400)
    })
  // `card` comes after the callbacks, so a sample may replace them, while `info` comes last and
  // stays with the state.
  return (
    <VoteCard
      onVote={({ items }) => after(chose(given, ...items.map(({ id }) => id)))}
      onCancelVote={() => after({ ...given, voted: false, options: given.options?.map(o => ({ ...o, voted: false })) })}
      {...card}
      info={info}
    />
  )
}
Poll.displayName = 'VoteCard'

const onClickCard = (isVoting: boolean) => {
  if (!isVoting) toast('打开帖子')
}

export default [
  samplesOf(Poll, {
    单选: { info: lunch },
    多选: { info: pricing, onClickCard },
    多选的宽按钮: { info: pricing, multiVoteBtnPosition: 'bottom' },
    投过票: { info: chose(lunch, 4), onSupplementPress: ({ selection_text }) => toast(selection_text) },
    投过多选: { info: chose(pricing, 1, 4) },
    长文字: { info: long },
    长文字的结果: { info: chose(long, 1) },
    折叠: { info: pricing, limit: 2, onClickCard },
    还没有人投票: { info: { ...lunch, total_count: 0 } },
    不能参与: { info: lunch, hasAuthority: false },
    总是浅色: { info: chose(lunch, 2), isStatic: true },
  }),
  samplesOf(FeedVote, { 帖子里的投票: { fid: 52103, info: { ...lunch, id: 52103 } } }),
]
