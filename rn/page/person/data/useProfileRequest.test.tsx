import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { ContactDetailCache } from '@/page/person/data/ContactDetailCache'
import { useFetchAtlasListInfinite } from '@/page/person/data/useFetchAtlasList'
import { useFetchFeedList } from '@/page/person/data/useFetchFeedList'
import { useFetchProjects } from '@/page/person/data/useFetchProjects'

interface Request {
  useRequest: () => { data?: unknown; mutate: () => Promise<unknown> }
  path: string
  reply: object
  data: unknown
  /**
   * What stands for the answer. For the paged hook it is [[]], one empty page, as its data is a
   * list of pages.
   */
  none: unknown
}

test.each<Request>([
  {
    useRequest: useFetchProjects,
    path: 'get_user_project',
    reply: { data: [{ id: 7 }] },
    data: [{ id: 7 }],
    none: [],
  },
  {
    useRequest: useFetchAtlasListInfinite,
    path: 'user/atlas/list',
    reply: { atlas_list: [{ uuid: 7 }] },
    data: [[{ uuid: 7 }]],
    none: [[]],
  },
  {
    useRequest: useFetchFeedList,
    path: 'feed/v5/user',
    reply: { feeds: [{ id: 7, uuid: 'a' }], before_id: 6 },
    data: [{ id: 7, uuid: 'a', before_id: 6 }],
    none: [],
  },
])('$path is asked once more before something stands for its answer, and never in the place of one', async request => {
  const { useRequest, path, reply, data, none } = request
  vi.useFakeTimers()
  const replies: object[] = []
  const failure = { result: 'error', error_msg: '系统繁忙' }
  // Replies for the tested path are used up in order, and once none are left each further request
  // fails. Other paths keep the host's own reply, which the feed needs for its basic profile.
  startHost({ answer: (asked, reply) => (asked.includes(path) ? (replies.shift() ?? failure) : reply) })
  const Page = inPage()
  const open = () =>
    renderHook(
      () => {
        // SWR renders again only for the fields that were read, so `data` has to be read during
        // the render.
        const { data, mutate } = useRequest()
        return { data, mutate }
      },
      {
        wrapper: ({ children }) => (
          <Page>
            <ContactDetailCache>{children}</ContactDetailCache>
          </Page>
        ),
      },
    ).result
  // Moves the clock inside act and lets promises settle, so that state is up to date before the
  // checks.
  const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms))

  const failing = open()
  await pass(1000)
  expect(failing.current.data).toBeUndefined()
  await pass(20_000)
  expect(failing.current.data).toEqual(none)

  // One failure, then the good reply: only a hook that asks again reaches the second.
  replies.push(failure, { result: 'ok', ...reply })
  const page = open()
  await pass(20_000)
  expect(page.current.data).toEqual(data)
  // The refresh fails for good.
  act(() => void page.current.mutate().catch(() => {}))
  // The queue is empty by now, so the retry of the refresh fails as well, and the earlier answer
  // has to stay instead of `none`.
  await pass(20_000)
  expect(page.current.data).toEqual(data)
})
