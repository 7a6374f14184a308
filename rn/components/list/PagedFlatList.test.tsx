/*
 * Drives `PagedFlatList` and `usePagedList` together through failures, retries, further pages,
 * refreshes and emptied lists. `openPeople` mounts a list whose first request fails, so each test
 * begins by tapping retry. Answers are queued one at a time on `getPeople` and must be queued
 * before the step that asks for them.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { createRef, type Ref } from 'react'
import { type FlatList, type FlatListProps, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { usePagedList } from '@/core/list/usePagedList'

interface Person {
  uid: number
}

const PersonRow = ({ uid }: Person) => <Text>{uid}号</Text>
/**
 * Kept outside of the component, like `keyOf`, so that both stay the same function between
 * renders; the test that counts drawn rows depends on it.
 */
const renderPerson = ({ item }: { item: Person }) => <PersonRow {...item} />
const keyOf = ({ uid }: Person) => String(uid)

/**
 * Consecutive uids: `pageOf(1)` gives 1 and 2, `pageOf(99, 1)` only 99.
 */
const pageOf = (from: number, count = 2) => Array.from({ length: count }, (_, index) => ({ uid: from + index }))

interface PeopleProps {
  getPeople: (page: number) => Promise<{ list: Person[]; remain: number }>
  listRef: Ref<FlatList<Person>>
}

function People({ getPeople, listRef }: PeopleProps) {
  const pages = usePagedList({ fetcher: async (page: number) => [await getPeople(page), page + 1] })
  return (
    <>
      <PagedFlatList
        listRef={listRef}
        pages={pages}
        keyExtractor={keyOf}
        renderItem={renderPerson}
        initialNumToRender={200}
      />
      <Text onPress={() => pages.changeList(() => [])}>清空</Text>
    </>
  )
}

/** Its first page has failed. */
async function openPeople() {
  const getPeople = vi.fn<PeopleProps['getPeople']>()
  const list = createRef<FlatList<Person>>()
  // Queued before the page opens, because mounting already asks for page 0.
  getPeople.mockRejectedValueOnce({ msg: '服务器开小差了' })
  const { host } = await openPage(<People getPeople={getPeople} listRef={list} />)
  // A function rather than a value, so that each call sees the props of the latest render.
  const props = () => list.current?.props as FlatListProps<Person>
  return {
    host,
    getPeople,
    // Nothing scrolls here, so the end and the pull are brought about by calling the list's own
    // handlers.
    reachEnd: () => act(async () => props().onEndReached?.({ distanceFromEnd: 0 })),
    pull: () => act(async () => props().onRefresh?.()),
    isRefreshing: () => props().refreshing,
    rows: () => screen.queryAllByText(/号$/).map(row => row.textContent),
  }
}

test('a list fails, is asked again, grows to its end and is pulled down', async () => {
  const { host, getPeople, reachEnd, pull, isRefreshing, rows } = await openPeople()
  await screen.findByText('服务器开小差了')
  getPeople.mockResolvedValueOnce({ list: pageOf(1), remain: 1 })
  fireEvent.click(screen.getByText('点击重试'))
  await waitFor(() => expect(rows()).toEqual(['1号', '2号']))

  getPeople.mockRejectedValueOnce({ msg: '网络错误' })
  await reachEnd()
  await reachEnd()
  // The three calls are the failed first page, its retry and the failed page 1. The second
  // `reachEnd` adds none, since the status is no longer `success`.
  expect(getPeople, 'what has failed waits for a tap').toHaveBeenCalledTimes(3)
  // Begins with uid 2, which the first page had already: rows 1, 2 and 2, 3 must come out as 1, 2,
  // 3.
  getPeople.mockResolvedValueOnce({ list: pageOf(2), remain: 0 })
  fireEvent.click(screen.getByText('网络错误，点击重试'))
  await screen.findByText('- 我是有底线的 -')
  expect(rows(), 'the row that comes twice is drawn once').toEqual(['1号', '2号', '3号'])

  getPeople.mockRejectedValueOnce({ msg: '刷新太频繁' })
  await pull()
  await waitFor(() => expect(isRefreshing()).toBe(false))
  // A failed refresh leaves the rows in place; its message reaches the host instead of the list.
  expect(rows()).toHaveLength(3)
  expect(JSON.stringify(host.log)).toContain('刷新太频繁')
  getPeople.mockResolvedValueOnce({ list: [], remain: 0 })
  await pull()
  await screen.findByText('暂无数据')
  // Page 0 and its retry, page 1 and its retry, then two refreshes that both start over at page 0.
  expect(getPeople.mock.calls.flat()).toEqual([0, 0, 1, 1, 0, 0])
})

test('a further page draws its own rows alone', async () => {
  const { getPeople, reachEnd, rows } = await openPeople()
  getPeople.mockResolvedValueOnce({ list: pageOf(0, 99), remain: 1 })
  fireEvent.click(await screen.findByText('点击重试'))
  await waitFor(() => expect(rows()).toHaveLength(99))
  getPeople.mockResolvedValueOnce({ list: pageOf(99, 1), remain: 0 })
  // Counting starts once the 99 rows stand, so a result of 1 means that none of them was drawn
  // again for the hundredth.
  const drawn = await countRenders(async () => {
    await reachEnd()
    await waitFor(() => expect(rows()).toHaveLength(100))
  })
  expect(drawn.PersonRow).toBe(1)
})

test('when all rows were taken out, the next page comes by itself, then the list is empty', async () => {
  const { getPeople, rows } = await openPeople()
  getPeople.mockResolvedValueOnce({ list: pageOf(1), remain: 1 })
  fireEvent.click(await screen.findByText('点击重试'))
  await waitFor(() => expect(rows()).toHaveLength(2))

  getPeople.mockResolvedValueOnce({ list: pageOf(3), remain: 0 })
  // The first page said that more remain, so emptying the list shows the spinner and fetches page
  // 1 without any scrolling. That page said nothing remains, so emptying it again shows the empty
  // text.
  fireEvent.click(screen.getByText('清空'))
  screen.getByText('加载中...')
  await waitFor(() => expect(rows()).toEqual(['3号', '4号']))
  fireEvent.click(screen.getByText('清空'))
  screen.getByText('暂无数据')
})
