/*
 * Checks applyUnlockResult on its own with a table of replies, then drives the CompanyKP page and
 * the network tab as a member would. The page tests choose an account or replace single answers of
 * the host to reach a state, and then look at the texts, labels and opened pages that result.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import type { HighTalentUnlock } from '@/page/member/unlockHighTalentFactory'
import { applyUnlockResult } from '@/page/network/keyPerson/applyUnlockResult'
import { getCompanyKPEntrySchema } from '@/page/network/keyPerson/companyKpApi'

/**
 * Both locked cards share this object and the rows of the table share the cards. Were
 * applyUnlockResult to write into them, a later row would no longer start from 3.
 */
const equity = { has_right: 1, left_num: 3 }
/**
 * The ids come as text, as mem_id and as a number, so that matching has to cope with all three.
 * The last card has no lock and must come back as the same object.
 */
const cards = [
  { uid: '7', name: '江**', lock_info: { resource_lock: 1 }, lock_resource: { high_talent_equity: equity } },
  { mem_id: 8, name: '何**', lock_info: { resource_lock: 1 }, lock_resource: { high_talent_equity: equity } },
  { uid: 9, name: '萧远' },
]

// In the first row the reply names 7 while card 1, who is 8, was pressed: 7 is opened. The second
// has no id, so the pressed card counts, and '2' stays text. The third has no left_num, so 3
// remains. The last has no name, so the card opens under its old one.
test.each<[unlock: HighTalentUnlock, card: number, names: string[], left: unknown[]]>([
  [{ id: 7, unlock_name: '江远', left_num: 0 }, 1, ['江远', '何**', '萧远'], [0, 0, undefined]],
  [{ unlock_name: '江远', left_num: '2' }, 0, ['江远', '何**', '萧远'], ['2', '2', undefined]],
  [{ unlock_name: '何知白' }, 1, ['江**', '何知白', '萧远'], [3, 3, undefined]],
  [{ left_num: 2 }, 1, ['江**', '何**', '萧远'], [2, 2, undefined]],
])('after %j on card %s the list holds %j', (unlock, card, names, left) => {
  const list = applyUnlockResult(cards, cards[card] ?? {}, unlock)
  expect(list.map(({ name }) => name)).toEqual(names)
  expect(list.map(({ lock_resource }) => lock_resource?.high_talent_equity?.left_num)).toEqual(left)
  expect(list[2]).toBe(cards[2])
  const open = list.findIndex(({ lock_info }) => lock_info?.resource_lock === 0)
  expect(open).toBe(unlock.id ? 0 : card)
})

/**
 * Presses the first lock on the page, after moving the test clock on by a second, so that two
 * calls in one test are not presses at the same instant.
 */
const pressLock = async (page: OpenedPage) => {
  const [lock] = await page.findAllByLabelText('解锁')
  passTime(1000)
  fireEvent.click(lock as HTMLElement)
}

test('an unlock opens one person, and the next one costs from what is left', async () => {
  const page = await openPage('CompanyKP', { account: 'paying' })
  const locked = (await page.findAllByLabelText('解锁')).length
  await pressLock(page)
  fireEvent.click(await page.findByText('本月剩余3次'))
  // Exactly one lock fewer, so nobody else was opened along with the person.
  await waitFor(() => expect(page.getAllByLabelText('解锁')).toHaveLength(locked - 1))
  await pressLock(page)
  expect(await page.findByText('本月剩余2次')).toBeTruthy()
})

test('who has used up the unlocks is offered a membership at once', async () => {
  const page = await openPage('CompanyKP?fr=network_tab_kp_radar', { account: 'seller' })
  await pressLock(page)
  await waitFor(() => expect(page.host.pages.front?.target).toContain('MemberPayPop'))
  // The id is text here because it is read back from the query of the opened page.
  expect(page.host.pages.front?.req.query).toMatchObject({ target_mem_id: '3', fr: 'network_tab_kp_radar' })
  expect(page.queryByText('人脉规则提示')).toBeNull()
})

test('people of the company before never show in the list of another, however late they come', async () => {
  // Does nothing until the request for company 301 is held back. From then on it lets that reply
  // through.
  let release = () => {}
  const page = await openPage('CompanyKP', {
    answer(path, reply) {
      const isFirst = path.includes('user_cards') && path.includes('cid=301')
      return isFirst ? new Promise(resolve => (release = () => resolve(reply))) : reply
    },
  })
  fireEvent.click(await page.findByRole('tab', { name: '盐粒音画' }))
  await page.findAllByText(/盐粒音画·/)
  // The old reply arrives only now, after the second company's people are on the page, which is
  // the order that could mix the lists.
  release()
  await hostRests()
  expect(page.queryByText(/鹿栈数据·/)).toBeNull()
})

test('a company without key persons says so, and a list that has failed can be asked for again', async () => {
  const empty = await openPage('CompanyKP?cid=310')
  await empty.findByText('当前暂无数据')

  let isFailing = true
  const refusal = { result: 'error', error_code: 1, error_msg: '稍后再来' }
  const page = await openPage('CompanyKP', {
    answer: (path, reply) => (isFailing && path.includes('user_cards') ? refusal : reply),
  })
  const retry = await page.findByText('点击重试')
  // Has to change before the press, or the retry would be refused as well.
  isFailing = false
  fireEvent.click(retry)
  await page.findAllByLabelText('解锁')
})

test('the network tab shows a few, and leads to all of them', async () => {
  const page = await openPage('NetworkPage?isV7=0', { account: 'paying' })
  const tabs = (await page.findByRole('tab', { name: '关键决策人' })).parentElement as HTMLElement
  fireEvent.click(page.getByText('500w+公司决策人'))
  await waitFor(() => expect(page.host.pages.front?.target).toBe('CompanyKP'))
  // Searched within the tabs, so that the same words elsewhere on the page cannot be hit.
  fireEvent.click(within(tabs).getByText('发现人脉'))
  await page.findByText(/位职场新朋友/)
  expect(page.queryByText('500w+公司决策人')).toBeNull()
  expect(getCompanyKPEntrySchema({ radar_entry: { schema: 'vornkelto://radar' } })).toBe('vornkelto://radar')
})

testDamagedReplies(answer => openPage('CompanyKP', { answer }))
