/*
 * Checks the network tab as a member meets it, mostly by opening the whole page against a test
 * host whose answers can be replaced. Page tests wait for something on screen before they act,
 * since the requests finish in their own time. The first table tests retapHeight by itself.
 */
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { fireEvent, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { retapHeight } from '@/page/network/tab/retapHeight'

// The cases lie on the borders: at height 800 an offset of 800 still gives 0, while 900 gives 800.
// Where the anchor is measured, 170 gives 0 and 169 gives 800. A height of 0 means not measured
// yet, and 300 stands in.
test.each([
  ['near the top', { measuresAnchor: false, height: 800, offset: 753 }, 0],
  ['far down', { measuresAnchor: false, height: 800, offset: 900 }, 800],
  ['as far as the page is high', { measuresAnchor: false, height: 800, offset: 800 }, 0],
  ['before it is measured', { measuresAnchor: false, height: 0, offset: 171 }, 300],
  ['with the tabs in sight', { measuresAnchor: true, height: 800, anchorTop: 170 }, 0],
  ['with the tabs out of sight', { measuresAnchor: true, height: 800, anchorTop: 169 }, 800],
])('a tapped tab %s goes back from %#', (_where, place, height) => {
  expect(retapHeight(place)).toBe(height)
})

/** Said of somebody among the recommended people alone. */
const onlyRecommended = '盐粒音画音频算法工程师'

test.each(['0', '1'])(
  'the mark of a tab with news goes with a tap, and each tab keeps its people (look %s)',
  async isV7 => {
    const page = await openPage(`NetworkPage?isV7=${isV7}`)
    await page.findByText(onlyRecommended)
    const schoolmates = page.getByRole('tab', { name: /校友/ })
    expect(await within(schoolmates).findByLabelText('有新人脉')).toBeTruthy()
    fireEvent.click(schoolmates)
    await expect.poll(() => within(schoolmates).queryByLabelText('有新人脉')).toBeNull()
    // These people must be gone first, or the last check would pass without the tab having changed
    // back.
    await expect.poll(() => page.queryByText(onlyRecommended)).toBeNull()
    fireEvent.click(page.getByRole('tab', { name: '推荐' }))
    // Looks at once, without waiting: people kept for the tab have to be there with the tap, not
    // after another request.
    expect(page.getByText(onlyRecommended)).toBeTruthy()
  },
)

test('the mark stays when the member returns and the server names no tab', async () => {
  // The first request takes the only reply, and later ones get an empty tab_hint.
  const replies = [{ result: 'ok', tab_hint: 'schoolmates' }]
  let asked = 0
  const page = await openPage('NetworkPage?isV7=0', {
    answer(path, reply) {
      if (!path.includes('/tab_hint')) return reply
      asked += 1
      return replies.shift() ?? { result: 'ok', tab_hint: '' }
    },
  })
  // The first hint must have arrived before the return is played, so that the second request is
  // the one caused by it.
  await page.findByLabelText('有新人脉')
  const data = { from_page: {}, to_page: { kt_page_name: 'network', kt_page_type: 'rn' } }
  page.host.raise('action.to.webview', { action: 'global_info_changed', data })
  await expect.poll(() => asked).toBe(2)
  // Counting the request isn't enough, since its answer may still be under way. Only after it has
  // come does a mark still in sight prove anything.
  await hostAnswers()
  expect(page.getByLabelText('有新人脉')).toBeTruthy()
})

// A status without isV3 is still recorded, with is_v3 undefined, which toEqual treats like a
// missing field. A failed status leaves no record.
test.each([
  [{ result: 'ok', isV3: 1 }, [{ is_v3: 1 }]],
  [{ result: 'ok' }, [{}]],
  [{ result: 'error', error_msg: '失败' }, []],
])('the older look records the entrance once the status has come: %j', async (status, records) => {
  const page = await openPage('NetworkPage?isV7=0', {
    answer: (path, reply) => (path.includes('get_member_status') ? status : reply),
  })
  // People are asked for once the status is settled.
  await page.findByText(onlyRecommended)
  const told = page.host.log.entries.filter(({ title }) => title === 'network_page_entrance_show')
  expect(told.map(({ detail }) => detail)).toEqual(records)
})

test.each(['去看看', '去开通', /职场新朋友/])('a double tap on %s opens one page', async words => {
  const page = await openPage('NetworkPage?isV7=0')
  const way = await page.findByText(words)
  fireEvent.click(way)
  fireEvent.click(way)
  // Waits until a second page exists, then counts exactly: the network page and one opened by the
  // two taps make 2.
  await expect.poll(() => page.host.pages.pages.length).toBeGreaterThan(1)
  expect(page.host.pages.pages).toHaveLength(2)
})
