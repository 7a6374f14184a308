/*
 * Loads the tabs of the radar on mount and on demand, and keeps them with the active index. The
 * server's mark decides the index while there are no tabs yet; after that `onChange` alone moves
 * it.
 */
import { useEffect, useState } from 'react'
import { ListRequests } from '@/core/list/ListRequests'
import { readAs, record } from '@/core/record/record'
import { listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type RadarTab, radarTab, selectedIndex, withoutDot } from '@/page/network/radar/radarTabKinds'

interface Source {
  from_tag_type?: string
  from_biz_id?: string
}

const reply = record({ tab_list: listOf(radarTab) })
/**
 * Both indexes are -1 until the first answer, even a failed one, makes them 0 or more.
 */
const atFirst = { radar_tabs: [] as readonly RadarTab[], default_index: -1, active_index: -1, init: false }

/** The tabs of the radar. A tab that the member has chosen stays while they load anew, and all stay when that fails. */
export function useRadarTabs({ from_tag_type, from_biz_id }: Source) {
  const [state, setState] = useState(atFirst)

  const [requests] = useState(() => new ListRequests())
  const loadTabs = useEffectEvent(async () => {
    const asked = kel_get('contact/radar_v2/get_tab', { from_tag_type, from_biz_id })
      .then(readAs(reply))
      .catch(() => undefined)
    await requests.first(
      () => asked,
      answer =>
        setState(state => {
          const { tab_list: radar_tabs = [] } = answer ?? {}
          // With tabs in place an answer replaces the list alone. A failed one returns the same
          // state, so nothing is drawn anew.
          if (state.radar_tabs.length > 0) return answer ? { ...state, radar_tabs } : state
          // Gives 0 for an empty list too. Since that list stays empty, the next load comes
          // through here again.
          const index = selectedIndex(radar_tabs)
          return { radar_tabs, default_index: index, active_index: index, init: true }
        }),
    )
    return (await asked) ?? {}
  })
  useEffect(() => void loadTabs(), [])

  const onChange = (_tab: RadarTab, active_index: number) =>
    setState(state => ({ ...state, active_index, radar_tabs: withoutDot(state.radar_tabs, active_index) }))
  return { ...state, loadTabs, onChange }
}
