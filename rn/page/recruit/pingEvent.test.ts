/*
 * Checks how `pingEvent` puts a record together from the cached team and the caller's fields.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { KeltoNative } from '@/core/host/KeltoNative'
import { pingEvent } from '@/page/recruit/pingEvent'

test('a record tells the seat, and the caller’s own fields win', async () => {
  const { log } = startHost()
  const team = {
    co_id: 3,
    license: [
      { id: 7, role_id: [1] },
      { id: 8, role_id: [4] },
    ],
  }
  // The cache names company 3 and two licences. The logged record must hold `co_id` 9, from the
  // caller, and `id` 8, the second licence, which the caller leaves out.
  KeltoNative.putCache?.('workbench_team_data', JSON.stringify({ currentTeam: team }))
  await pingEvent({ event_name: 'seat_shown', co_id: 9 })
  const record = () => log.entries.find(({ title }) => title.includes('seat_shown'))
  await expect.poll(() => JSON.stringify(record())).toContain('"co_id":9')
  expect(JSON.stringify(record())).toContain('"id":8')
})
