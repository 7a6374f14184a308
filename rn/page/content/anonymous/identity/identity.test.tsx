/*
 * Drives the identity screens as a member would, against a simulated host and server, and checks
 * what ends up on the screen, in the toasts and in the host's overlays. The longest test edits
 * everything in the editor and then looks at the profile beneath it, which learns of the changes
 * by broadcast. Others cover refused labels, answers that arrive in the wrong order, and modals on
 * a covered page. Most waiting is done by polling, since pages and replies arrive asynchronously.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { DeviceEventEmitter, NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { readHostJson } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { AssignUniqNameModal } from '@/page/content/anonymous/identity/AssignUniqNameModal'
import { CommunityIdentityEditStore } from '@/page/content/anonymous/identity/CommunityIdentityEditStore'
import { FollowerIdentityTabs } from '@/page/content/anonymous/identity/FollowerIdentityTabs'
import { MiniProfileCore } from '@/page/content/anonymous/identity/MiniProfileCore'
import { MiniProfileModal } from '@/page/content/anonymous/identity/MiniProfileModal'
import { getProfileInfo } from '@/page/content/gossip/api/profileApi'

const picked = '/api/pictures/mask/17.svg'

test('a new picture, name and labels stand on the profile below', async () => {
  const profile = await openPage('GossipProfile')
  fireEvent.click(await profile.findByText('编辑'))
  const editor = await profile.openTop()

  fireEvent.click(await editor.findByText('头像'))
  await expect.poll(() => profile.host.overlays.shown).toMatchObject([{ kind: 'gallery' }])
  // The gallery belongs to the host, so the test plays its part and emits the event that reports
  // the upload. Its `data` is JSON text, not an object.
  DeviceEventEmitter.emit('upload_gossip_avatar', { data: JSON.stringify({ url: picked }) })
  await expect.poll(() => profile.host.overlays.toast?.text).toBe('头像已更新')

  fireEvent.click(editor.getByText('职业标签'))
  const rows = await waitFor(() => {
    const found = [...document.querySelectorAll<HTMLElement>('[role=checkbox]')]
    expect(found).toHaveLength(6)
    return found
  })
  // One is chosen already: the last of these is one too many.
  for (const row of rows.slice(1, 5)) fireEvent.click(row)
  // One chosen label and three accepted taps make four; the fourth tap would make five and brings
  // this toast instead.
  await expect.poll(() => profile.host.overlays.toast?.text).toBe('最多展示4个标签')
  fireEvent.click(lastText('保存'))
  await editor.findByText(/^产品经理、.*、前主播、/)

  fireEvent.click(editor.getByText('简介'))
  const intro = await waitFor(
    () => document.querySelector<HTMLElement>('[placeholder=用一句话介绍这个身份]') as HTMLElement,
  )
  fireEvent.change(intro, { target: { value: '每天两杯美式' } })
  fireEvent.click(lastText('确定'))
  await editor.findByText('每天两杯美式')

  fireEvent.click(editor.getByText('昵称'))
  const nickname = await editor.openTop()
  fireEvent.change(await nickname.findByPlaceholderText('输入昵称'), { target: { value: '慢半拍的海鸥' } })
  fireEvent.click(nickname.getByText('保存'))
  await editor.findByText('慢半拍的海鸥（审核中）')
  // Now it cannot be changed again.
  fireEvent.click(editor.getByText('昵称'))
  await expect.poll(() => profile.host.overlays.toast?.text).toBe('审核中，暂不能修改')

  // These look at `profile`, the page below, and not at the editor where the changes were made. It
  // has not been reopened, so the texts must have reached it while it was covered.
  expect(profile.getByText('慢半拍的海鸥')).toBeTruthy()
  expect(profile.getByText('每天两杯美式')).toBeTruthy()
  expect(profile.getByText('前主播')).toBeTruthy()
  expect(profile.container.innerHTML).toContain(picked)
})

/**
 * Ancestors come before their descendants in document order, so the last match is the innermost
 * element with this text, and the one added furthest down when several pages show it. Without a
 * match the result is undefined despite the cast.
 */
const lastText = (text: string) =>
  [...document.querySelectorAll<HTMLElement>('*')].filter(element => element.textContent === text).at(-1) as HTMLElement

