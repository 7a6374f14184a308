/*
 * Checks which visits to a member are sent to the server as search history. The hook runs inside a
 * page whose route tells where the visitor came from, and the requests that reach the host are
 * collected and compared.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { act, renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { openPageTrack } from '@/core/page/PageTrack'
import { useMemberSearchHistoryAction } from '@/page/profile/useMemberSearchHistoryAction'

const fromResults = [{ component: 'FeedDetailPage' }, { component: 'SearchListContact' }]
const fromFeed = [{ component: 'MainFeedListV7' }]

// After the name come the origin, the lock and the members expected in the requests. The two rows
// from a feed differ in the lock alone: with 1 both members are sent, with 0 none.
test.each<[string, { from?: string; linkPath?: object[] }, number, number[]]>([
  ['results', { linkPath: fromResults }, 0, [1005, 1007]],
  ["the web's own search", { from: 'webview#/search/contacts' }, 0, [1005, 1007]],
  ['a lock', { linkPath: fromFeed }, 1, [1005, 1007]],
  ['a feed', { linkPath: fromFeed }, 0, []],
])('whoever is reached from %s is remembered or not', async (_, { from, linkPath }, locked, expected) => {
  const asked: string[] = []
  startHost({
    answer: (path, reply) => {
      // Notes the path and lets the usual reply through.
      asked.push(path)
      return reply
    },
  })
  const req = { component: 'ContactDetail', query: { from }, data: { linkPath } }
  openPageTrack({ react_id: 'profile', req, auth_info: { u: '1001' } })
  const { result, rerender } = renderHook(useMemberSearchHistoryAction, {
    initialProps: { uid: 1005, locked },
    wrapper: inPage({ react_id: 'profile', req }),
  })
  // The same hook gets a second member, so a change of uid has to lead to a request of its own.
  rerender({ uid: 1007, locked })
  // Gives the requests a turn to go out; without it the empty list expected for a feed would prove
  // nothing.
  await act(async () => new Promise(resolve => setTimeout(resolve)))
  const sent = asked.map(path => new URLSearchParams(path.split('?')[1]))
  expect(sent.map(fields => Number(fields.get('uid2')))).toEqual(expected)
  // The field is 0 in the row with a lock of 1 as well.
  for (const fields of sent) expect([fields.get('locked'), fields.get('type')]).toEqual(['0', 'user'])
  if (expected.length > 0) await expect.poll(() => result.current.data).toBe(1007)
})
