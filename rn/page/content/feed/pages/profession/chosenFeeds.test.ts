/*
 * Runs the stores of the profession list and the country list through the same switches, failures
 * and refreshes, without drawing anything. A simulated host answers with posts whose ids tell
 * which choice and page they came from, so a list of ids is enough to see whether a late reply got
 * in. The tests at the end cover what only one of the stores does, or need replies of their own.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { OverseasFeedListStore } from '@/page/content/feed/pages/overseas/OverseasFeedListStore'
import { ProfessionFeedListStore } from '@/page/content/feed/pages/profession/ProfessionFeedListStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** Lists of choices, whose numbers their posts have too. */
function openStore(isProfession: boolean) {
  const host = startHost({
    answer(path, reply) {
      // The base address is there only so that a relative path can be parsed. A request that names
      // no country is answered as country 1.
      const { page, profession_id, country_id = 1 } = Object.fromEntries(new URL(path, 'http://api').searchParams)
      // Error replies pass unchanged, so that a failing mood still reaches the store.
      if (!path.includes('/feeds') || (reply as { result?: string }).result === 'error') return reply
      const choice = Number(profession_id ?? country_id)
      // Page 1 of choice 3 gives id 31. Choice 5 has no posts and `remain` 0; every other page has
      // one post and `remain` 1, so another page can always be asked for.
      const feeds = choice === 5 ? [] : [{ id: choice * 10 + Number(page), style1: {}, config: { can_delete: 1 } }]
      const named = { current_profession: { id: choice, title: '职业' }, current_country: { id: choice, name: '国家' } }
      return { result: 'ok', feeds, remain: feeds.length, page, template_id: String(choice), ...named }
    },
  })
  const store = isProfession ? new ProfessionFeedListStore() : new OverseasFeedListStore()
  // A new profession store has an empty id, so 1 is set to match the country that replies fall
  // back on.
  if (store instanceof ProfessionFeedListStore) store.setCurProfessionId(1)
  const choose = (id: number) => {
    if (store instanceof ProfessionFeedListStore) store.setCurProfessionId(id)
    return store.initList(id, true)
  }
  return { host, store, choose, ids: () => store.list.map(({ id }) => id) }
}

const lists: [string, boolean][] = [
  ['profession', true],
  ['country', false],
]

test.each(lists)(
  'of two quick switches of the %s the last one counts, also for later pages',
  async (_, isProfession) => {
    const { store, choose, ids } = openStore(isProfession)
    await store.initList()
    expect(store).toMatchObject({ template_id: '1', loaderStatus: 'success', list: [{ id: 10, config: {} }] })
    expect(store.list[0]?.config).not.toHaveProperty('can_delete')

    // Deliberately not awaited: the page with id 11 is still on its way when the switches start.
    const nextOfFirst = store.loadMoreData()
    const switched = [choose(2), choose(3)]
    // The list is emptied at once, before any reply, while `loaderStatus` keeps the success of the
    // first load.
    expect(store).toMatchObject({ list: [], loadMoreStatus: 'loading', loaderStatus: 'success' })
    await Promise.all([nextOfFirst, ...switched])
    // Neither 11 from the earlier choice nor 20 from the overtaken switch may get in.
    expect(ids()).toEqual([30])
    await store.loadMoreData()
    await store.refreshData()
    // The refresh has thrown away 31 and gone back to the first page, so the next load asks for
    // page 1 again.
    expect(ids()).toEqual([30])
    await store.loadMoreData()
    expect(ids()).toEqual([30, 31])
  },
)

test.each(lists)('a switch of the %s that failed is what is tried again', async (_, isProfession) => {
  const { host, store, choose, ids } = openStore(isProfession)
  await store.initList()
  host.switches.mood = 'failing'
  await choose(2)
  // Reaching for more after the failed switch must not hide the error or bring back posts of
  // choice 1.
  await store.loadMoreData()
  expect(store).toMatchObject({ list: [], loadMoreStatus: 'error', loaderStatus: 'success' })
  host.switches.mood = 'normal'
  await store.startOver()
  // 20 is the first page of choice 2, the one that failed, and not 10 of the choice before it.
  expect(ids()).toEqual([20])
  await choose(5)
  expect(store).toMatchObject({ list: [], loaderStatus: 'success', loadMoreStatus: 'empty' })
})

