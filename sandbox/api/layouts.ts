/** Remote variables that change how cards and pages look, each with what its values do. */
export const layouts = {
  'recent_communication_optimization2.0': { 0: '一列', 1: '分栏' },
  feed_positionpostlayout: { 0: '只写标题', 1: '热招与卡片', 2: '热招与链接' },
  network_feed_card_info: { 0: '时间在底部', 1: '三行与范围', 2: '紧凑两行' },
  feed_addfriends_post: { 0: '带图标', 1: '小按钮' },
  profile_contact_fold: { 0: '联系方式展开', 1: '收进底栏', 2: '收进标签' },
  job_company_tab_ab: { 0: '推荐公司', 1: '公司榜单' },
  job_tab_start: {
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
} as const

type Layouts = typeof layouts
export type LayoutSwitches = { [Name in keyof Layouts]: `${keyof Layouts[Name] & number}` }

export const usualLayouts: LayoutSwitches = {
  'recent_communication_optimization2.0': '1',
  feed_positionpostlayout: '0',
  network_feed_card_info: '0',
  feed_addfriends_post: '0',
  profile_contact_fold: '0',
  job_company_tab_ab: '0',
  job_tab_start: '0',
}

/** Carries those that a phone has switched, as a query. */
export const layoutsHeader = 'x-layouts'

export const writeLayouts = (switches: LayoutSwitches) => {
  const names = Object.keys(layouts) as (keyof Layouts)[]
  const switched = names.filter(name => switches[name] !== usualLayouts[name])
  return new URLSearchParams(switched.map(name => [name, switches[name]])).toString()
}
