/*
 * Tests both company stores without drawing anything, against a host whose answers a test can
 * refuse, hold back or replace. Held answers are kept as resolve functions in a list, so that the
 * test decides in which order they arrive. The last test looks at the height of the board's header
 * for each phase.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { CompanyWellStore } from '@/page/content/hot/companies/CompanyWellStore'
import { getHeaderInfo } from '@/page/content/hot/companies/getHeaderInfo'
import { WorthGoListStore } from '@/page/content/hot/companies/WorthGoListStore'

const refusal = { result: 'error', error_msg: '排队的人太多' }

/** The first request of each path that the test names is refused. */
function refuseOnce(...paths: RegExp[]) {
  const asked: string[] = []
  startHost({
    answer(path, reply) {
      asked.push(path)
      const at = paths.findIndex(part => part.test(path))
      if (at < 0) return reply
      // A pattern is used up by its first match, so the next request for that path gets the host's
      // own reply.
      paths.splice(at, 1)
      return refusal
    },
  })
  return asked
}

test('a page of employers that has failed is asked for again: none is missing, none comes twice', async () => {
  refuseOnce(/board-list.*\bpage=1\b/)
  const store = new WorthGoListStore('hot_tab')
  await store.initData()
  expect(store.list).toHaveLength(15)
  // load sets "loading" before it waits for anything, so the second call finds no "success" and
  // asks for nothing. Without that, page 1 would be asked for twice.
  store.loadMore()
  store.loadMore()
  await expect.poll(() => store.loaderErrorMsg).toBe('排队的人太多')
  // The end of the list is still there, but only a tap asks again.
  store.loadMore()
  expect(store).toMatchObject({ loaderStatus: 'error', page: 1 })
  await store.retry()
  store.loadMore()
  await expect.poll(() => store.list).toHaveLength(40)
  expect(new Set(store.list?.map(({ c_name }) => c_name)).size).toBe(40)
  expect(store).toMatchObject({ remain: 0, total: 40, loaderStatus: 'success' })
})

test('an award that has failed is loaded itself, and the first load as long as no award is known', async () => {
  const asked = refuseOnce(/23q4zal\/init/, /board-list/)
  const store = new WorthGoListStore('hot_tab')
  await store.initData()
  expect(store).toMatchObject({ list: undefined, loaderStatus: 'error' })
  // No award is known yet, so this goes through initData again. The retry after changeTab asks for
  // the board list alone, which is why init is counted twice and not three times.
  await store.retry()
  await store.changeTab(1)
  expect(store).toMatchObject({ list: undefined, loaderStatus: 'error' })
  await store.retry()
  expect(store.list).toHaveLength(15)
  expect(asked.filter(path => path.includes('init'))).toHaveLength(2)
  const award = `award_name=${encodeURIComponent(store.tabsData[1] ?? '')}`
  expect(asked.at(-1)).toContain(award)
})

test('quickly chosen ranks: only the companies of the last one come into the list', async () => {
  const waiting: (() => void)[] = []
  let isLate = false
  const ids: unknown[] = []
  startHost({
    answer(path, reply) {
      if (!/hot_rank\/companies|board-list/.test(path)) return reply
      ids.push(path)
      return isLate ? new Promise(resolve => waiting.push(() => resolve(reply))) : reply
    },
  })
  const well = new CompanyWellStore()
  await well.init('没有的榜单')
  const first = well.list
  expect(well).toMatchObject({ pageLoaderStatus: 'success', activeTabIndex: 0, loaderStatus: 'loading' })
  const board = new WorthGoListStore('hot_tab')
  await board.initData()

  isLate = true
  // The first call moves activeTabIndex to 1 at once, so the second is a real change back and is
  // not skipped. With both stores four answers are held back.
  well.changeTab(1)
  well.changeTab(0)
  board.changeTab(1)
  board.changeTab(0)
  await expect.poll(() => waiting.length).toBe(4)
  // The latest question is answered first, so the outdated answers come last and would overwrite
  // the list if they still counted.
  for (const answer of waiting.reverse()) answer()
  await expect.poll(() => well.list.map(({ c_name }) => c_name)).toEqual(first.map(({ c_name }) => c_name))
  await expect.poll(() => board.list?.[0]?.c_name).toBeTruthy()

  isLate = false
  await well.getList()
  await well.getList()
  expect(well.list).toHaveLength(40)
  expect(well.loaderStatus).toBe('empty')
})

