/*
 * Runs the pages around the guide against the test host: the colleagues offered after a job is
 * saved, the list of new people with its welcome button, and the questions about intentions. Each
 * test opens a page by its route, acts on it as a member would, and reads the outcome from the
 * screen, the toast or the log of the host. Where a reply matters, the answer option swaps it for
 * one path and lets the others through.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { foundTitle } from '@/page/network/guide/savedExp'

type Page = Awaited<ReturnType<typeof openPage>>
/**
 * Undefined while no toast is up, which is why the tests poll for it.
 */
const toast = ({ host }: Page) => host.overlays.toast?.text
/**
 * Gives the details of all logged events with that title, in the order of the log.
 */
const named = ({ host }: Page, name: string) =>
  host.log.entries.filter(({ title }) => title === name).map(({ detail }) => detail)

test('after a job: colleagues to add, then another job', async () => {
  // Only the request for variables gets this reply; everything else is answered as usual.
  const variables = { edit_exp_stay_popup: '0' }
  const editor = await openPage('EditWorkExp?id=10011&guideFlow=1&hasJumpData=1', {
    answer: (path, reply) => (path.includes('get_variables') ? { result: 'ok', variables } : reply),
  })
  await editor.findByText('删除这段经历')
  // Going back from the editor leads on to the page of colleagues, which is then on top.
  fireEvent.click(editor.getByLabelText('返回'))
  const found = await editor.openTop()
  await found.findByText('Hi, 林晚')
  await found.findByText('季云舒')
  fireEvent.click(found.getAllByText('好友')[0] as HTMLElement)
  await found.findByText('已申请')
  expect(named(found, 'exp_friends_tags_page_show')).toMatchObject([{ is_edu: 0 }])

  // The button is pressed twice in a row and must still open a single editor.
  found.host.pages.close()
  fireEvent.click(found.getByText('再添加一段工作经历'))
  fireEvent.click(found.getByText('再添加一段工作经历'))
  await expect.poll(() => found.host.pages.front?.target).toBe('EditWorkExp')
  expect(named(found, 'open_rn_page'), 'these people, and one editor').toHaveLength(2)
})

test.each<[string, string, string]>([
  ['work_save_recommend=1', '添加好友，在职场保持联络吧', '再添加一段工作经历'],
  ['expType=education&subTitle=老同学都在这里', '老同学都在这里', '再添加一段教育经历'],
])('the header of %s', async (query, subtitle, button) => {
  // The second case names expType twice, work here and education in its own query, and expects the
  // later one to count.
  const page = await openPage(`ExpFriendsPage?expType=work&company=鹿栈数据&${query}`)
  await page.findByText(button)
  expect(page.getByText(subtitle)).toBeTruthy()
  expect(page.getByLabelText('关闭')).toBeTruthy()
})

// The field is emptied, not removed. A list keyed by one of the two ids alone would see the same
// key for everybody.
test.each(['id', 'ktid'])('people who come without their %s are all there, and can be asked', async missing => {
  const page = await openPage('ExpFriendsPage?expType=work&company=盐粒音画', {
    answer(path, reply) {
      if (!path.includes('/exp_friends')) return reply
      const { contacts } = reply as { contacts: object[] }
      return { result: 'ok', contacts: contacts.map(person => ({ ...person, [missing]: '' })) }
    },
  })
  await page.findByText('季云舒')
  // An expectation in itself: getByText throws when the person is not there.
  page.getByText('裴照')
  fireEvent.click(page.getAllByText('好友')[0] as HTMLElement)
  await page.findByText('已申请')
})

// The tags around the name are dropped, while the title's own tag around the number stays.
test('a name brings no markup into the header', () =>
  expect(foundTitle('<dref cs=#FF0000>林晚</dref>', 12)).toBe(
    '林晚，我们为你找到了<dref cs=#3375FF>12</dref>个可能共事过的同事',
  ))

test('all new people are welcomed at once, each once', async () => {
  const page = await openPage('QuickExpansionPage')
  const welcome = await page.findByText('一键欢迎新朋友')
  fireEvent.click(welcome)
  await expect.poll(() => toast(page)).toMatch(/^已成功欢迎\d+个新人$/)
  // A press during sending would be lost, so the test waits until the button is free and then lets
  // a second pass.
  await waitFor(() => expect(welcome.closest('[aria-busy]')?.getAttribute('aria-busy')).toBe('false'))
  passTime(1000)
  fireEvent.click(welcome)
  // The first press welcomed everybody, so the second has no ids to count. Both are logged all the
  // same.
  await expect.poll(() => toast(page)).toBe('你已欢迎过所有新人')
  expect(named(page, 'network_exp_new_page')).toMatchObject([{ click_type: 'welcome' }, { click_type: 'welcome' }])
})

// The text may come as err_msg, error_msg or msg, and a refusal without one gets the general
// sentence.
test.each([
  [{ result: 'error', err_msg: '今天欢迎过很多人了' }, '今天欢迎过很多人了'],
  [{ result: 'error', error_msg: '稍后再来' }, '稍后再来'],
  [{ result: 'error', msg: '明天再来' }, '明天再来'],
  [{ result: 'error' }, '请求失败，请稍后重试'],
])('a refused welcome says why: %j', async (refusal, text) => {
  const answer = (path: string, reply: unknown) => (path.includes('do_welcome') ? refusal : reply)
  const page = await openPage('QuickExpansionPage', { answer })
  fireEvent.click(await page.findByText('一键欢迎新朋友'))
  await expect.poll(() => toast(page)).toBe(text)
})

test('several wishes are kept', async () => {
  const page = await openPage('NetworkIntentionQuestion')
  const choose = (name: RegExp) => fireEvent.click(page.getByRole('checkbox', { name }))
  await page.findByText('找到好机会')
  // Four taps leave two wishes, as the second tap on 找到好机会 takes it back.
  choose(/找到好机会/)
  choose(/向同行请教/)
  choose(/联系同事和校友/)
  choose(/找到好机会/)
  fireEvent.click(page.getByText('选好了'))
  await expect.poll(() => toast(page)).toBe('已为你调整推荐')

  // The answers were given on one page and are looked up on another, so they must have been kept
  // outside both.
  page.host.open('ContactIntentionPage')
  const again = await page.openTop()
  await again.findByText('找到好机会')
  const chosen = again.getAllByRole('checkbox', { checked: true })
  // The order is that of the list, not of the taps: 向同行请教 was chosen first but comes second.
  expect(chosen.map(wish => wish.textContent)).toEqual([
    expect.stringContaining('联系同事和校友'),
    expect.stringContaining('向同行请教'),
  ])
})

// The three lists each have to cope with damaged replies on their own path.
testDamagedReplies('/exp_friends', answer => openPage('ExpFriendsPage?expType=work&company=鹿栈数据', { answer }))
testDamagedReplies('/exp_new/people', answer => openPage('QuickExpansionPage', { answer }))
testDamagedReplies('/network/intentions', answer => openPage('ContactIntentionPage', { answer }))
