/*
 * Runs the hooks and the page against a started host whose `answer` may replace a reply: it gets
 * the path and the usual reply, and hands that back for paths a case does not care about. The
 * first two tests render a hook alone and wait for its result. The last opens the whole page and
 * reads the buttons drawn on it.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { renderHook, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { useTopBar } from '@/page/network/tab/top/TopBarSearchBar'
import { useSearchRecGuide } from '@/page/network/tab/top/useSearchRecGuide'
import { getTheme } from '@/page/person/skins'

test.each([
  [true, getTheme('anniversary').scrolledSearchBarInfo],
  [false, getTheme('anniversary').searchBarInfo],
])('a campaign’s skin dresses the top bar (scrolled: %s)', async (isScrolled, look) => {
  startHost({
    answer: (path, reply) =>
      path.includes('profile/basic') ? { result: 'ok', data: { activitySkin: 'anniversary' } } : reply,
  })
  const { result } = renderHook(() => useTopBar(isScrolled), { wrapper: inPage() })
  await waitFor(() => expect(result.current.searchBarInfo).toEqual(look))
})

// Each row makes one of two parallel requests fail. The failed one counts as an empty reply, so
// its part is missing while the other's answer still arrives and `init` turns true.
test.each([
  ['get_search_rec_guide_v2', { entries: undefined, addfrbook_upload_data: { uploaded: 0 } }],
  [
    'get_addrbook_friend_status',
    { entries: ['找杭州同行', '找做增长的产品经理', '找临江理工大学校友'], addfrbook_upload_data: {} },
  ],
])('what to search for, when %s fails', async (failing, known) => {
  startHost({
    answer: (path, reply) => (path.includes(failing) ? { result: 'error', error_msg: '失败' } : reply),
  })
  const { result } = renderHook(() => useSearchRecGuide(), { wrapper: inPage() })
  expect(result.current).toMatchObject({ init: false, show: false })
  await waitFor(() => expect(result.current).toMatchObject({ init: true, show: true, ...known }))
})

// The match is exact: "SHOW" is neither value, so no button is expected.
test.each([
  ['show', '优选'],
  ['hide', '雷达'],
  ['SHOW', null],
])('the variable %s puts %s beside the search', async (member_network_entrance, name) => {
  const page = await openPage('NetworkPage?isV7=2', {
    answer: (path, reply) =>
      path.includes('get_variables') ? { result: 'ok', variables: { member_network_entrance } } : reply,
  })
  await page.findByText('季云舒')
  const entrance = () => page.queryAllByRole('button', { name: /^(优选|雷达)$/ }).map(({ textContent }) => textContent)
  await expect.poll(entrance).toEqual(name ? [name] : [])
})
