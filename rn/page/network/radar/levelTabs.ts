import {
  completeTab,
  type RadarSubTab,
  type RadarTab,
  selectedIndex,
  withoutDot,
} from '@/page/network/radar/radarTabKinds'

/** Tabs in two levels, and what is chosen in both. */
interface LevelTabs {
  tabs: readonly RadarTab[]
  default_index: number
  active_index: number
  active_sub_index: number
  /** By the place of a tab: its second level, and what was chosen there last. */
  levels: Readonly<Record<number, { index: number; tabs: readonly RadarSubTab[] }>>
  is_position?: boolean | number
  init: boolean
}

export const noTabs: LevelTabs = {
  tabs: [],
  default_index: -1,
  active_index: -1,
  active_sub_index: 0,
  levels: {},
  init: false,
}

interface Answer {
  tab_list?: readonly RadarTab[]
  /** Some servers answer one level deeper. */
  data?: Pick<Answer, 'tab_list'>
  is_position?: boolean | number
}

/** What the server says anew leaves the member's own choices, where they still exist. */
export function withAnswer(state: LevelTabs, answer?: Answer): LevelTabs {
  // A reload that failed takes nothing away.
  if (!answer && state.tabs.length > 0) return state
  const { data, tab_list = data?.tab_list ?? [], is_position } = answer ?? {}
  const tabs = tab_list.map(completeTab)
  const levels = { ...state.levels }
  for (const [place, { sub_tab_list = [] }] of tabs.entries()) {
    if (sub_tab_list.length === 0) continue
    const known = levels[place]?.index ?? -1
    const isThere = known >= 0 && known < sub_tab_list.length
    levels[place] = { index: isThere ? known : selectedIndex(sub_tab_list), tabs: sub_tab_list }
  }
  const isFirst = state.tabs.length === 0
  const chosen = selectedIndex(tabs)
  const active_index = isFirst ? chosen : state.active_index
  return {
    tabs,
    levels,
    default_index: isFirst ? chosen : state.default_index,
    active_index,
    active_sub_index: levels[active_index]?.index ?? 0,
    is_position,
    init: true,
  }
}

export const withTab = (state: LevelTabs, active_index: number): LevelTabs => ({
  ...state,
  tabs: withoutDot(state.tabs, active_index),
  active_index,
  active_sub_index: state.levels[active_index]?.index ?? 0,
})

export function withSubTab(state: LevelTabs, index: number): LevelTabs {
  const { active_index, levels } = state
  const level = levels[active_index]
  if (!level) return state
  return { ...state, active_sub_index: index, levels: { ...levels, [active_index]: { ...level, index } } }
}
