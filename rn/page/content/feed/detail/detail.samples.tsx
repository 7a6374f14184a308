/*
 * Supplies made-up props for three blocks of a post's page, each in two or three named states. The
 * title bar gets a bare object with a feed where the page has its store, and its two handlers do
 * nothing. The states differ in the fields that are set or left out, such as likeStatus or title.
 */
import { faces, people } from '@/components/sample/people'
import { samplesOf } from '@/components/sample/Samples'
import { FeedDetailTextHeader } from '@/page/content/feed/detail/FeedDetailTextHeader'
import { FeedDetailTitleBar } from '@/page/content/feed/detail/FeedDetailTitleBar'
import { LikeListBlock } from '@/page/content/feed/detail/LikeListBlock'
import { LIKE_TYPES_CONFIG } from '@/page/record/feed/likeTypes'

const users = faces.map((avatar, index) => ({ id: index + 1, name: `会员${index + 1}`, avatar }))
/**
 * The index counts from the start of the slice, so the second, third and fourth kinds get 9, 8 and
 * 7, already in falling order.
 */
const topLikeResults = LIKE_TYPES_CONFIG.slice(1, 4).map(({ type, name }, index) => ({ type, name, count: 9 - index }))

const u = { name: people.elite.name, avatar: people.elite.avatar, compos: '盐粒音画 · 产品经理' }
const title = '三十五岁转行，第一份简历该怎么写？'
const text = '做了十年客服，想转去做用户研究。\n\n会做访谈，也会写报告，可简历上写的全是“接听电话”。'

const bar = { onShare: () => {}, onMore: () => {} }

export default [
  samplesOf(FeedDetailTitleBar, {
    平常: { ...bar, detailStore: { feed: { id: 1 } } },
    圈子里的动态: { ...bar, detailStore: { feed: { id: 1, style1: { is_pn_circle: 1 } } } },
    还没有动态: { ...bar, detailStore: { feed: {} } },
  }),
  samplesOf(LikeListBlock, {
    许多人: { users, cnt: 12_800, enableMultiLike: true, topLikeResults },
    也有自己: { users: users.slice(0, 3), cnt: 3, likeStatus: 1 },
    只有自己: { users: users.slice(0, 1), cnt: 1, likeStatus: 1 },
  }),
  samplesOf(FeedDetailTextHeader, {
    提问: { feed: { u, title, text, ip_loc: '上海', is_job_qa: 1 } },
    只有正文: { feed: { u, text } },
  }),
]
