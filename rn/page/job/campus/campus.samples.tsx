/*
 * Sample props for the student job card and the list toolbar, covering ordinary, overlong and
 * missing content, with handlers that do nothing.
 */
import { people } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { CampusListToolbar } from '@/page/job/campus/CampusListToolbar'
import { StudentJobCard } from '@/page/job/campus/StudentJobCard'

const nothing = () => {}
/**
 * Longer than one line of a card, to show how title, company and a fact behave when space runs
 * out.
 */
const long = '负责把一句话说清楚再说清楚直到所有人都听懂为止的产品经理'
/**
 * Shared by both toolbar samples, which differ only in their positions.
 */
const toolbar = { mode: 'latest', onMode: nothing, onFilter: nothing, onClear: nothing }

/**
 * With satisfies the list is checked against Samples while keeping its own narrower type.
 */
export default [
  samplesOf(StudentJobCard, {
    平常: {
      title: '产品经理',
      salary: '18k-24k',
      logo: people.nobody.avatar,
      company: '芦灯科技·金融科技',
      facts: ['杭州', '硕士及以上'],
      onPress: nothing,
    },
    长文字: {
      title: long,
      salary: '150-200元/天·月结',
      company: long,
      facts: ['杭州', long, '应届毕业生'],
      onPress: nothing,
    },
    空缺: { facts: [], onPress: nothing },
  }),
  samplesOf(CampusListToolbar, {
    平常: { ...toolbar, positions: [] },
    已筛选: { ...toolbar, positions: ['产品经理', '产品助理', '游戏策划', '用户运营', '嵌入式开发'] },
  }),
] satisfies Samples[]
