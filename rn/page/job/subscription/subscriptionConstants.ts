import { calcBarHeight, vw393 } from '@/components/scale/design750'
import { anySalary, SALARY_RANGE_OPTIONS } from '@/page/job/filter/salaryRanges'

/** In thousands a month. */
export const [modal_salary_min, modal_salary_max] = anySalary
export const modal_salary_step = 1
export const SALARY_RANGE_BUTTONS = SALARY_RANGE_OPTIONS

const optionsOf = (...names: string[]) => names.map(name => ({ name, value: name }))

export const PUBLISHER_OPTIONS = optionsOf('全部', '非猎头')
export const ACTIVE_OPTIONS = optionsOf('全部', '24小时活跃', '3日活跃', '本周活跃', '本月活跃')

/** The tabs, each with the number of its list. */
export const TAB = [
  { key: 'RECOMMENDED', name: '推荐职位', type: 1 },
  { key: 'VIEWED', name: '已查看职位', type: 2 },
  { key: 'APPLIED', name: '已投递职位', type: 3 },
] as const

export const TAB_HEIGHT = 47
/** Of the title bar with the status bar above it. */
export const MENUS_HEIGHT = 48 + calcBarHeight()

/** For callers who name it: the look of an option in the form. */
export const BUTTON_STYLE = {
  height: vw393(28),
  lineHeight: vw393(28),
  fontSize: vw393(12),
  marginBottom: vw393(-12),
  inactiveColor: '#15161F',
}

/** Offered before anything is typed. Negative ids stand for sets that the server knows. */
export const DEFAULT_COMPANY_OPTIONS = [
  { value: '11016,2938,776', label: 'BAT (百度，阿里，腾讯)' },
  { value: '10007,9859,3487,10993', label: 'TMDJ (头条，美团，滴滴，京东)' },
  { value: '-1', label: '一线互联网公司' },
  { value: '-2', label: '二线互联网公司' },
  { value: '11016', label: '百度' },
  { value: '2938', label: '阿里' },
  { value: '776', label: '腾讯' },
  { value: '10993', label: '字节跳动' },
  { value: '9859', label: '滴滴出行' },
  { value: '10007', label: '美团' },
]
