/*
 * Loads the tabs of the nest on mount and again when the caller runs `loadTabs`. Loaded answers
 * and choices change one shared state through functional updates, so a tab chosen while a request
 * is under way is not overwritten by an older state.
 */
import { useEffect, useState } from 'react'
import { ListRequests } from '@/core/list/ListRequests'
import { readAs, record } from '@/core/record/record'
import { flag, listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { noTabs, withAnswer, withSubTab, withTab } from '@/page/network/radar/levelTabs'
import { radarTab } from '@/page/network/radar/radarTabKinds'

/** For whom the tabs are, and what led to them. */
interface LevelTabsQuery {
  u?: string
  from_tag_type?: string
  from_biz_id?: string
  sub_from_tag_type?: string
  department?: string
  degree?: string
  recall?: string
  old_tag_type?: string
  old_tag_text?: string
  old_query_param?: string
}

const tabList = { tab_list: listOf(radarTab) }
/**
 * The list is read both at the top of the reply and inside `data`.
 */
const reply = record({ ...tabList, data: record(tabList), is_position: flag })

/** The tabs of the nest, some with a second level. */
export function useRadarLevelTabs(query: LevelTabsQuery) {
  const [state, setState] = useState(noTabs)

  const [requests] = useState(() => new ListRequests())
  const loadTabs = useEffectEvent(async () => {
    // A failure becomes undefined, which leaves tabs that are already there as they are.
    const asked = kel_get('contact/radar_v5/get_tab', query)
      .then(readAs(reply))
      .catch(() => undefined)
    await requests.first(
      () => asked,
      answer => setState(state => withAnswer(state, answer)),
    )
    // Waits for the same request, not a second one, and gives an empty object after a failure.
    return (await asked) ?? {}
  })
  useEffect(() => void loadTabs(), [])

  return {
    ...state,
    loadTabs,
    chooseTab: (index: number) => setState(state => withTab(state, index)),
    chooseSubTab: (index: number) => setState(state => withSubTab(state, index)),
  }
}
