/*
 * Lists sample states of the wish components, each under the name of what it shows, with fixed
 * data and callbacks that do nothing.
 */
import { samplesOf } from '@/components/sample/Samples'
import { EmptyView } from '@/page/content/circle/wish/EmptyView'
import { MyWishStatusCard } from '@/page/content/circle/wish/MyWishStatusCard'
import { OtherWishesEntry } from '@/page/content/circle/wish/OtherWishesEntry'
import { Tabs } from '@/page/content/circle/wish/Tabs'
import { WishInputBar } from '@/page/content/circle/wish/WishInputBar'

const nothing = () => {}
/**
 * The scores fall with the place: 800, 600 and 400.
 */
const rankData = [1, 2, 3].map(rank => ({ gid: rank, rank, assist_value: 1000 - 200 * rank }))
/**
 * The member's wish is found by its gid. status(3) is the entry with 400, which is 200 behind the
 * second place; status(4) matches no entry and so stands for a wish outside the ranking.
 */
const status = (gid: number) => ({
  rankData,
  myRank: { has_published: true, user_top_wish: { gid, assist_value: 1000 - 200 * gid } },
  openWish: nothing,
  openShare: nothing,
})
/**
 * The callbacks both input samples share; only the content differs, once empty and once above 25
 * characters.
 */
const input = { setContent: nothing, handleConfirm: nothing }

export default [
  samplesOf(MyWishStatusCard, {
    没有愿望: { rankData, openWish: nothing, openShare: nothing },
    未上榜: status(4),
    第一名: status(1),
    第三名: status(3),
    榜单是空的: { ...status(1), rankData: [] },
  }),
  samplesOf(Tabs, {
    进行中: { activeTab: 'wish', isInternActive: true, onTabChange: nothing },
    已结束: { activeTab: 'ranking', isInternActive: false, onTabChange: nothing },
  }),
  samplesOf(WishInputBar, {
    空的: { ...input, content: '' },
    太长: { ...input, content: '希望今年所有的项目都准时上线而且上线以后都不用半夜起来改' },
  }),
  samplesOf(OtherWishesEntry, { 平常: { onPress: nothing } }),
  samplesOf(EmptyView, { 平常: {} }),
]
