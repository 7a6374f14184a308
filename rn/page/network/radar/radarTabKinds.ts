import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'

const subTab = record({ selected: number, text, type: text })

/** A tab below a tab. */
export interface RadarSubTab extends Shaped<typeof subTab> {}

export const radarTab = record({
  /** 1 for the one that the server opens first. */
  selected: number,
  /** Something new waits there. */
  dot: flag,
  text,
  type: text,
  position_id: id,
  industry_text: text,
  sub_tab_list: listOf(subTab),
})

export interface RadarTab extends Shaped<typeof radarTab> {}

export const SENIOR_HOT_HIRING_TAB_TYPE = 'senior_hot_hiring'
export const SENIOR_HOT_HIRING_TAB_TEXT = '高端热招'
export const SPRING_HR_TAB_TYPE = 'spring_hr'
export const SPRING_HR_TAB_TEXT = '春招HR'

export const DEFAULT_SENIOR_HOT_HIRING_SUB_TABS: RadarSubTab[] = [
  { type: 'hiring', text: '在招' },
  { type: 'referral', text: '可内推' },
]
export const DEFAULT_SPRING_HR_SUB_TABS: RadarSubTab[] = [
  { type: 'all', text: '全部' },
  { type: 'campus', text: '校招' },
]

type Kind = Pick<RadarTab, 'type'>

export const isSeniorHotHiringTab = ({ type }: Kind) => type === SENIOR_HOT_HIRING_TAB_TYPE
export const isSpringHRTab = ({ type }: Kind) => type === SPRING_HR_TAB_TYPE

const orElse = (own: RadarSubTab[] = [], usual: RadarSubTab[]) => (own.length > 0 ? own : usual)

/** The two kinds with a second level have one, whatever the server left out. */
export function completeTab(tab: RadarTab): RadarTab {
  if (isSeniorHotHiringTab(tab)) {
    return {
      ...tab,
      text: tab.text || SENIOR_HOT_HIRING_TAB_TEXT,
      position_id: tab.position_id || tab.type,
      sub_tab_list: orElse(tab.sub_tab_list, DEFAULT_SENIOR_HOT_HIRING_SUB_TABS),
    }
  }
  if (isSpringHRTab(tab)) {
    return {
      ...tab,
      text: SPRING_HR_TAB_TEXT,
      industry_text: tab.industry_text || tab.text || '全部行业',
      position_id: tab.position_id || SPRING_HR_TAB_TYPE,
      sub_tab_list: orElse(tab.sub_tab_list, DEFAULT_SPRING_HR_SUB_TABS),
    }
  }
  return tab
}

/** The place of the tab that the server opens first. */
export const selectedIndex = (tabs: readonly { selected?: number }[]) =>
  Math.max(
    0,
    tabs.findIndex(({ selected }) => selected === 1),
  )

/** The mark goes once the tab was opened. */
export const withoutDot = (tabs: readonly RadarTab[], index: number) =>
  tabs.map((tab, place) => (place === index && tab.dot ? { ...tab, dot: 0 } : tab))
