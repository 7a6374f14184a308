/*
 * Tests the exposure lists both as an opened page and as a bare store, with the server's answers
 * faked. The page tests follow a member's taps on the order and on the button at the foot. The
 * store tests cover paging: failed loads, rows in different places of the answer, first pages
 * without rows, and when asking has to stop.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { tallScreen } from '@test/tallScreen'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { InternExposureListStore } from '@/page/content/circle/intern/InternExposureListStore'

const ofCompany = 'BigCompanyExposureList?list_type=expose&target_circle_cid=302'

test('the interns who want to come to a company, in another order', async () => {
  tallScreen()
  const asked: string[] = []
  const page = await openPage(ofCompany, {
    answer(path, reply) {
      // Only requests for this list are noted. `URL` cannot parse a path alone, so it gets a base
      // that plays no further part.
      if (path.includes('expose_posts')) asked.push(new URL(path, 'https://a').searchParams.get('sort_mode') ?? '')
      return reply
    },
  })
  // One pattern matches both posts, so the array shows the order in which they are drawn; four
  // characters tell them apart.
  const texts = () => page.getAllByText(/第九版简历|数据分析方向/).map(({ textContent }) => textContent?.slice(0, 4))
  await page.findByText(/第九版简历/)
  expect(page.getByText('去实习圈招人')).toBeTruthy()
  expect(texts()).toEqual(['第九版简', '数据分析'])
  fireEvent.click(page.getByLabelText('排序：新回复'))
  fireEvent.click(screen.getByText('新发布'))
  // The choice empties the list and loads it again, so the new order has to be waited for.
  await expect.poll(texts).toEqual(['数据分析', '第九版简'])
  expect(asked).toEqual(['0', '1'])
})

test('the button of the companies that look for interns leads to the offer in the circle', async () => {
  const page = await openPage('BigCompanyExposureList?list_type=recruit&bottom_button_text=我也要曝光')
  await page.findByText(/视频产品方向/)
  fireEvent.click(page.getByText('我也要曝光'))
  const circle = await page.openTop()
  await circle.findByText('把你的帖子推给大厂员工')
})

const post = (id: number) => ({ id, egid: `e${id}` })

// The same failing answer ends in two ways: the store turns it into an empty page for the member's
// own posts, but reports it for the other lists.
test.each([
  ['mine', { loaderStatus: 'empty', list: [] }],
  ['recruit', { loaderStatus: 'error', loaderErrorMsg: '坏了' }],
])('a failing list: %s', async (listType, state) => {
  startHost({ answer: () => ({ result: 'error', error_msg: '坏了' }) })
  const store = new InternExposureListStore()
  store.setQuery({ listType })
  await store.initData()
  expect(store).toMatchObject(state)
})

test('pages have their rows at the top of the answer, or within; a broken one is skipped', async () => {
  // The first answer has its rows within `data`, the second has no list in `cards`, and the third
  // has both, where the outer ones win: post 2 is taken and post 3 is not.
  const replies = [
    { data: { cards: [post(1)], has_more: '1' } },
    { cards: 'none', has_more: true },
    { cards: [post(2)], has_more: '0', data: { cards: [post(3)], has_more: 1 } },
  ]
  startHost({ answer: () => ({ result: 'ok', ...replies.shift() }) })
  const store = new InternExposureListStore()
  await store.initData()
  await store.loadMoreData()
  // The broken answer changes neither the rows nor the page number, and the list can still go on.
  expect(store).toMatchObject({ page: 1, remain: 1, list: [{ id: 1 }] })
  await store.loadMoreData()
  await store.loadMoreData()
  // The third answer counts as page 2, since the broken one used up no number. Its `has_more` of
  // '0' must end as 0, though the text itself is truthy.
  expect(store).toMatchObject({ page: 2, remain: 0, loadMoreStatus: 'empty', list: [{ id: 1 }, { id: 2 }] })
})

test('a first page without posts is followed by the next', async () => {
  // One `initData` uses up all three answers, because a first page without rows goes on as long as
  // `has_more` is set.
  const replies = [{ has_more: 1 }, { has_more: 1 }, { cards: [post(1)], has_more: 0 }]
  startHost({ answer: () => ({ result: 'ok', ...replies.shift() }) })
  const store = new InternExposureListStore()
  await store.initData()
  expect(store).toMatchObject({ loadMoreStatus: 'empty', list: [{ id: 1 }] })
})

test('a later page of the own posts that fails is not asked for again', async () => {
  let asked = 0
  startHost({
    answer: () =>
      asked++ === 0 ? { result: 'ok', cards: [post(1)], has_more: 1 } : { result: 'error', error_msg: '坏了' },
  })
  const store = new InternExposureListStore()
  store.setQuery({ listType: 'mine' })
  await store.initData()
  await store.loadMoreData()
  await store.loadMoreData()
  // The failure is taken as a page with no rows and nothing after it. The second `loadMoreData`
  // therefore sends nothing, which leaves two requests: the first page and the failed one.
  expect(store).toMatchObject({ loadMoreStatus: 'empty', list: [{ id: 1 }] })
  expect(asked).toBe(2)
})

testDamagedReplies('expose_posts', answer => openPage(ofCompany, { answer }))
