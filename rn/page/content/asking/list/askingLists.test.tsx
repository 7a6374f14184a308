/*
 * Tests the two question stores, the reading of a published question and the whole channel page
 * against a simulated host. Store tests start the host with an answer function that can record,
 * replace or fail replies by their path; page tests open the page and work through what it shows.
 * Expected ids, texts and lengths come from the replies of that host, so a change there can break
 * them too.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { writePost } from '@test/writePost'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { AskingChannelStore, takeHead } from '@/page/content/asking/list/AskingChannelStore'
import { AskingListStore } from '@/page/content/asking/list/AskingListStore'
import { publishedQuestion } from '@/page/content/asking/list/publishedQuestion'

/**
 * The URL parser refuses a relative path without a base; the host given here does not matter, as
 * only the query is read.
 */
const queryOf = (path: string) => Object.fromEntries(new URL(path, 'http://x').searchParams)

test('a list of questions asks with the fields of its page, and is told how many there are', async () => {
  // Collects the query of each request while the reply passes through unchanged, so the last entry
  // belongs to the latest request.
  const asked: Record<string, string>[] = []
  startHost({
    answer(path, reply) {
      asked.push(queryOf(path))
      return reply
    },
  })
  const store = new AskingListStore()
  store.setApi('cooperation/get_company_qa')
  store.setCurrentTab(1)
  // tab_id 2 is to win over the current tab 1, while page_version 1 is to lose against the store's
  // own 8.
  store.setRequestExtra({ webcid: 301, tab_id: 2, page_version: 1, action: 'mine' })
  await store.initData()
  // Numbers arrive as strings, since they are read back from the query.
  expect(asked.at(-1)).toMatchObject({
    before_id: '0',
    tab_id: '2',
    page_version: '8',
    action: 'first_load',
    page: '0',
  })
  expect([store.feeds.length, store.all_ask_count]).toEqual([5, 5])
  // The first page has left a before_id in the store, and page 1 has to carry it on instead of 0.
  await store.onRefreshData({ page: 1 })
  expect(Number(asked.at(-1)?.before_id)).toBeGreaterThan(0)
})

test('what stands above the channel is taken out of its questions', () => {
  const entrance = { target: 'vornkelto://postpub' }
  // Each kind of head comes as an item of its own; both have to leave the feeds, and the plain
  // item with id 1 stays.
  const heads: object[] = [{ style45: entrance }, { style_ads: [{}] }]
  const { feeds, topEntry, adData } = takeHead({ feeds: [...heads, { id: 1 }] })
  expect([feeds, topEntry, adData]).toEqual([[{ id: 1 }], entrance, [{}]])
})

test('questions belong to the filter that is shown: a failed one leaves none of the former', async () => {
  let fails = false
  startHost({ answer: (path, reply) => (fails && path.includes('asking_channel') ? { result: 'error' } : reply) })
  const store = new AskingChannelStore()
  // initData starts the loading of filters without waiting for it, so the test awaits a fetch of
  // its own to have tags and options ready.
  await Promise.all([store.initData(), store.fetchFilterTags()])
  expect(store.feeds).toHaveLength(8)

  // Both filters are set without waiting in between, so the second overtakes the first; only its
  // question may remain in the end.
  const slow = store.setFilterValue({ company: '全部', tag: '面试' })
  const quick = store.setFilterValue({ company: '鹿栈数据', tag: '加班' })
  // Checked before any reply: the former feeds are gone and the new filter is shown as soon as
  // setFilterValue returns.
  expect([store.feeds, store.filter_loading_status, store.filter_text]).toEqual([[], 'loading', '鹿栈数据·加班'])
  await Promise.all([slow, quick])
  expect(store.feeds.map(({ data }) => data.id)).toEqual([87102])
  expect(store.shownTags[0]).toMatchObject({ company: '鹿栈数据', tag: '加班' })

  fails = true
  await store.setFilterValue({ company: '全部', tag: '全部' })
  expect([store.feeds, store.loading_status, store.filter_loading_status]).toEqual([[], 'error', 'idle'])
  // With everything chosen the filter text is empty, so no pill of its own is put before the
  // offered ones.
  expect(store.shownTags).toHaveLength(store.filter_tags.length)
})

