import { useEffect, useState } from 'react'
import { ListRequests } from '@/core/list/ListRequests'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'

const weeklyEntry = record({ show: number, text, url: text })

interface WeeklyEntry extends Shaped<typeof weeklyEntry> {}

/**
 * The way to the weekly report: whether it is shown, what it says, how to ask anew and to hide it. What it says is null
 * where there is none, and undefined until that is known.
 */
export function useWeeklyEntry(isEnabled: boolean) {
  const [entry, setEntry] = useState<WeeklyEntry | null>()
  const hide = () => setEntry(null)

  const [requests] = useState(() => new ListRequests())
  const reload = useEffectEvent(() => {
    const ask = () => kel_get('/contact/feed/weekly_enter').then(weeklyEntry, () => undefined)
    return requests.first(ask, reply => {
      if (!reply) return setEntry(known => known ?? null)
      if (reply.show === 1) ping({ event_name: 'network_page_network_friend_weekly_entry_show' })
      setEntry(reply.show === 1 ? reply : null)
    })
  })
  useEffect(() => {
    if (isEnabled) reload()
  }, [isEnabled])

  return [Boolean(entry), entry, reload, hide] as const
}
