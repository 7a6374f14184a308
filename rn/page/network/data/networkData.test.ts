/*
 * Runs the data hooks and helpers of the network tab against a small made-up server, and checks
 * what they return and which requests they send. `answering` sets up that server from a record of
 * replies and hands back a filter over the paths asked so far. Where a request must wait for
 * another or be split, the tests count those paths. The last test drives its hook with broadcasts
 * and new props instead.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { currentPage } from '@/core/page/currentPage'
import {
  useFetchFreindInteraction,
  useFetchFriendManageConfig,
  useFetchRecruiterIdentity,
} from '@/page/network/data/networkData'
import { updateActiveTimesForUids } from '@/page/network/data/updateActiveTimesForUids'
import usePendingTaskCount from '@/page/network/data/usePendingTaskCount'
import { requestAnswered } from '@/page/network/friendBroadcasts'

/** A server that knows only these replies, and refuses all else. It notes what it was asked. */
function answering(replies: Record<string, object>) {
  const asked: string[] = []
  startHost({
    answer(path) {
      // Noted before the reply is chosen, so a refused request counts too.
      asked.push(path.replace(/^.*?\/(open|web)\//, ''))
      // The query is cut off first, so a key matches the end of the bare path.
      const known = Object.keys(replies).find(part => path.split('?')[0]?.endsWith(part))
      return known ? { result: 'ok', ...replies[known] } : { result: 'error', error_msg: '失败' }
    },
  })
  return (part: string) => asked.filter(path => path.includes(part))
}

const friends = { data: [{ id: 1011, name: '张三' }] }

// The first two stop at the version, the third at the group, and only the last gets as far as the
// friends.
test.each([
  ['6.2.61', '1', undefined],
  ['', '1', undefined],
  ['6.2.62', '2', undefined],
  ['6.2.62', '1', friends.data],
])('friends to talk with, for app %s and the group %s: %j', async (version, connections_tab_member, data) => {
  const asked = answering({
    is_extroverted_jobs: { is_extroverted_jobs: 1 },
    get_variables: { variables: { connections_tab_member } },
    get_friend_card_exp: friends,
  })
  const auth_info = { ...currentPage.auth_info, version } as never
  const { result } = renderHook(() => useFetchFreindInteraction(), { wrapper: inPage({ auth_info }) })
  // The blocks of the tab wait for it, or it would push them aside.
  expect(result.current.isLoading).toBe(version === '6.2.62')
  if (data) await vi.waitFor(() => expect(result.current.data).toEqual(data))
  else if (version === '6.2.62') await vi.waitFor(() => expect(asked('get_variables')).toHaveLength(1))
  await vi.waitFor(() => expect(result.current.isLoading).toBe(false))
  expect(asked('get_friend_card_exp?need_all=0')).toHaveLength(data ? 1 : 0)
  expect(asked('is_extroverted_jobs')).toHaveLength(version === '6.2.62' ? 1 : 0)
})

// With no reply for `collect_exp` the request is refused, its fallback is an empty record, and the
// query carries 0.
test.each([
  [{ collect_exp: { exp: '3' } }, 3],
  [{}, 0],
])('the friend management is asked once the experiment has answered %j', async (replies, exp) => {
  // The text '8' must come out as a number, and the null entry must be dropped.
  const asked = answering({ ...replies, friend_manage: { data: [{ type: 'all_friends', num: '8' }, null] } })
  const { result } = renderHook(useFetchFriendManageConfig, { wrapper: inPage() })
  await vi.waitFor(() => expect(result.current.data).toEqual([{ type: 'all_friends', num: 8 }]))
  const query = `is_v2=0&my_friend_application=1&collect_exp=${exp}&new_friends_tips=1`
  // A single path in the whole list shows that nothing was asked with a provisional 0 before the
  // experiment answered.
  expect(asked('friend_manage')).toEqual([expect.stringContaining(query)])
})

test.each([
  [{ is_user_recruiter: { is_recruiter: true }, get_variables: { variables: { selected_new: 2 } } }, 2],
  [{ is_user_recruiter: { is_recruiter: false } }, undefined],
  [{}, undefined],
])('recruiters have a variable of their own: %j', async (replies, selected_new) => {
  answering(replies)
  const { result } = renderHook(useFetchRecruiterIdentity, { wrapper: inPage() })
  // A refusal ends as an empty record, not as missing data, so this wait ends in the third case
  // too.
  await vi.waitFor(() => expect(result.current.data).toBeDefined())
  expect(result.current.data?.selected_new).toBe(selected_new)
})

test.each([[{ 1: '刚刚活跃' }], [{ data: { 1: '刚刚活跃' } }]])(
  'active times are asked for 50 people at a time, and read from %j',
  async get_login_tips => {
    const asked = answering({ get_login_tips })
    const ids = [...Array(51).keys()]
    // Ids 1 to 50 fill one request. The match is partial because a flat reply may carry other
    // texts, such as `result`, past the filter.
    expect(await updateActiveTimesForUids({ uidsArr: ids.slice(1), time_limit: 3600 })).toEqual([
      expect.objectContaining({ 1: '刚刚活跃' }),
    ])
    // Ids 0 to 50 are 51 people, so they take two requests, which makes three in all.
    expect(await updateActiveTimesForUids({ uidsArr: ids })).toHaveLength(2)
    expect(asked('get_login_tips')).toHaveLength(3)
    expect(await updateActiveTimesForUids({ uidsArr: null })).toEqual([])
    expect(await updateActiveTimesForUids({})).toEqual([])
    expect(asked('get_login_tips')).toHaveLength(3)
  },
)

test('each answered request leaves one fewer, however often it is told', async () => {
  startHost()
  const initialProps: { total?: number } = { total: 2 }
  const { result, rerender } = renderHook(usePendingTaskCount, { initialProps })
  const answer = (id: number | undefined, done: number) => act(async () => requestAnswered.send({ id, done }))
  const expectTotal = (total: number) => vi.waitFor(() => expect(result.current.tasks.total).toBe(total))

  await answer(1, 0)
  // A `done` of 2 still takes off one, and the second telling finds the id already noted: 2
  // becomes 1.
  await answer(2, 2)
  await answer(2, 2)
  await expectTotal(1)
  // Without an id there is nothing to note, so each such broadcast counts.
  await answer(undefined, 1)
  await expectTotal(0)
  await answer(4, 1)
  await expectTotal(0)
  // A missing total keeps the last count but is remembered as given, so the 2 that follows differs
  // from it.
  rerender({})
  await expectTotal(0)
  // The same number again is a new count.
  rerender({ total: 2 })
  await expectTotal(2)
})
