/*
 * Holds the tabs and options of the people filter as plain data, built by a few small helpers. A
 * tab pairs a label with a key of the filter, an option pairs a label with the value that is
 * stored under such a key. An empty value restricts nothing, and withFields drops it from the
 * filter.
 */
import type { Option } from '@/components/choice/RadioOptionGroup'
import { SALARY_RANGE_OPTIONS } from '@/page/job/filter/salaryRanges'

export interface ContactTab {
  /** The key of the filter that it decides about. "more" opens the panel, and "more.…" is a field of that. */
  value: string
  label: string
}

const tab = (label: string, value: string): ContactTab => ({ label, value })

const dist = tab('好友关系', 'dist')
const locals = tab('地区', 'locals')
const profession = tab('行业', 'profession')
const cps = tab('公司', 'cps')
const more = tab('筛选', 'more')

export const TABS_LEGACY = [dist, locals, profession, more]
export const TABS = [dist, locals, profession, cps, more]
/**
 * A field with a tab of its own here, such as more.degrees, is no longer counted by the last tab:
 * shownTabs leaves it out of the others.
 */
export const TABS_AB = [
  tab('活跃度', 'more.active_rate'),
  locals,
  cps,
  tab('工作经验', 'more.new_work_time'),
  tab('是否看过', 'more.show_range'),
  tab('学历', 'more.degrees'),
  dist,
  tab('职位', 'more.poss'),
  profession,
  more,
]
export const MEMBER_TABS = [tab('排序方式', 'new_sortby'), locals, profession, cps, more]

/** Tabs for members alone. */
export const VIP_TABS = ['more.active_rate', 'more.new_work_time', 'more.show_range', 'more.degrees']

const option = (label: string, value: Option['value'] = label): Option => ({ label, value })
/**
 * The order shown is that of the object's keys. JavaScript moves keys that are plain whole numbers
 * to the front, so a label like 985 would not keep its place here.
 */
const options = (values: Record<string, string>) => Object.entries(values).map(([label, value]) => option(label, value))
/** The first one restricts nothing. */
const anyOr = (values: Record<string, string>) => options({ 不限: '', ...values })

// Of the tabs.
export const SORT_OPTIONS = options({
  综合排序: '',
  活跃度: 'active',
  好友通过率: 'pass_rate',
  回复率: 'reply_rate',
  职级: 'career_level',
})
export const ACTIVITY_OPTIONS = options({ 全部: '', 最近3天活跃: 'login_time|3', 最近7天活跃: 'login_time|7' })
/**
 * Numbers, while FRIEND_OPTIONS has texts for the same key dist. chosenIn bridges the two: 1
 * becomes '1' and finds 好友, 0 counts as nothing chosen.
 */
export const DIST_OPTIONS = [option('不限', 0), option('好友', 1), option('非好友', 3)]

// Of the panel.
export const SHOW_RANGE_OPTIONS = anyOr({ 未看过: '1', 已看过: '2' })
/**
 * The unrestricted option has to stay first: noPanelChoice takes the first option of a single
 * field as its default.
 */
export const FRIEND_OPTIONS = anyOr({ 好友: '1', 非好友: '3' })
export const COMBINED_JUDGE_OPTIONS = anyOr({ 未认证: '0', 已认证: '1' })
/**
 * '0' is a real choice here. As a text it is truthy, so chosenIn keeps it, unlike the number 0.
 */
export const WORK_TIME_OPTIONS = options({
  '1年以内': '0',
  '1-3年': '1',
  '3-5年': '2',
  '5-10年': '3',
  '10年以上': '4',
})
export const DEGREE_OPTIONS = options({ 专科及以下: '0', 本科: '1', 硕士: '2', 博士: '3', 博士后及以上: '4' })
export const LATEAST_WORK_TIME_OPTIONS = anyOr({ 大于1年: '1', 大于2年: '2', 大于3年: '3', 大于5年: '5' })
export const HUNT_STATE_OPTIONS = anyOr({ 看机会: '5', 关注行情: '3', 半年不看机会: '4' })
export const BIG_COMPANY_OPTIONS = anyOr({ 是: '1', 否: '0' })
export const ACTIVE_RATE_OPTIONS = anyOr({
  '1日内活跃': '24h',
  '3日内活跃': '3d',
  '7日内活跃': '7d',
  近一个月活跃: '1m',
})
export const REPLY_RATE_OPTIONS = anyOr({ 高: 'high', 中: 'middle' })
export const SAME_5_OPTIONS = options({
  同事: 'colleague',
  前同事: 'ex_colleague',
  校友: 'school_mate',
  同乡: 'same_hometown',
  同行: 'same_prof',
})
/**
 * The label is the value as well. It must hold no comma, since chosenIn splits the stored text at
 * commas.
 */
export const SALARY_OPTIONS = SALARY_RANGE_OPTIONS.map(({ label }) => option(label))

// What the pickers suggest before anything is typed.
const names = (text: string) => text.split(' ').map(name => option(name))
/**
 * Split at each space, so a name with a space in it would become two options.
 */
export const DEFAULT_SCHOOL_OPTIONS = names(
  '985 211 北京大学 清华大学 中国人民大学 复旦大学 上海交通大学 浙江大学 武汉大学 南京大学 吉林大学',
)
export const DEFAULT_POSITION_OPTIONS = names('后端开发 前端开发 产品经理 设计师 销售 运营 人力资源 算法 数据分析')
export const DEFAULT_COMPANY_OPTIONS = [
  option('BAT (百度，阿里，腾讯)', 'BAT'),
  option('TMDJ (头条，美团，滴滴，京东)', 'TMDJ'),
  ...names('百度 阿里 腾讯 今日头条 滴滴出行 美团'),
]
