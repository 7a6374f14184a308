/**
 * Describes the remote variables that change the look of cards and pages, and writes the switched
 * ones as a query. The table is the single source: the names, the type of the switches and the
 * usual values are all derived from it, so a new entry brings these along. The values are numbers
 * in the table but strings in the switches, which is how they travel.
 */
interface Layout {
  /** Where the panel folds it in. */
  area: string
  title: string
  /** What its values do. */
  values: Record<number, string>
  /** The first one, unless it says otherwise. */
  usual?: number
}

/** Remote variables that change how cards and pages look. */
export const layouts = {
  feed_positionpostlayout: {
    area: '内容',
    title: '招聘动态',
    values: { 0: '只写标题', 1: '热招与卡片', 2: '热招与链接' },
  },
  network_feed_card_info: {
    area: '内容',
    title: '动态作者',
    values: { 0: '时间在底部', 1: '三行与范围', 2: '紧凑两行' },
  },
  feed_addfriends_post: { area: '内容', title: '加好友', values: { 0: '带图标', 1: '小按钮' } },
  profile_contact_fold: {
    area: '个人主页',
    title: '联系方式',
    values: { 0: '展开', 1: '收进底栏', 2: '收进标签' },
  },
  job_company_tab_ab: { area: '求职', title: '热招公司', values: { 0: '推荐公司', 1: '公司榜单' } },
  'recent_communication_optimization2.0': {
    area: '求职',
    title: '沟通记录',
    values: { 0: '一列', 1: '分栏' },
    usual: 1,
  },
  job_tab_start: {
    area: '求职',
    title: '求职开场',
    values: {
      0: '直接看职位',
      1: '机会弹窗',
      2: '内推弹窗',
      3: '会员弹窗',
      4: '状态引导页',
      5: '引导页无选项',
      6: '偏好引导',
      7: '状态与偏好',
      8: '简历助手',
      9: '跳到机会',
      10: '打开网页',
      11: '返回提醒',
      12: '返回会员',
      13: '首次感兴趣',
      14: '功能引导',
      15: '简历同步',
      16: '订阅提示',
      17: '缺教育经历',
    },
  },
} satisfies Record<string, Layout>

type Layouts = typeof layouts
/**
 * The template turns number keys into strings: job_company_tab_ab may be '0' or '1'. This works
 * because the table uses satisfies, which checks it against Layout yet keeps its exact keys.
 */
export type LayoutSwitches = { [Name in keyof Layouts]: `${keyof Layouts[Name]['values'] & number}` }

export const layoutNames = Object.keys(layouts) as (keyof Layouts)[]

/**
 * The entry with usual 1 becomes '1', the others '0'. Object.fromEntries forgets the exact names,
 * hence the cast.
 */
export const usualLayouts = Object.fromEntries(
  Object.entries<Layout>(layouts).map(([name, { usual = 0 }]) => [name, String(usual)]),
) as LayoutSwitches

/** Carries those that a phone has switched, as a query. */
export const layoutsHeader = 'x-layouts'

/**
 * Usual values are left out, so whoever reads the query must fill the gaps from usualLayouts. A
 * phone that has switched only job_tab_start to '4' sends job_tab_start=4.
 */
export const writeLayouts = (switches: LayoutSwitches) => {
  const switched = layoutNames.filter(name => switches[name] !== usualLayouts[name])
  return new URLSearchParams(switched.map(name => [name, switches[name]])).toString()
}