test.each(lists)(
  'a refresh that fails after a first load gave way to it ends the %s in an error',
  async (_, isProfession) => {
    const { host, store } = openStore(isProfession)
    await store.initList()
    host.switches.mood = 'failing'
    // The refresh starts while the switch is still waiting, and both requests fail. `refreshing`
    // must not stay on, and the log must hold the end of the refresh as well as its start.
    await Promise.all([store.initList(2, true), store.refreshData(true)])
    expect(store).toMatchObject({ loadMoreStatus: 'error', refreshing: false })
    const told = JSON.stringify(host.log)
    expect([told.includes('page_refresh_start'), told.includes('page_refresh_complete')]).toEqual([true, true])
  },
)

test('a refresh after a failed first load brings the name of the profession too, a later one the posts alone', async () => {
  const { host, store } = openStore(true)
  host.switches.mood = 'failing'
  await store.initList()
  host.switches.mood = 'normal'
  await store.refreshData()
  expect(store).toMatchObject({ loaderStatus: 'success', template_id: '1', curProfession: { id: 1 } })
  if (store instanceof ProfessionFeedListStore) store.setCurProfessionId(2)
  await store.refreshData()
  // The post is already that of profession 2, yet the name and `template_id` remain those of the
  // first load.
  expect(store).toMatchObject({ list: [{ id: 20 }], template_id: '1', curProfession: { id: 1 } })
})

test('cards of these lists offer neither to delete nor to hide, and no anonymous post is the member’s own', () => {
  const { store } = openStore(true)
  const item = {
    id: 7,
    style44: { id: 7, is_my_gossip: 1, unwill_v2: {}, text: '正文' },
    common: { unwill_v2: {}, hot_info: '热' },
  }
  const bare = { id: 8, egid: 'e8', is_my_gossip: 1, unwill_v2: {} }
  const stamps = { request_id: 'r', uuid: expect.any(String) }
  // Three items go in and two come out: the second with id 7 is a repeat. The flags go from inside
  // `style44` and from the bare post alike, while `hot_info` stays.
  expect(store.handleFeedsData([item as FeedItem, { id: 7, style44: {} }, bare], 'r')).toEqual([
    { id: 7, style44: { id: 7, text: '正文' }, common: { hot_info: '热' }, ...stamps },
    { id: 8, egid: 'e8', ...stamps },
  ])
})

test('while no country is known, nothing follows and nothing is refreshed', async () => {
  const ask = vi.fn()
  startHost({
    answer(path) {
      ask(path)
      return { result: 'ok', feeds: [{ id: 1, style1: {} }], remain: 9 }
    },
  })
  const store = new OverseasFeedListStore()
  await store.initList()
  expect(store.extraFeedInfo).toEqual({ tab: 'overseas_feed_list', country_id: '0' })
  // Forgets the requests of the first load, so that only later ones count.
  ask.mockClear()
  await Promise.all([store.loadMoreData(), store.refreshData(true)])
  expect(ask).not.toHaveBeenCalled()
})

test('a first page without posts says of what the list is, and pages that repeat themselves do not end it', async () => {
  // Taken one by one, in this order, by requests for posts; other requests use up none.
  const replies = [
    { feeds: [], remain: 5, current_country: { id: 3, name: '德国' }, template_id: '8' },
    { feeds: [{ id: 1, style1: {} }], remain: 4, page: 1 },
    { feeds: [{ id: 1, style1: {} }], remain: 3, page: 2 },
    { feeds: [{ id: 2, style1: {} }], remain: 2, page: 3 },
  ]
  startHost({ answer: path => ({ result: 'ok', ...(path.includes('/feeds') && replies.shift()) }) })
  const store = new OverseasFeedListStore()
  await store.initList()
  // One call took two replies: the empty page 0, which named the country, and page 1 with the
  // first post.
  expect(store).toMatchObject({ list: [{ id: 1 }], curCountry: { id: 3 }, template_id: '8', remain: 4 })
  await store.loadMoreData()
  // Page 2 brought only the known id 1, so the same call went on to page 3.
  expect(store).toMatchObject({ list: [{ id: 1 }, { id: 2 }], page: 3, remain: 2, loadMoreStatus: 'success' })
})