test('a filter whose options had failed to come counts all the same', async () => {
  let fails = true
  // Only the options fail here; the shortcuts and the questions still come.
  startHost({ answer: (path, reply) => (fails && path.includes('get_asking_filter') ? { result: 'error' } : reply) })
  const store = new AskingChannelStore()
  await store.fetchFilterTags()
  fails = false
  // Without options the names have no ids yet. The store fetches the options again before it asks,
  // so a single matching question comes back instead of all.
  await store.setFilterValue({ company: '鹿栈数据', tag: '加班' })
  expect(store.feeds.map(({ data }) => data.id)).toEqual([87102])
})

test('shortcuts of the channel are named by a record or by a text alone', async () => {
  // The first shortcut mixes a plain text with a record, and the second has no topic, so its text
  // is the company alone.
  const tags = [{ company: '鹿栈数据', tag: { name: '加班' } }, { company: { name: '盐粒音画' } }]
  startHost({ answer: (path, reply) => (path.includes('get_explicit') ? { result: 'ok', tags } : reply) })
  const store = new AskingChannelStore()
  await store.fetchFilterTags()
  expect(store.filter_tags_text).toEqual(['鹿栈数据·加班', '盐粒音画'])
})

const returned = {
  target: 'company_pub',
  hash: 5,
  feed: {
    id: 1,
    style49: {
      imgs: [
        { url: 'far', turl: 'far' },
        { url: 'off', turl: 'off' },
      ],
    },
  },
}

// One picture of the phone replaces the turl at the same place only: "far" becomes "near", and
// "off" stays because images has no second entry.
test.each<[name: string, published: Parameters<typeof publishedQuestion>[0], pictures: string[] | undefined]>([
  ['with pictures of the phone', { publish_return_data: returned, images: [{ tpath: 'near' }] }, ['near', 'off']],
  ['without them', { publish_return_data: returned }, ['far', 'off']],
  ['for another list', { publish_return_data: { ...returned, target: 'post_pub' } }, undefined],
  ['that nobody sends back', { publish_return_data: { target: 'company_pub' } }, undefined],
])('a published question %s', (_, published, pictures) => {
  expect(publishedQuestion(published)?.style49?.imgs?.map(({ turl }) => turl)).toEqual(pictures)
})

test('a channel that has failed comes whole when it is asked for again', async () => {
  const page = await openPage('AskingChannelPage', { mood: 'offline' })
  const retry = await page.findByText('点击重试')
  // The host recovers only after the error has been shown, so the content can come from nothing
  // but the retry.
  page.host.switches.mood = 'normal'
  fireEvent.click(retry)
  await page.findByText('盐粒音画')
})

test('a question that is asked from the channel stands there at once, and a filter is taken back by a second tap', async () => {
  const page = await openPage('AskingChannelPage')
  await page.findByText('有什么想问的？')
  await writePost(page.host, { text: '午休能睡多久？', hash: '7', target: 'company_pub' })
  await page.findByText('午休能睡多久？')

  const tag = await page.findByText('盐粒音画')
  fireEvent.click(tag)
  // Polls because the former questions vanish with a later render, not within the click itself.
  await expect.poll(() => page.queryByText('新人第一周一般做什么？')).toBeNull()
  await page.findByText('从测试转产品，第一年最该补的是什么？')
  fireEvent.click(page.getByText('盐粒音画'))
  await page.findByText('新人第一周一般做什么？')
})

test('notices of companies are recorded when they are shown, once for each count, and when they are opened', async () => {
  const page = await openPage('AskingChannelPage')
  await page.findByText('3条消息通知')
  // The same count is raised twice, yet one record for 100 is expected. The bubble caps its words
  // at 99+, while the record keeps the real number.
  page.host.raise('push.badge.change', { company_tab: 100 })
  page.host.raise('push.badge.change', { company_tab: 100 })
  fireEvent.click(await page.findByText('99+条消息通知'))
  const records = () => page.host.log.entries.filter(({ title }) => title === 'company_notice_badge')
  // Compares the whole list, so a doubled or reordered record fails as well.
  await expect
    .poll(() => records().map(({ detail }) => detail))
    .toEqual([
      { action: 'show', notice_num: '3' },
      { action: 'show', notice_num: '100' },
      { action: 'click', notice_num: '100' },
    ])
  expect(page.host.pages.front?.target).toBe('CompanyNoticeList')
})

testDamagedReplies('asking_channel', answer => openPage('AskingChannelPage', { answer }))
testDamagedReplies('get_company_qa', answer => openPage('CompanyIndex?webcid=301&default_tab=5', { answer }))
