/*
 * Plays through the pages of this profile in a test host, tapping what can be read on them and
 * judging by the toasts, the open pages and the log. It covers the limits of three and six tags,
 * how a save reaches the page below, how many chips a tap draws, and which step comes next. At the
 * end the pages are opened with damaged replies.
 */
import { countRenders } from '@test/countRenders'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { missingStep } from '@/page/profile/edit/soulmate/missingStep'

const toast = ({ host }: OpenedPage) => host.overlays.toast?.text
const isOpen = ({ host, react_id }: OpenedPage) => host.pages.pages.some(page => page.react_id === react_id)
const press = async (page: OpenedPage, ...names: string[]) => {
  // Each name is waited for before it is pressed. The last match is taken because a chosen tag can
  // stand twice in the editor, above among the chosen and below among the options.
  for (const name of names) fireEvent.click((await page.findAllByText(name)).at(-1) as Element)
}
const sent = ({ host }: OpenedPage) =>
  JSON.stringify(host.log.entries.filter(({ title }) => title.includes('soulmate/save')).map(({ detail }) => detail))

test('six tags are enough, three are needed, and the page below has them', async () => {
  const info = await openPage('EditSoulmateInfo')
  await info.findByText('播客')
  fireEvent.change(info.getByLabelText('自我描述'), { target: { value: '正在写的话' } })
  await press(info, '修改')
  const tags = await info.openTop()
  // Three tags are stored, so taking this one out leaves two, and the save is refused.
  await press(tags, '播客', '保存')
  await waitFor(() => expect(toast(tags)).toBe('请至少选择3个标签'))
  await press(tags, '徒步', '攀岩')
  await press(tags, '个人特质', '慢热', '爱做计划')
  // The four tags before this one have brought two up to six, so this one finds no room.
  await press(tags, '说话算数')
  await waitFor(() => expect(toast(tags)).toBe('最多可选择6个标签'))
  await press(tags, '保存')
  await info.findByText('慢热')
  // The save has closed the tags page, and its broadcast has replaced the tags on the page below.
  expect([isOpen(tags), info.queryByText('播客')]).toEqual([false, null])

  // Nobody has switched on what was off, nor lost what was being written.
  const save = info.getByText('保存')
  // Two clicks in a row, to see that the second does nothing.
  fireEvent.click(save)
  fireEvent.click(save)
  await waitFor(() => expect(sent(info)).toContain('soulmate_edit'))
  expect(info.host.log.entries.filter(({ title }) => title === 'profile.save_profile.click')).toHaveLength(1)
  // \W+ spans whatever quotes and colons stand between the name and its number.
  expect(sent(info)).not.toMatch(/is_rec\W+1/)
  expect(decodeURIComponent(sent(info))).toContain('正在写的话')
})

test('a tap on a tag draws that one', async () => {
  const page = await openPage('EditSoulmateTags')
  const tag = await page.findByText('黑胶唱片')
  // One is the option, which becomes chosen, the other its new chip among the chosen. A press
  // function that changed with each render would draw all the others too.
  expect((await countRenders(() => fireEvent.click(tag))).InterestTagChip).toBe(2)
})

test('a real picture comes first, then the tags', async () => {
  const below = await openPage('CoreChecks', { account: 'recruiter' })
  below.host.open('SoulmateAvatarStep?soulmate=1')
  const page = await below.openTop()
  await press(page, '提交')
  await waitFor(() => expect(toast(page)).toBe('请上传真实头像'))
  const tell = (data: object) => page.host.raise('action.to.webview', { action: 'User_Info_Changed', data })
  // With figure 0 the picture is passed over, so the hint does not change.
  tell({ id: 1, avatar: 'https://a.cn/2.png', figure: 0 })
  expect(page.queryByText('换一张')).toBeNull()
  tell({ id: 1, avatar: 'https://a.cn/3.png', figure: 1, fid: 7 })
  await page.findByText('换一张')
  await press(page, '提交')
  // This account has fewer than three tags, which missingStep looks at before the description.
  await waitFor(() => expect(page.host.pages.front?.target).toBe('EditSoulmateTags'))
  await waitFor(() => expect(isOpen(page)).toBe(false))
  // The fid of 7 brings this toast. It is read through the page below, since the step itself has
  // closed.
  expect(toast(below)).toBe('已提交，等待头像审核')
})

/**
 * Just enough tags; slice(1) leaves two, which sends the member to the tags although a description
 * is there.
 */
const three = [11, 12, 13].map(id => ({ id, tag_name: String(id) }))

test.each([
  [{ interest_tags: three.slice(1), description: '有' }, undefined, 'EditSoulmateTags'],
  [{ interest_tags: three }, undefined, 'EditSoulmateDesc'],
  [{ interest_tags: three }, '也算', undefined],
  [{ interest_tags: three, description: '有' }, undefined, undefined],
])('what is missing of %j with %s: %s', (info, ownDescription, step) => {
  expect(missingStep(info, ownDescription)).toBe(step)
})

testDamagedReplies('soulmate/tags', answer => openPage('EditSoulmateTags', { answer }))
testDamagedReplies('soulmate/info', answer => openPage('EditSoulmateInfo', { answer }))
testDamagedReplies('soulmate/info', answer => openPage('EditSoulmateDesc', { answer }))
