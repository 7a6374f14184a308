/*
 * Shows four rows to the hook twice and checks in the host's log which records and requests went
 * out.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { useShowPings } from '@/page/search/list/useShowPings'

const event = (name: string) => `vornkelto://pingv2?event=${name}`

test('rows that are seen fire what the server gave with them, once; real-name posts have their own', async () => {
  const { log } = startHost()
  const { result } = renderHook(useShowPings, { wrapper: inPage() })
  const rows = [
    {
      id: 1,
      comp_card_type: 'job',
      config: { show_pings: [event('job'), '', event('job2')] },
      ping: { show: event('no') },
    },
    { id: 2, comp_card_type: 'gossip', ping: { show: event('gossip') } },
    { id: 3, comp_card_type: 'feed', style1: {}, config: { show_pings: event('no') } },
    {
      id: 4,
      comp_card_type: 'job',
      super_exposure_info: { is_super_exposure: true, show_ping: 'member/search_add_visit_list' },
    },
  ]
  const viewableItems = rows.map(data => ({ item: { data, itemKey: String(data.id) } })) as never
  // The second round reports the same keys again and must add nothing to the log.
  for (let time = 0; time < 2; time++) result.current({ viewableItems })

  const titlesOf = (wanted: string) => log.entries.flatMap(({ kind, title }) => (kind === wanted ? title : []))
  // Only the fourth row has an exposure request. It is polled for, as it may reach the log after
  // the handler has returned.
  await expect.poll(() => titlesOf('request')).toEqual(['GET /open/member/search_add_visit_list'])
  // "no" would appear if `ping.show` were fired beside `show_pings`, or if the real-name post were
  // not skipped. The empty string in the list leaves no entry.
  expect(titlesOf('track').filter(title => title !== 'content_log')).toEqual(['job', 'job2', 'gossip'])
})
