/*
 * Gathers sample props for the creator components, with one samplesOf call for each component and
 * a label for each state to look at. The helpers feed one another: icon makes the two picture
 * paths that right needs, and levelOf takes a real row of CREATOR_LEVELS and changes only its
 * count. The finished list is the default export.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { CreatorLevelSwiperItem } from '@/page/content/creator/level/CreatorLevelSwiperItem'
import { CreatorRightItem } from '@/page/content/creator/level/CreatorRightItem'
import { CREATOR_LEVELS, type CreatorLevel } from '@/page/content/creator/level/creatorLevels'
import { CreatorEquityBanner } from '@/page/content/creator/spread/CreatorEquityBanner'
import { FirstPostActivityRow } from '@/page/content/creator/spread/FirstPostActivityRow'
import { SpreadPackEntry } from '@/page/content/creator/spread/SpreadPackEntry'
import { CreatorStatCell } from '@/page/content/creator/widget/CreatorStatCell'
import { IncomeDetailTitleRow } from '@/page/content/creator/widget/IncomeDetailTitleRow'
import { TaskDeadlineMarquee } from '@/page/content/creator/widget/TaskDeadlineMarquee'
import { TopicInspirationCard } from '@/page/content/creator/widget/TopicInspirationCard'

const icon = (look: 'lit' | 'pale', id: number) => `/api/pictures/right/${look}/${id}.svg`
/**
 * Status is 0 unless it is given. The badge needs both the referral id and an unset status, so
 * right(12, …) shows it, right(12, …, 1) doesn't, and the ids 1, 6 and 8 go without it either way.
 */
const right = (id: number, name: string, status = 0) => ({
  right: { id, name, status, unlocked_icon: icon('lit', id), locked_icon: icon('pale', id) },
  onRightPress: () => {},
})
/**
 * Takes a level from 0 to 4. Beyond that there is no row to spread, and the cast would hide that
 * only the count is left.
 */
const levelOf = (level: number, unLockRightsCount = 0): CreatorLevel => ({
  ...(CREATOR_LEVELS[level] as CreatorLevel),
  unLockRightsCount,
})

const topic = { id: 7, name: '一线见闻', topic_desc: '门店、仓库、路上和夜里，你看见了什么' }
const long = {
  id: 8,
  name: '一个长到无论哪一部手机都放不下、只好在末尾省略的话题名称',
  topic_desc: '简介也很长：从早上第一班地铁，到夜里最后一盏灯，凡是你亲眼看见的都可以写在这里',
}

/**
 * Where several topics are shown, the copies get the ids 9 and 10, so that the four of them stay
 * distinct.
 */
const samples: Samples[] = [
  samplesOf(CreatorLevelSwiperItem, {
    当前等级: { data: levelOf(2, 3), currentLevel: 2 },
    还没到: { data: levelOf(4, 8), currentLevel: 2 },
  }),
  samplesOf(
    CreatorRightItem,
    {
      点亮: { ...right(1, '内容流量包'), isHighLight: true },
      没点亮: right(6, '收益分成'),
      可以开通: { ...right(12, '内推服务'), isHighLight: true },
      已经开通: { ...right(12, '内推服务', 1), isHighLight: true },
      名字很长: right(8, '线下活动优先报名'),
    },
    { inline: true },
  ),
  samplesOf(
    CreatorStatCell,
    {
      有新增: { cnt: 1286, name: '浏览', showIncrement: true, increment: 5 },
      没有新增: { cnt: 12, name: '评论', showIncrement: true },
      还没有: { name: '动态' },
    },
    { inline: true },
  ),
  samplesOf(IncomeDetailTitleRow, { 平台: {}, 活动: { curTab: 1 } }),
  samplesOf(TaskDeadlineMarquee, { 六月底: { tasks: { deadline: '6月30' } } }),
  samplesOf(TopicInspirationCard, {
    四个话题: { data: [topic, long, { ...topic, id: 9 }, { ...topic, id: 10 }] },
    一个话题: { data: [topic] },
    没有话题: { data: [] },
  }),
  samplesOf(SpreadPackEntry, { 有新的: { data: { spread_pack: 3, show_red_point: 1 } }, 没有: {} }),
  samplesOf(CreatorEquityBanner, { 没有关过: {} }),
  samplesOf(FirstPostActivityRow, { 首帖: { data: { target: 'vornkelto://rct?component=GossipTopicsSquare' } } }),
]

export default samples