test('labels that the server does not take stay as they were, and the chooser open', async () => {
  const page = await openPage('CommunityIdentityEditScreen', {
    // The request as a whole succeeds, but the status for the labels is 0. As `saveLabels` accepts
    // nothing but 1 and the reply has no text, the default message is expected.
    answer: (path, reply) =>
      path.includes('update_community') ? { result: 'ok', education_result: { status: 0 } } : reply,
  })
  fireEvent.click(await page.findByText('教育标签'))
  // Until the chooser is drawn `lastText` gives undefined, the click throws, and `waitFor` tries
  // again.
  await waitFor(() => lastText('最多展示一段教育标签').click())
  fireEvent.click(document.querySelector('[role=checkbox]') as HTMLElement)
  fireEvent.click(lastText('保存'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('保存失败，请稍后重试')
  expect(lastText('最多展示一段教育标签')).toBeTruthy()
  expect(page.getByText('选择展示的标签')).toBeTruthy()
})

test('labels that can no longer be shown go, and a save names all that can', () => {
  const store = new CommunityIdentityEditStore()
  const [one, two, three] = [{ id: 1 }, { id: '2' }, { id: 3 }]
  // The result follows the second list, in its order and with its entries: '2' was selected, and
  // the numeric 2 comes back. Label 3 is left out because it was not selected.
  expect(store.filterSelectedList([two, one], [one, three, { id: 2 }])).toEqual([one, { id: 2 }])
  // With no list of what can be shown, nothing stays selected.
  expect(store.filterSelectedList([one])).toEqual([])
  // Each selectable label is named, in the given order and with its own form of id. The chosen 2
  // matches '2', so that one gets status 1 and the others 0.
  expect(store.formatExpParams([three, two, one], [{ id: 2 }])).toEqual([
    { id: 3, status: 0 },
    { id: '2', status: 1 },
    { id: 1, status: 0 },
  ])
})

test('of two loads the later one counts, and neither undoes what the member changes meanwhile', async () => {
  // Holds the resolver of each request in order of arrival, so the test decides which is answered
  // first.
  const waiting: ((reply: object) => void)[] = []
  const answer = () => new Promise<object>(resolve => waiting.push(resolve))
  const host = startHost({ answer })
  const store = new CommunityIdentityEditStore()
  const loads = [store.getProfile(), store.getProfile()]
  await expect.poll(() => waiting).toHaveLength(2)
  // The change comes while both loads are still open, so neither answer can know of it.
  host.raise('action.to.webview', { action: 'gossip_profile_avatar_update', data: { url: picked } })
  // The later load is answered first and still has the old picture; the store has to put the new
  // one over it.
  waiting[1]?.({ result: 'ok', community_info_status: { avatar_status: { avatar_url: '/old.png' } } })
  await loads[1]
  // The earlier load fails last. Its error must not replace the success that the later one has
  // already brought.
  waiting[0]?.({ result: 'error', error_msg: '网络出错' })
  await loads[0]
  expect(store).toMatchObject({ loaderStatus: 'success', communityInfo: { avatar_status: { avatar_url: picked } } })
})

// Each row gives a title, the props, the texts expected besides name and role, and whether the
// mark is shown. A missing `judge` means no mark on a card but a mark on a row, where `judge: 0`
// removes it. Missing stats count as 0, and '12345' is shortened to 12.3k.
test.each([
  ['a card', {}, ['发布0帖', '参与讨论0次', '获得0赞'], false],
  ['a proved card', { judge: true, stats: { likes: '12345' } }, ['获得12.3k赞'], true],
  ['a row', { type: 1 }, [], true],
  ['a row that is not proved', { type: 3, judge: 0 }, [], false],
  ['a row with a button', { type: 2 }, ['去设置'], true],
])('the short profile as %s', async (_which, props, texts, isMarked) => {
  const page = await openPage(<MiniProfileCore {...{ nickname: '水豚', role: '产品经理', ...props }} />)
  for (const text of ['水豚', '产品经理', ...texts]) expect(page.getByText(text)).toBeTruthy()
  expect(page.queryAllByLabelText('已认证')).toHaveLength(isMarked ? 1 : 0)
})

test('the page in front shows who somebody is, and leads to their profile; a covered one is silent', async () => {
  const page = await openPage(
    <>
      <MiniProfileModal />
      <AssignUniqNameModal />
    </>,
  )
  // Asks for an id that the simulated server knows, so that the modal and the full profile find
  // the same person.
  const { empid } = await getProfileInfo({})
  MiniProfileModal.show({ empid, mpid: 51307 })
  await waitFor(() => expect(lastText('爱喝美式的鲸鱼')).toBeTruthy())
  AssignUniqNameModal.show({ nickname: '山雀' })
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ message: /「山雀」/ }])

  fireEvent.click(lastText('爱喝美式的鲸鱼'))
  const profile = await page.openTop()
  await profile.findByText('1229 获赞')
  // Set once the profile lies on top, so it counts just the question that the covered page asks
  // about itself.
  const asked = vi.spyOn(NativeModules.KeltoNative, 'isTopPage')
  AssignUniqNameModal.show({ nickname: '水豚' })
  expect(asked).toHaveBeenCalledOnce()
  // Asks the host the same question again and waits, which gives the covered page's earlier
  // question time to be answered. Checking at once would pass even if a second overlay were about
  // to appear.
  await readHostJson({ result: 1 }, KeltoNative.isTopPage, page.react_id)
  // The one overlay is that of the first nickname, from before the page was covered.
  expect(page.host.overlays.shown).toHaveLength(1)
})

test('followers of the nickname show first, and are known by theirs', async () => {
  const onTabChange = vi.fn()
  const page = await openPage(<FollowerIdentityTabs showSwitch onTabChange={onTabChange} />)
  fireEvent.click(await page.findByText('水豚'))
  expect((await page.openTop()).container).toBeTruthy()
  fireEvent.click(page.getByText('真实身份'))
  await page.findByText('陈述白')
  expect(onTabChange).toHaveBeenCalledWith(expect.objectContaining({ listType: 'follow_me' }), 0)
})

// Runs while the tests are being collected. `as const` keeps the screens as literal names in
// pairs, instead of widening them to plain strings.
for (const [screen, path] of [
  ['GossipUniqName', 'get_community_identity_info'],
  ['GossipUniqNameEdit', 'get_community_identity_info'],
  ['CommunityIdentityEditScreen', 'get_profile_header'],
] as const)
  testDamagedReplies(path, answer => openPage(screen, { answer }))
