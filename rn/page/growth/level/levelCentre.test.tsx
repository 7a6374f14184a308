/*
 * Checks the level pages in two ways: the fetchers are called directly on made-up replies, and the
 * pages are opened, pressed and read as a member would see them. openPage comes first in both,
 * since it sets the answers that later requests get.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fetchEquityList, fetchRecordList } from '@/page/growth/level/levelApi'

/**
 * The fields in more come last, so a test can replace the address.
 */
const right = (more: object = {}) => ({ url: 'vornkelto://rct?component=GiftBag', ...more })

/**
 * The last item of data is taken for the list of tips, so cards have to come before it.
 */
const answerRights = (vip_status: unknown, ...data: unknown[]) =>
  openPage('LevelTask', {
    answer: (path, reply) =>
      path.includes('get_rights_list') ? { result: 'ok', uid: 1001, trackable_token: 'tt', vip_status, data } : reply,
  })

test('open rights come first, each in its place', async () => {
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the server writes them so
  const url = 'https://a.example/${id}/${id}?t=${trackable_token}'
  // The keys stand in another order than expected below: fetchEquityList goes by RIGHT_KEYS and
  // then moves the locked ones back. pn_friend precedes mem_exposure when both are locked, but
  // here, as the only locked one, it ends up last.
  const card = { card_level: 2, homepage: right({ url }), pn_friend: right({ lock: true }), mem_exposure: right() }
  const allLocked = { card_level: 0, mem_exposure: right({ lock: 1 }), pn_friend: right({ lock: 1 }) }
  // The status is a string and uid a number, and both must still be understood. With a single tip
  // the random choice has one outcome.
  await answerRights('1', card, allLocked, ['加油'])
  const { list, tipText } = await fetchEquityList()
  expect(list.map(rights => rights.map(({ key }) => key))).toEqual([
    ['mem_exposure', 'homepage', 'pn_friend'],
    ['pn_friend', 'mem_exposure'],
  ])
  // biome-ignore lint/suspicious/noTemplateCurlyInString: only the first is filled in
  expect(list[0]?.[1]).toMatchObject({ level: 2, url: 'https://a.example/1001/${id}?t=tt' })
  expect(tipText).toBe('加油')
})

test.each([
  [0, /uh_memlist\?fr=level_center_benefit$/],
  ['0', /uh_memlist\?fr=level_center_benefit$/],
  ['1', /component=LevelTask$/],
])('a locked right of a member with the status %o', async (status, target) => {
  // The empty list at the end stands for no tips; without it the card itself would be cut off as
  // the last item.
  await answerRights(status, { card_level: 1, gifts: right({ lock: true }) }, [])
  const { list, tipText } = await fetchEquityList()
  expect(list[0]?.[0]?.url).toMatch(target)
  expect(tipText).toBeUndefined()
})

test('no cards are no rights, and a history without a next cursor ends', async () => {
  // With no data at all there is neither a card nor a list of tips to take from the end.
  await answerRights(1)
  expect(await fetchEquityList()).toEqual({ list: [], tipText: undefined })
  await openPage('LevelTask', {
    answer: (path, reply) => (path.includes('score-history') ? { result: 'ok', data: [], has_more: 1 } : reply),
  })
  // The reply claims more but names no lastId, so the cursor stays 0 and remain must be false, or
  // the list would ask for ever.
  expect(await fetchRecordList(0)).toEqual([{ list: [], remain: false }, 0])
})

test('the centre begins at the own level; a right without an address asks for one', async () => {
  const page = await openPage('LevelCentrePage', { account: 'paying' })
  await page.findByText('再得 180 分升至 V4钻石')
  expect(page.getByRole('tab', { selected: true }).textContent).toBe('V3')
  expect(page.queryByText('V7')).toBeNull()
  fireEvent.click(await page.findByText('成长抽奖'))
  // The address has to be fetched after the press, so the new page can't be expected at once.
  await waitFor(() => expect(page.host.pages.front?.target).toContain('growth/raffle'))
})

test('a company that is on top has nothing left to reach; its table says so', async () => {
  const page = await openPage('LevelCentrePage', { account: 'company' })
  fireEvent.click(await page.findByText('已是最高等级'))
  await page.findByText('300000 分以上')
  fireEvent.click(page.getByText('明细'))
  await page.findAllByText('发布动态')
})

// A failed card must lead to the retry, not to a centre that shows the member as V0.
test('who cannot be asked for his level sees none', async () => {
  const page = await openPage('LevelCentrePage', { mood: 'failing' })
  await page.findByText('点击重试')
  expect(page.queryByText('V0')).toBeNull()
})

test('tasks lead on, and failed ones are no finished ones', async () => {
  const page = await openPage('LevelTask')
  fireEvent.click(await page.findByText('赠送一份礼物'))
  await waitFor(() => expect(page.host.pages.front?.req.component).toBe('GiftMallPage'))
  // A failure must not look like the notice that all tasks are done.
  const failed = await openPage('LevelTask', { mood: 'failing' })
  await failed.findByText('点击重试')
})

testDamagedReplies(answer => openPage('LevelCentrePage', { answer }))
testDamagedReplies(answer => openPage('LevelTask', { answer }))
