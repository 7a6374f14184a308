/*
 * Runs the whole tab against a test host whose answers each test can replace, delay or refuse. The
 * tests cover the stored copy and its renewal, badges that stay away once tapped, the order in
 * which the own record is saved and received, and the ways from the header to a photo or the
 * profile. Several depend on waiting for a visible text first, because only that shows which
 * answer has been drawn.
 */
import { answerHost } from '@test/answerHost'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { loadMine } from '@/page/profile/me/loadMine'
import type { MineRecord } from '@/page/profile/me/MineRecord'

/**
 * Tells the request for the tab from the side requests, so that a test can change the one and
 * leave the others as they are.
 */
const isTab = (path: string) => path.includes('my_tab_sts')

// The first page exists only to fill the store. The second starts offline and must show that copy.
test('offline the tab of the last run stands there; back online it is new', async () => {
  const before = await openPage('MinePage')
  await before.findByText('9999')

  const tab = await openPage('MinePage', {
    mood: 'offline',
    // Sets each count to 7, a value the stored copy does not show, so finding four of them proves
    // that the new answer has arrived.
    answer(path, reply) {
      if (!isTab(path)) return reply
      const { service_count_areas = [], ...mine } = reply as MineRecord
      return { ...mine, service_count_areas: service_count_areas.map(area => ({ ...area, cnt: 7 })) }
    },
  })
  await tab.findByText('9999')
  await tab.findByText('林晚')

  tab.host.switches.mood = 'normal'
  // The page ignores a refresh unless both the tab number 5 and its own react_id match.
  tab.host.raise('refresh_page', { hosttype: 5, react_id: tab.react_id })
  expect(await tab.findAllByText('7')).toHaveLength(4)
})

test('a badge goes when it is tapped, and the next answer does not bring it back', async () => {
  // Numbers the answers through the title of a row, which makes the second one recognizable on the
  // screen.
  let asked = 0
  const tab = await openPage('MinePage', {
    answer(path, reply) {
      if (!isTab(path)) return reply
      asked += 1
      return {
        ...(reply as object),
        card_items: [
          { key: 'turn', title: `第${asked}次` },
          { key: 'a', title: '服务通知', badge_key: 'service_message' },
        ],
      }
    },
  })
  await tab.findByText('5')
  fireEvent.click(tab.getByText('访客'))
  fireEvent.click(tab.getByText('服务通知'))
  tab.host.raise('refresh_page', { hosttype: 5, react_id: tab.react_id })
  // Without this wait the next check could pass on the screen as it was before the second answer.
  await tab.findByText('第2次')
  expect([tab.queryByText('5'), tab.queryByText('2')]).toEqual([null, null])
})

test('what is saved while the tab asks for the own record stays', async () => {
  // Holds back the reply with the own record. The test calls it later and so decides that the
  // older data lands after the save.
  let arrive: (() => void) | undefined
  const tab = await openPage('MinePage', {
    answer: (path, reply) =>
      path.includes('v3/get')
        ? new Promise(resolve => {
            arrive = () => resolve(reply)
          })
        : reply,
  })
  // The request must be under way before the name is saved, or the two would not overlap.
  await waitFor(() => expect(arrive).toBeDefined())
  tab.host.modules.KeltoNative.updateMyInfo?.({ id: 1001, realname: '林晚晴' }, true)
  await tab.findByText('林晚晴')
  // Now the outdated reply comes in; the saved name has to survive it.
  arrive?.()
  await tab.findByText('9999')
  tab.getByText('林晚晴')
})

test.each(['访客', '勋章墙', '隐私设置'])('a double tap on %s is recorded once', async name => {
  const tab = await openPage('MinePage')
  await tab.findByText('9999')
  // Cleared after the page has loaded, so that only the taps below are counted.
  tab.host.log.clear()
  for (const _tap of [1, 2]) fireEvent.click(tab.getByText(name))
  // A function, because expect.poll calls it again until the log has the entry.
  const taps = () => tab.host.log.entries.filter(({ detail }) => (detail as { action?: string })?.action === 'click')
  await expect.poll(taps).toHaveLength(1)
})

test('a refusal of the tab is told, and the own record is new all the same', async () => {
  const tab = await openPage('MinePage', {
    without: ['updateMyInfo'],
    // The tab's refusal carries an empty message, so the toast must fall back to the general text.
    // The own record is answered normally and still has to appear.
    answer(path, reply) {
      if (isTab(path)) return { result: 'error', error_msg: '' }
      return path.includes('v3/get') ? { result: 'ok', user: { id: 1001, realname: '林晚晴' } } : reply
    },
  })
  await tab.findByText('林晚晴')
  await expect.poll(() => tab.host.overlays.toast?.text).toBe('请求异常，请联系管理员处理！')
})

test('without an answer to its side requests the tab stands there, and the profile counts as complete', async () => {
  // No page is opened here: loadMine is called directly, and every request but the tab's is
  // refused.
  startHost({ answer: (path, reply) => (isTab(path) ? reply : { result: 'error' }) })
  expect(await loadMine({})).toMatchObject({
    service_count_areas: [{}, {}, {}, {}],
    profile_completion_data: { completion_rate: 100, guide_icon: expect.stringMatching(/./), guide_url: '' },
  })
})

test('who has no photo is offered to add one, and then asked for it no longer', async () => {
  const tab = await openPage('MinePage', { account: 'newcomer' })
  await tab.findByText('上传真实头像')
  fireEvent.click(tab.getByLabelText('我的头像'))
  await answerHost(tab.host, '从相册中选择新头像')
  const { overlays } = tab.host
  await waitFor(() => expect(overlays.shown.at(-1)?.kind).toBe('gallery'))
  // The gallery is the overlay opened last. Checking its kind also lets TypeScript accept onPick
  // and urls; one picture is then chosen while closing it.
  const album = overlays.shown.at(-1)
  if (album?.kind === 'gallery') overlays.close(album, () => album.onPick(album.urls.slice(0, 1)))
  await waitFor(() => expect(tab.queryByText('上传真实头像')).toBeNull())
})

testDamagedReplies('my_tab_sts', answer => openPage('MinePage', { answer }))

// With no photo, a tap on the picture offers to add one, so the name is the way that remains to
// the profile.
test('who has no picture yet reaches the own profile by the name', async () => {
  const tab = await openPage('MinePage', { account: 'newcomer' })
  await tab.findByText('上传真实头像')
  fireEvent.click(tab.getByText('周一诺'))
  const profile = await tab.openTop()
  await profile.findByText('资料完善度')
})