test('ranks that are opened anew while they load are shown once the later opening is here', async () => {
  const waiting: (() => void)[] = []
  startHost({
    answer: (path, reply) =>
      /company_tabs|hot_rank\/companies/.test(path) ? new Promise(go => waiting.push(() => go(reply))) : reply,
  })
  const answerNext = async () => {
    await expect.poll(() => waiting.length).toBeGreaterThan(0)
    waiting.shift()?.()
  }
  const store = new CompanyWellStore()
  const first = store.init()
  await answerNext()
  // answerNext takes the oldest request, so the first opening's list has to be waiting before the
  // second opening begins. Once answered, that opening ends without setting "success", because
  // openings has moved on to 2.
  await expect.poll(() => waiting.length).toBe(1)
  const second = store.init()
  await answerNext()
  await first
  expect(store.pageLoaderStatus).toBe('loading')
  await answerNext()
  await answerNext()
  await second
  expect(store).toMatchObject({ pageLoaderStatus: 'success', list: { length: 30 } })
})

test('a page that brings no new company is followed by the next one, but not for ever', async () => {
  const asked: string[] = []
  // The number of the request that first brings 乙: request 1 gives 甲, request 2 nothing, request 3
  // 乙. So a single getList goes through two pages.
  let last = 3
  startHost({
    answer(path, reply) {
      if (!path.includes('hot_rank/companies')) return reply
      asked.push(path)
      const ranking = asked.length === 2 ? [] : [{ c_name: asked.length < last ? '甲' : '乙' }]
      return { result: 'ok', ranking, more: 1 }
    },
  })
  const store = new CompanyWellStore()
  await store.init()
  await store.getList()
  expect(store.list.map(({ c_name }) => c_name)).toEqual(['甲', '乙'])
  expect(asked).toHaveLength(3)
  // From here each answer repeats 甲 while more stays 1, so the loop runs up to mostPages and then
  // sets "empty".
  last = Number.POSITIVE_INFINITY
  await store.getList()
  expect(store).toMatchObject({ loaderStatus: 'empty', list: { length: 2 } })
})

test('companies without a page of their own are told apart by name, a rank goes on in its version, and a refusal without a text has one', async () => {
  // A webcid of 0 counts as none, so 乙 is known by its name and 丙 is new. 甲 stays the same company
  // under another name, and an entry with neither field gives no row.
  const pages = [
    { ranking: [{ webcid: '1', c_name: '甲' }, { webcid: 0, c_name: '乙' }, {}], more: 1, ver: '20270102080000123456' },
    { ranking: [{ webcid: 1, c_name: '甲的新名字' }, { c_name: '乙' }, { webcid: 0, c_name: '丙' }], more: 1 },
  ]
  const asked: string[] = []
  startHost({
    answer(path, reply) {
      if (path.includes('company_banner')) return refusal
      if (!path.includes('hot_rank/companies')) return reply
      asked.push(path)
      const page = pages.shift()
      return page ? { result: 'ok', ...page } : { result: 'error' }
    },
  })
  const store = new CompanyWellStore()
  await store.init()
  await store.getList()
  expect(store.list.map(({ c_name }) => c_name)).toEqual(['甲', '乙', '丙'])
  // These 20 digits are more than a JavaScript number holds exactly, so the version must travel as
  // text.
  expect(asked[1]).toContain('&ver=20270102080000123456&')
  await store.getList()
  expect(store).toMatchObject({ loaderStatus: 'error', loaderErrorMsg: '获取数据失败', pageLoaderStatus: 'success' })
})

test('the header of the board belongs to the phase of the campaign, and is as wide as the page', () => {
  const heights = [
    [375, 2],
    [360, '2'],
    [390, '3'],
    [375, 1],
    [375, undefined],
  ] as const
  // The height follows the width: 145 at 375 makes 139.2 at 360, and 139 is expected. The phase
  // may be a number or text.
  expect(heights.map(([width, phase]) => getHeaderInfo(width, phase)?.banner.show_h)).toEqual([
    ...[145, 139, 463],
    ...[undefined, undefined],
  ])
})
