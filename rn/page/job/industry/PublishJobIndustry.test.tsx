/*
 * Opens the industry page with a choice in its route and checks what it broadcasts on
 * confirmation. Covered are the reading of the codes, the exchange between a whole industry and
 * its parts, the limit, and replies that are damaged.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { industriesChosen } from '@/page/job/industry/industriesChosen'

const whole = (parent_code: string, parent_name?: string) => ({ code: '00', name: '全部', parent_code, parent_name })

async function confirm(page: OpenedPage) {
  const hear = vi.fn()
  // Listening starts before the tap, as the answer is sent while the page closes.
  const stop = industriesChosen.hear(hear)
  fireEvent.click(await page.findByText(/^确定/))
  await vi.waitFor(() => expect(hear).toHaveBeenCalled())
  stop()
  return hear.mock.lastCall?.[0].industry_list
}

// Codes of two characters stand for whole industries and longer ones for parts. The unknown "77"
// stays in the answer, without a name.
test.each([
  ['02,0101', [whole('02', '金融业'), { code: '0101', name: '企业服务' }]],
  // Found twice, unknown, and none at all.
  ['02,02,77', [whole('02', '金融业'), whole('77')]],
  ['', []],
])('opened with "%s" it answers the same', async (industry, expected) => {
  expect(await confirm(await openPage(`PublishJobIndustry?industry=${industry}`))).toEqual(expected)
})

// Three are chosen at first, so "游戏" would be the fourth. "全部" then replaces 0101 and 0102 at
// once, which leaves two, and "游戏" from the search replaces that whole in turn.
test('a whole industry takes the place of its parts, and one of these that of the whole; the fourth is refused', async () => {
  const page = await openPage('PublishJobIndustry?industry=0101,0102,02&maxSelect=3')
  const tap = async (name: string) => fireEvent.click(await page.findByRole('checkbox', { name }))
  await tap('游戏')
  await vi.waitFor(() => expect(page.host.overlays.toast?.text).toBe('最多选择3个'))
  await tap('全部')
  await page.findByText('确定（2/3）')

  fireEvent.change(page.getByLabelText('搜索行业'), { target: { value: '游戏' } })
  // The columns have a line of the same name. Once their checkboxes are gone, the tap can only
  // reach the row that was found.
  await vi.waitFor(() => expect(page.queryByRole('checkbox')).toBeNull())
  fireEvent.click(page.getByText('游戏'))
  expect(await confirm(page)).toEqual([whole('02', '金融业'), { code: '0103', name: '游戏' }])
})

testDamagedReplies('get_mapping_pfs', answer => openPage('PublishJobIndustry', { answer }))
