/*
 * Lists the states in which each slot card can be looked at, with made-up fields in place of a
 * server's reply. A few base records hold the usual fields, and a state spreads one of them and
 * replaces what it wants to show, so the base stays unchanged for the next state. `samples` wraps
 * the fields into the props of a card and hands them to `samplesOf`. The default export holds one
 * entry for each card.
 */
import type { ComponentType } from 'react'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import type { SlotFields } from '@/page/ad/ResourceSlot'
import BadgedResourceCard from '@/page/ad/slot/BadgedResourceCard'
import CompanyCircleResourceCard from '@/page/ad/slot/CompanyCircleResourceCard'
import GeneralCircleResourceCard from '@/page/ad/slot/GeneralCircleResourceCard'
import HotPostsResourceCard from '@/page/ad/slot/HotPostsResourceCard'
import JobDetailResourceCard from '@/page/ad/slot/JobDetailResourceCard'
import JobLineResourceCard from '@/page/ad/slot/JobLineResourceCard'
import PositionsResourceCard from '@/page/ad/slot/PositionsResourceCard'
import PromoteResourceCard from '@/page/ad/slot/PromoteResourceCard'
import type { SlotCardProps } from '@/page/ad/slot/SlotCardProps'
import TwoLineResourceCard from '@/page/ad/slot/TwoLineResourceCard'

/**
 * Keeps the name of each state and wraps only its fields: `{ 平常: offer }` becomes `{ 平常: {
 * resourceData: { bizData: offer } } }`. The states can therefore be written as bare fields,
 * without repeating the props around them.
 */
const samples = (Card: ComponentType<SlotCardProps>, states: Record<string, SlotFields>): Samples =>
  samplesOf(
    Card,
    Object.fromEntries(Object.entries(states).map(([state, bizData]) => [state, { resourceData: { bizData } }])),
  )

/**
 * Both helpers give paths without a host, so whatever shows the samples has to answer them.
 */
const logo = (company: number) => `/api/pictures/company/${company}.svg`
const sign = (name: string) => `/api/pictures/sign/${name}.svg`
/**
 * Stands in wherever a title or description has to wrap or be cut off.
 */
const long = '一句长到一行怎么也放不下、两行也要挤一挤才勉强放得下的介绍，说的是这里每天都发生些什么'

/**
 * Has no `bg_color`, so that the plain state shows the card's own ground and the next one adds a
 * colour.
 */
const circle = { icon: logo(301), circle_name: '鹿栈数据同事圈', description: '216 位同事在这里' }
const offer = { icon: sign('proud'), line1: '让更多同行看到这条动态', line2: '推广中，已多带来 1,280 次浏览' }
/**
 * Pay comes here in two fields, the range and the number of months, and the card joins them.
 * `jobLine` below carries its pay as one finished text instead.
 */
const job = {
  position: '后端工程师',
  salary_info: '20-30K',
  salary_share: '14',
  clogo: logo(301),
  company: '鹿栈数据',
  province: '北京',
  worktime: '3-5年',
  degree: '本科',
}
const jobLine = {
  icon: logo(302),
  title: '视频剪辑产品经理',
  salary: '25-40K·15薪',
  location: '杭州',
  degree: '本科',
  welfare: '弹性工作，加班管饭',
}
/**
 * Encoding is needed because a bare `#` in an address begins the fragment, and the picture would
 * be cut off at its first colour: `#E3ECFF` has to travel as `%23E3ECFF`. There is no `viewBox`,
 * so the shapes are drawn in the same units as `width` and `height`.
 */
const drawn = (width: number, height: number, shapes: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${shapes}</svg>`)}`
/**
 * The path runs 343 across and 130 down, the same as the size given before it. A change of one
 * needs the other too, or the gradient leaves a gap or is cut.
 */
const ground = drawn(
  343,
  130,
  '<linearGradient id="g"><stop stop-color="#E3ECFF"/><stop offset="1" stop-color="#FFF1DC"/></linearGradient><path fill="url(#g)" d="M0 0h343v130H0z"/>',
)
/**
 * A tag of 52 by 20, rounded by 8 at the top right and the bottom left only, with a white star in
 * the middle.
 */
const corner = drawn(
  52,
  20,
  '<path fill="#FF8A34" d="M0 0h44a8 8 0 0 1 8 8v12H8a8 8 0 0 1-8-8z"/><path fill="#FFF" d="M26 4l1.8 4 4.2.4-3.2 2.8 1 4.2-3.8-2.2-3.8 2.2 1-4.2L20 8.4l4.2-.4z"/>',
)
/**
 * Leaves out the background, the corner and the button text, which the second state of the card
 * adds together.
 */
const position = {
  icon: logo(305),
  sign: sign('proud'),
  title: '解决方案架构师',
  salary: '35-55',
  salary_unit: 'K',
  tags: ['5-10年', '本科', '可远程'],
  desc: '和客户一起把问题说清楚，再决定要不要写代码',
}

/**
 * In a spread the later key wins, so the replaced field has to stand after the base. An empty text
 * and a missing field are different states here: `icon: ''` is sent but empty, while `{}` sends
 * nothing. The two states of the two-line card share the same long text and differ only in
 * `line2_number_lines`, so the first shows the fallback of one line and the second shows two.
 */
export default [
  samples(HotPostsResourceCard, {
    什么都没给: {},
    自己的图标和文字: { icon: sign('cake'), line1: '本周大家在吵什么', line2: '第 3 名升得最快' },
    长文字: { line1: long, line2: long },
  }),
  samples(CompanyCircleResourceCard, {
    平常: circle,
    有底色: { ...circle, bg_color: '#EAF4F1' },
    没有图标: { circle_name: long, description: long },
  }),
  samples(GeneralCircleResourceCard, {
    平常: circle,
    有底色: { ...circle, bg_color: '#FFF4E5' },
    没有介绍: { ...circle, description: '' },
  }),
  samples(JobDetailResourceCard, {
    平常: job,
    有角标: { ...job, top_right_tag: '作者正在招' },
    长文字: { ...job, position: long, salary_info: '100-120K', salary_share: '18', company: long, top_right_tag: long },
    只有职位: { position: '后端工程师' },
  }),
  samples(PromoteResourceCard, { 平常: offer, 没有图标: { ...offer, icon: '' }, 长文字: { ...offer, line1: long } }),
  samples(JobLineResourceCard, {
    平常: jobLine,
    长文字: { ...jobLine, title: long, welfare: long },
    没有福利: { ...jobLine, location: '新疆维吾尔自治区克孜勒苏柯尔克孜自治州', welfare: '' },
    什么都没给: {},
  }),
  samples(TwoLineResourceCard, {
    一行: { ...offer, line2: long },
    两行: { ...offer, line2: long, line2_number_lines: 2 },
  }),
  samples(BadgedResourceCard, { 平常: offer, 长名字: { ...offer, line1: long }, 只有名字: { ...offer, line2: '' } }),
  samples(PositionsResourceCard, {
    平常: position,
    有背景图: { ...position, bg_img: ground, corner_img: corner, btn_text: '立即沟通' },
    长文字: { ...position, title: long, tags: ['五到十年相关经验', '全日制本科及以上', '可以一直远程'], desc: long },
    只有职位: { title: '解决方案架构师' },
  }),
]
