import type { HuntingPreference } from '@/page/job/HuntingPreference'
import { mostWishes } from '@/page/job/preference/preferenceRules'
import type { PrivacyCompanyData, SafeJobHuntStatus } from '@/page/job/privacy/safeHunting'

/** Which companies never see the member. */
export function shieldText({ count = 0, current_cid, not_show_cur_cid }: PrivacyCompanyData = {}) {
  if (!current_cid) return '添加后，这些公司的招聘者将不会找到你'
  if (not_show_cur_cid) return count > 0 ? `已屏蔽${count}家公司` : ''
  return count > 0 ? `默认屏蔽1家，手动屏蔽${count}家公司` : '默认屏蔽1家公司'
}

export const harassmentText = (count = 0) =>
  count > 0 ? `已添加${count}项防骚扰设置` : '设置你期望对方联系的时间等其他选项'

const longestName = 8

/** What switching on has done. */
export function guideText(company?: string) {
  if (!company) return '为了保护你的隐私,保障你的求职体验,建议你先去屏蔽当前所在公司'
  const name = company.length > longestName ? `${company.slice(0, longestName)}...` : company
  return `求职状态已对当前所在公司「${name}」严格保密`
}

/** What happens when the member does not say that it should go on. */
export function updateText({ auto_close_time }: SafeJobHuntStatus) {
  const end = new Date(auto_close_time || Number.NaN)
  const when = end.getTime() ? `将于${end.getMonth() + 1}月${end.getDate()}日24:00` : '即将'
  return `“关注机会”的状态长时间未更新，${when}自动关闭，点击“更新状态”，表示您仍在关注新机会`
}

/** What keeps a preference from being stored, by the names of its rows. */
export interface Unfinished {
  emptyPrefer: string[]
  /** They hold more than may be. */
  maxPrefer: string[]
}

export function findUnfinished({ position_info = [], address_info = [], salary_info }: HuntingPreference): Unfinished {
  const lists = {
    期望职位: position_info,
    期望城市: address_info,
    期望薪资: salary_info?.salary_name ? [salary_info] : [],
  }
  const names = (isMeant: (length: number) => boolean) =>
    Object.entries(lists).flatMap(([name, { length }]) => (isMeant(length) ? name : []))
  return { emptyPrefer: names(length => length === 0), maxPrefer: names(length => length > mostWishes) }
}

export const isFinished = ({ emptyPrefer, maxPrefer }: Unfinished) => emptyPrefer.length + maxPrefer.length === 0
