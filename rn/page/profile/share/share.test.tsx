/*
 * Checks when a tip is due and which words it gets directly on MpShareTips, and the way from tip
 * or menu to the share on an opened page. Each visit builds a new instance over the started host,
 * so what one visit saves is read back by the next. Tests that need a certain past put the record
 * in by hand after the visit.
 */
import { answerHost } from '@test/answerHost'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import type { ShareMpConfig } from '@/page/person/data/ProfileBasicData'
import { MpShareTips } from '@/page/profile/share/MpShareTips'
import { getShareTips1Exp3 } from '@/page/profile/share/shareTexts'

const day = 86_400_000
const req = { component: 'ContactDetail' }
const turns: ShareMpConfig = { bucket_exp3: 'B', group_exp3: '3.1', alternate_group_exp3: ['3.1', '3.2', '3.3'] }

/**
 * Goes through the same steps as the hook: configuration first, then init. Without init both
 * records stay undefined and no tip is due, even for the owner.
 */
async function visit(config: ShareMpConfig, isMe = true) {
  const tips = new MpShareTips(req, () => isMe)
  tips.setShareMpCfgV2(config)
  tips.setAddExpAndModifyContact(Boolean(config.add_exp_and_modify_contact))
  await tips.init()
  return tips
}

test('a tip comes back the next day, and only to who has changed the card', async () => {
  startHost()
  const config = { bucket_exp2: 'A', add_exp_and_modify_contact: true }
  const first = await visit(config)
  expect(first.shouldShowMpShareTips1Exp2()).toBe(true)
  first.saveMpShareTips1LastShow()
  const again = await visit(config)
  expect(again.shouldShowMpShareTips1Exp2()).toBe(false)
  // One millisecond more than a day, because a tip whose age is exactly a day is still held back.
  again.mpShareTips1LastClose = { lastTime: Date.now() - day - 1 }
  expect(again.shouldShowMpShareTips1Exp2()).toBe(true)
  expect((await visit({ bucket_exp2: 'A' })).shouldShowMpShareTips1Exp2()).toBe(false)
})

// The pause is 7 days after a close by hand and 3 days otherwise, so 5 days lies between the two.
// In the last row the group differs from '3.1', which makes the tip due whatever its age.
test.each([
  ['closed by hand 5 days ago', { lastTime: Date.now() - 5 * day, manualClose: true, group: '3.1' }, false],
  ['seen 5 days ago', { lastTime: Date.now() - 5 * day, group: '3.1' }, true],
  ['of another group, seen now', { lastTime: Date.now(), manualClose: true, group: '3.2' }, true],
])('after a tip %s the next one shows: %s', async (_name, last, isShown) => {
  startHost()
  const tips = await visit(turns)
  // Set after the visit, since init would replace it with the stored record.
  tips.mpShareTips1LastClose_exp3 = last
  expect(tips.shouldShowMpShareTips1Exp3()).toBe(isShown)
})

// 4 % 3 is 1, the second group of the list. 1_048_577 is one above the highest index and -3 is
// below zero, so both count as index 0 and give the first group.
test.each([
  [4, '3.2'],
  [1_048_577, '3.1'],
  [-3, '3.1'],
])('turn %i has the words of group %s', async (index, group) => {
  startHost()
  const tips = await visit(turns)
  tips.mpShareTips1LastClose_exp3 = { index }
  expect(tips.getRealExp3Group()).toBe(group)
})

test('each tip that was shown is another turn, and the screener comes every other time', async () => {
  startHost()
  const seen = async (config: ShareMpConfig) => {
    const tips = await visit(config)
    // Moves the last tip far into the past so that the pause is over. The very first visit finds
    // no time to move, and its missing time counts as 0, which is due as well.
    if (tips.mpShareTips1LastClose_exp3?.lastTime) tips.mpShareTips1LastClose_exp3.lastTime = 1
    expect(tips.shouldShowMpShareTips1Exp3()).toBe(true)
    tips.saveMpShareTips1LastShow()
    return tips.getRealExp3Group()
  }
  // The first visit has no earlier tip to count and stays at index 0. Each save then marks the
  // turn as used, so the next visits have index 1, 2 and 3, and 3 % 3 leads back to '3.1'.
  expect([await seen(turns), await seen(turns), await seen(turns), await seen(turns)]).toEqual([
    '3.1',
    '3.2',
    '3.3',
    '3.1',
  ])
  const screened = { bucket_exp3: 'C', group_exp3: '3.4', alternate_group_exp3: ['3.5'] }
  // The screener shows when the last tip was not one: the record left by the turns above says
  // false, so '3.5' comes first, then the group's own '3.4', then '3.5' again.
  expect([await seen(screened), await seen(screened), await seen(screened)]).toEqual(['3.5', '3.4', '3.5'])
  // 'D' is not a bucket of the experiment, so there are no words even though the group '3.1' has
  // some.
  expect(getShareTips1Exp3({ bucket_exp3: 'D' }, '3.1')).toBeUndefined()
})

test('nothing is read, kept or told for somebody else', async () => {
  const { log } = startHost()
  const tips = await visit({ ...turns, bucket_exp2: 'A', add_exp_and_modify_contact: true }, false)
  expect([tips.shouldShowMpShareTips1Exp2(), tips.shouldShowMpShareTips1Exp3()]).toEqual([false, false])
  tips.saveMpShareTips1LastShow()
  // The save returns early as well, because no tip was chosen that it could belong to.
  expect(log.entries).toEqual([])
})

const own = (id: number) => `ContactDetail?uid=${id}&dstu=${id}`

test('the tip leads to the share; who hides the name is not named', async () => {
  const page = await openPage(own(1004), {
    account: 'paying',
    // With mask_realname at 1 the nickname has to take the place of the name on the card.
    answer: (path, reply) =>
      path.includes('name_info') ? { result: 'ok', mask_realname: 1, profile_nickname: '山海' } : reply,
  })
  fireEvent.click(await page.findByText('想知道前同事都在哪高就？点击看窍门'))
  await answerHost(page.host, '分享给微信好友')
  const shared = await waitFor(() => {
    const found = page.host.overlays.shown.find(({ kind }) => kind === 'share')
    if (!found) throw new Error('Nothing is shared')
    return found
  })
  expect(shared).toMatchObject({ channel: 'wechat', share: { title: '山海的名片', name: '山海' } })
  // Searches the whole message, so the true name would also be noticed in the description or the
  // address.
  expect(JSON.stringify(shared)).not.toContain('贺知遥')
  expect(page.queryByText('想知道前同事都在哪高就？点击看窍门')).toBeNull()
})

test('while nobody knows which name others see, no card goes out', async () => {
  const page = await openPage(own(1001), {
    answer: (path, reply) => (path.includes('name_info') ? { result: 'error', error_msg: '网络开小差了' } : reply),
  })
  fireEvent.click(await page.findByLabelText('更多'))
  fireEvent.click(await page.findByText('分享名片'))
  await answerHost(page.host, '分享到微信群')
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('网络开小差了'))
  // The name is fetched before the share is handed to the host, so a failed request ends in the
  // toast with nothing shared.
  expect(page.host.overlays.shown).toEqual([])
})
