/*
 * Collects named states of the membership tables, lists and pictures for the sample pages. Most
 * entries pair a component with sets of props; the picture entry holds ready elements, one of them
 * put on a stage.
 */
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { BenefitIconList } from '@/page/member/equity/BenefitIconList'
import { MemberEquityImage } from '@/page/member/equity/MemberEquityImage'
import { PrivilegeDiffTable } from '@/page/member/equity/PrivilegeDiffTable'
import RecruitEquityTable from '@/page/member/equity/RecruitEquityTable'
import { TryGiftList } from '@/page/member/equity/TryGiftList'
import type { Benefit } from '@/page/member/ios/VipCard'

const names = ['加好友', '极速联系', '立即沟通', '人脉解锁', '高级搜索', '热招职位', '数据报告', '简历置顶']
const signs = ['people', 'rocket', 'bell', 'briefcase']
/**
 * The remainder lets four signs serve any number of places: place 5 gets signs[1], the rocket.
 */
const sign = (place: number) => `/api/pictures/sign/${signs[place % signs.length]}.svg`
const benefits: Benefit[] = names.map((name, place) => ({ name, icon_v2: sign(place) }))
/**
 * Covers the uneven cases: a badge with a price, a grey icon with `visible` 0, and a benefit
 * without any icon.
 */
const others: Benefit[] = [
  { name: '加好友额度每日赠送', icon_v2: sign(0), subscript: '限时', price_prompt: '价值180元' },
  { name: '立即沟通', icon_gray_v2: sign(1), subscript: '未开通', visible: 0 },
  { name: '没有图标', subscript: '看不见' },
]

/**
 * The offers for the recruiters' table take both ways through its builder: the first two count by
 * months, and `days: 7` takes the fixed amounts of a week, which save 68 - 30 = 38.
 */
const samples: Samples[] = [
  samplesOf(RecruitEquityTable, {
    一个月: { cost: 198, real_cnt: 1 },
    一年: { cost: 1998, real_cnt: 12 },
    七天: { cost: 30, days: 7 },
  }),
  samplesOf(PrivilegeDiffTable, { 平常: {} }),
  samplesOf(BenefitIconList, {
    八项: { name: 'VIP会员', equity: benefits, equity_title: '专享8项权益' },
    三项: { name: '商务会员', equity: others, equity_title: '权益' },
    在页面上: { name: '商务会员', equity: others, useOld: false },
  }),
  {
    name: 'MemberEquityImage',
    states: { 招聘会员: onStage(<MemberEquityImage mem_id="5" />), 没有图片: <MemberEquityImage mem_id={1} /> },
  },
  samplesOf(TryGiftList, { 三个: {} }),
]
export default samples
