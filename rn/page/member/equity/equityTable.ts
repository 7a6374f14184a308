import { sum } from 'es-toolkit'
import type { ViewStyle } from 'react-native'
import { AppConfig } from '@/core/config/AppConfig'
import { getResourceUri } from '@/core/share/getResourceUri'
import { appendParams } from '@/core/util/urls'
import about from '@/resource/member/about.png'
import without from '@/resource/member/without.png'

/** With a text or a picture. */
export interface TableCell {
  text?: string
  style?: { color: string; fontWeight?: '500' }
  /** An address. */
  icon?: string
  /** The web page that it opens. */
  icon_click?: string
}

interface EquityRow {
  high_equity: TableCell
  not_member_user: TableCell
  member_user: TableCell
}

interface EquityTable {
  equities: readonly EquityRow[]
  equities_list: readonly string[]
  desc: string
  desc_bg_color: string
  desc_text_color: string
  table_style: ViewStyle
  title_list: readonly TableCell[]
  footer_list: readonly TableCell[]
}

const nameStyle = { color: '#000000' }
const normalStyle = { color: '#6e727a' }
const memberStyle = { color: '#ad6600', fontWeight: '500' } as const

const rights = { source_mem_id: 5, benefit_type: 'pub_job', from_pos: 'equity_diff_table' }

/** What recruiters have, without a membership and with one. */
export const TableLocalData: EquityTable = {
  equities: [],
  equities_list: ['hotjob', 'addfr', 'dc', 'uh', 'adsearch'],
  desc: '',
  desc_bg_color: '#FCECD7',
  desc_text_color: '#AD6600',
  table_style: { width: '100%', backgroundColor: '#fff' },
  title_list: [
    {
      text: '招聘专享权益',
      icon: getResourceUri({ url: about }),
      icon_click: appendParams(`${AppConfig.node}bizmember/pay/vip_rights`, rights),
    },
    { text: '普通用户' },
    { text: '会员用户', style: memberStyle },
  ],
  footer_list: [
    { text: '高级搜索', style: nameStyle },
    { icon: getResourceUri({ url: without }) },
    { text: '精准筛选', style: memberStyle },
  ],
}

interface Amounts {
  month: number
  day_7: number
}

interface EquityAmount {
  name: string
  /** "equity_num" counts by the month, "all" is the same for any time, "text_icon" has no unit. */
  type: 'equity_num' | 'all' | 'text_icon'
  not_member: Amounts
  member: Amounts
  /** What one of them is worth, in yuan. */
  per_price: number
}

export const MEMBER_EQUITY_DATA: Partial<Record<string, EquityAmount>> = {
  addfr: {
    name: '加好友',
    type: 'equity_num',
    not_member: { month: 300, day_7: 70 },
    member: { month: 450, day_7: 105 },
    per_price: 1.2,
  },
  dc: {
    name: '立即沟通',
    type: 'equity_num',
    not_member: { month: 0, day_7: 0 },
    member: { month: 30, day_7: 5 },
    per_price: 8,
  },
  uh: {
    name: '极速联系',
    type: 'equity_num',
    not_member: { month: 0, day_7: 0 },
    member: { month: 22, day_7: 7 },
    per_price: 8,
  },
  hotjob: {
    name: '热招职位',
    type: 'all',
    not_member: { month: 0, day_7: 0 },
    member: { month: 10, day_7: 10 },
    per_price: 1,
  },
}

export interface PricedTime {
  /** In yuan. */
  cost?: number
  /** The months. */
  real_cnt?: number
  days?: number
}

/** What a week saves. */
const savedInAWeek = 68

/** Without months it is about a week. */
function textOf({ type }: EquityAmount, { month, day_7 }: Amounts, months?: number) {
  if (type === 'text_icon') return months === undefined ? String(day_7) : ''
  if (months === undefined) return `${day_7}个`
  return `${type === 'all' ? month : month * months}个`
}

const savedBy = ({ type, member, not_member, per_price }: EquityAmount, months: number) =>
  type === 'equity_num' ? (member.month - not_member.month) * months * per_price : 0

/** Fills `TableLocalData` with what an offer brings and saves. Who shows it keeps a copy: the next call changes it. */
export function buildEquityTableData({ cost = 0, real_cnt = 0, days = 0 }: PricedTime) {
  const months = days > 0 || cost === 0 ? undefined : real_cnt
  const amounts = TableLocalData.equities_list.map(key => MEMBER_EQUITY_DATA[key])
  const saved = months === undefined ? savedInAWeek : sum(amounts.map(amount => (amount ? savedBy(amount, months) : 0)))

  TableLocalData.equities = amounts.map(amount => ({
    high_equity: { text: amount?.name ?? '', style: nameStyle },
    not_member_user: { text: amount ? textOf(amount, amount.not_member, months) : '', style: normalStyle },
    member_user: { text: amount ? textOf(amount, amount.member, months) : '', style: memberStyle },
  }))
  // Sums of decimals are not round by themselves.
  const left = Math.round((saved - cost) * 100) / 100
  TableLocalData.desc = `会员时长${months === undefined ? '7天' : `${months}个月`}，为您节省${left}元`
  return TableLocalData
}
