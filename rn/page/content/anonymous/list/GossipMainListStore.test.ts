/*
 * Runs GossipMainListStore against a host that answers from a prepared queue of pages. The tests
 * compare both the state of the store and the requests it made, so a request too many shows up as
 * well as a wrong list.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { GossipMainListStore } from '@/page/content/anonymous/list/GossipMainListStore'

const post = (id: number) => ({ id, egid: `e${id}`, hash: id })

/** Pages of posts as the server would send them, one after the other. */
function openStore(...pages: (object | Promise<object>)[]) {
  const asked: string[] = []
  startHost({
    answer(path, reply) {
      if (!path.includes('gossip/v3/get?')) return reply
      const { searchParams } = new URL(path, 'https://a.example')
      // A missing parameter joins as an empty string, and `trim` cuts the ends: no action, page 0
      // and country CN give '0 CN'.
      asked.push(
        ['action', 'page', 'country']
          .map(name => searchParams.get(name))
          .join(' ')
          .trim(),
      )
      // The page is spread last, so its own `result: 'error'` wins over 'ok'. A promise in the
      // queue holds back its answer until it resolves.
      return Promise.resolve(pages.shift()).then(page => ({ result: 'ok', ...page }))
    },
  })
  return { store: new GossipMainListStore(), asked }
}

test('a next page without posts is asked for once, and again when the member comes back to the end', async () => {
  const { store, asked } = openStore({ data: [post(1)], remain: 1 }, { remain: 1 }, { data: [post(1)], remain: 0 })
  await store.initPage()
  await store.loadMoreData()
  expect(store).toMatchObject({ page: 0, remain: 1, loadMoreStatus: 'empty' })
  await store.loadMoreData()
  // The call before it has brought `remain: 0`, so this one must ask for nothing: `asked` ends
  // with two entries of 'load_more 1', not three.
  await store.loadMoreData()
  expect(store).toMatchObject({ page: 1, loadMoreStatus: 'empty', list: [{ id: 1 }, { id: 1 }] })
  // Two rows of one key would be drawn as one.
  expect(store.list[0]?.uuid).not.toBe(store.list[1]?.uuid)
  expect(asked).toEqual(['0 CN', 'load_more 1', 'load_more 1'])
})

test('a refresh that fails or brings nothing leaves the list and its state', async () => {
  const { store, asked } = openStore({ result: 'error' }, {}, { data: [post(2)], remain: 1 })
  await store.refreshData('by_user')
  expect(store.loaderStatus).toBe('loading')
  Object.assign(store, { list: [post(1)], page: 3 })
  await store.refreshData('out_date')
  expect(store).toMatchObject({ loaderStatus: 'success', page: 3, list: [{ id: 1 }] })
  // Two refreshes at once share one request, the first: 'by_user' does not appear a second time in
  // `asked`.
  await Promise.all([store.refreshData('out_date'), store.refreshData('by_user')])
  expect(store).toMatchObject({ page: 0, remain: 1, list: [{ id: 2 }] })
  expect(asked).toEqual(['by_user 0', 'out_date 0', 'out_date 0'])
})

test('a first load that is late does not replace what a refresh has brought', async () => {
  let answerNow = (_page: object) => {}
  const late = new Promise<object>(resolve => (answerNow = resolve))
  const { store } = openStore(late, { data: [post(2)], remain: 1 })
  const opened = store.initPage()
  await store.refreshData('by_user')
  answerNow({ data: [post(1)] })
  // Waits until the late answer has been dealt with; checking earlier would pass even if it
  // replaced the list afterwards.
  await opened
  expect(store).toMatchObject({ loaderStatus: 'success', remain: 1, list: [{ id: 2 }] })
})

test('an own post that a page brings is no longer on its way, and is kept once', async () => {
  const { store } = openStore({ data: [post(1)] })
  store.addPublishGossip({ hash: '1' })
  store.addPublishGossip({ hash: '2' })
  await store.refreshData('by_user')
  // The page's hash is the number 1 and the queued one the string '1', yet they count as the same
  // post.
  expect(store.mergedFeeds).toMatchObject([{ hash: '2' }, { id: 1 }])
  store.keepOwnPost()
  expect(store.kept.list).toHaveLength(1)
})
