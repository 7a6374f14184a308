import { useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { besideRecord } from '@/core/list/besideRecord'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const entry = record({ title: text, desc: text, avatars: listOf(text), url: text, red_dot: flag })

/** A way to the radar, on the network tab. */
export interface RadarEntry extends Shaped<typeof entry> {}

/** Asks when it is told to. A request that fails answers like one that has found nothing. */
function useEntry<Data extends object>(path: string, shape: Shape<Data>, none: Data, host?: string) {
  const [state, setState] = useState({ data: none, init: false })
  const [loadData] = useState(() =>
    besideRecord(
      () => kel_get(path, null, host).then(shape),
      (data = none) => setState({ data, init: true }),
    ),
  )
  return { ...state, loadData }
}

const nothing: RadarEntry = {}

export const useRadarEnter = () => useEntry('contact/radar_v2/get_enter', entry, nothing)

export const useDiscoverNetworkEntry = () => useEntry('contact/radar_v5/get_discover_network_entry', entry, nothing)

const entries = record({ list: listOf(entry) })
const noEntries: Shaped<typeof entries> = {}

/** The kinds of people that matter most to the member. They are asked for at once. */
export function useRadarKeyCategoryEntry() {
  const { data, init, loadData } = useEntry(
    'contact/radar_v5/get_key_category_entry',
    entries,
    noEntries,
    AppConfig.online_url,
  )
  useEffect(() => void loadData(), [loadData])
  return { data: data.list ?? [], init, loadCategoryEntry: loadData }
}
