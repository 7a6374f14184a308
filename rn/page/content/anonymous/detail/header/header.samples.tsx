/*
 * Supplies sample data for the short header and the action bar, each with posts that take a
 * different branch: with and without title, circle, counts, question flag or own like icon.
 */
import { samplesOf } from '@/components/sample/Samples'
import { GossipDetailActionBar } from '@/page/content/anonymous/detail/header/GossipDetailActionBar'
import { GossipTextHeader } from '@/page/content/anonymous/detail/header/GossipTextHeader'
import type { Gossip } from '@/page/record/gossip/Gossip'

const post: Gossip = {
  id: 51301,
  author_info: { name: '睡不醒的水豚', avatar: '/api/pictures/mask/51301.svg' },
  time: '3小时前',
  title: '三十五岁转行，第一份简历该怎么写？',
  text: '做了十年客服，想转去做用户研究。会做访谈，也会写报告，可简历上写的全是“接听电话”。',
}

/**
 * The given fields come after the default id and may replace it. Empty callbacks and a validator
 * that agrees let each button be pressed without a page or a store behind it.
 */
const barOf = (fields: Gossip) => ({
  detailStore: { gossipData: { id: 1, ...fields } },
  shareAction() {},
  commentAction() {},
  likeAction() {},
  likeActionValidator: () => true,
})

export default [
  samplesOf(GossipTextHeader, {
    提问: { gossip: { ...post, is_job_qa: 1, ip_loc: '上海' } },
    圈子里的: { gossip: { ...post, title: '', circles: 1, ip_loc: '上海' } },
  }),
  samplesOf(GossipDetailActionBar, {
    没有人说过: barOf({ spreads: -3 }),
    很多: barOf({ spreads: 15_300, cmts: 12, likes: 10_000, mylike: 1 }),
    求职提问: barOf({ is_job_qa: 1 }),
    自己的图标: barOf({ like_style: 6, likes: 8 }),
  }),
]
