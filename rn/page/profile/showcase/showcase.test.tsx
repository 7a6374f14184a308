/*
 * Tests the showcase mostly from the outside: a case opens a page on a test host, finds buttons by
 * their text, taps them, and checks the pages, dialogs and toasts that the host then holds. Pages
 * opened from one another share that host, so a change in the list can be checked on the profile
 * beneath. Where a special reply is needed, an answer function changes it and passes the others
 * on. The hook, the line, the window check and the closing of the editor are also tested directly.
 */
import { answerHost } from '@test/answerHost'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, render, renderHook, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { openSchema } from '@/core/navigation/openSchema'
import { ShowcaseLine } from '@/page/person/showcase/ShowcaseLine'
import { closeCooperationEditor } from '@/page/profile/showcase/closeCooperationEditor'
import { isPublishMutipleWindow } from '@/page/profile/showcase/isPublishMutipleWindow'
import { useCooperationList } from '@/page/profile/showcase/useCooperationList'

const guideInfo = 'get_user_combined_guide_info'
/**
 * A part counts as finished with complete set. The cases below spread rest and vary only the work
 * part.
 */
const done = { complete: true }
const rest = { base_info: done, education: done }

/**
 * This asks the host for its front page, not the page passed in: targetOf(list) gives
 * PublishJobForm once the form covers the list.
 */
const targetOf = ({ host }: OpenedPage) => host.pages.front?.target
const says = ({ host }: OpenedPage, text: string) => waitFor(() => expect(host.overlays.toast?.text).toBe(text))

/** A tap in haste after another one counts for nothing. */
const tapUntil = (button: Element, check: () => void) =>
  waitFor(
    () => {
      // The tap is repeated every 400 ms until the check holds, as a single one may be swallowed
      // by the throttle. Use it only where a second tap does no harm.
      fireEvent.click(button)
      check()
    },
    { interval: 400 },
  )

test('owners add a position on another page, see it in list and profile, and take it out again', async () => {
  const profile = await openPage('ContactDetail?uid=1003&dstu=1003', { account: 'recruiter' })
  fireEvent.click(await profile.findByText('30个职位'))
  const list = await profile.openTop()
  fireEvent.click(await list.findByText('添加职位'))
  await expect.poll(() => targetOf(list)).toBe('PublishJobForm')
  const form = await list.openTop()
  await form.findByText('发布')
  const params = {
    ...{ position: '内容运营', position_type: '运营,内容,内容运营', description: '写。', industry: '0601' },
    ...{ work_time: 3, degree: 1, salary_min: 18, salary_max: 30 },
  }
  const { react_id } = form
  // The fields are filled through the event that the field editor would send, addressed to the
  // form by its react_id. The salary of 18 to 30 then shows as 18-30k.
  act(() => list.host.raise('action.to.webview', { action: 'publish_job_field', data: { react_id, params } }))
  await form.findByText('18-30k')
  fireEvent.click(form.getByText('发布'))
  await list.findByText('内容运营')
  await profile.findByText('31个职位')

  // The new position stands first in the list, so the first delete button is its own. The count on
  // the profile goes from 30 to 31 and back.
  fireEvent.click(list.getAllByText('删除')[0] as HTMLElement)
  await answerHost(list.host, '删除')
  await waitFor(() => expect(list.queryByText('内容运营')).toBeNull())
  await profile.findByText('30个职位')
})

test('owners without a membership are led to one, and can add a position once they have it', async () => {
  const list = await openPage('ProfileJobShowCaseList?isMe=true&isMember=0', { account: 'recruiter' })
  const add = await list.findByText('添加职位')
  fireEvent.click(add)
  await expect.poll(() => targetOf(list)).toMatch(/uh_memlist\?fr=profile_showcase&target_mem_id=5$/)
  // The purchase is only announced by this event. The list must take it up without being opened
  // again, since the same button is tapped afterwards.
  act(() => list.host.raise('action.to.webview', { action: 'buy_vip_success' }))
  await tapUntil(add, () => expect(targetOf(list)).toBe('PublishJobForm'))
})

// The address has no isMe here, only two equal ids, and the list must still recognise its owner.
test('a member who came to the own list from a card of a person can add a position', async () => {
  const list = await openPage('ProfileJobShowCaseList?uid=1003&uid2=1003', { account: 'recruiter' })
  fireEvent.click(await list.findByText('添加职位'))
  await expect.poll(() => targetOf(list)).toBe('PublishJobForm')
})

test('two taps in haste open a position once, and ask once whether to take it out', async () => {
  const { host, findByText, findAllByText } = await openPage('ProfileJobShowCaseList?isMe=true', {
    account: 'recruiter',
  })
  const position = await findByText('数据产品经理')
  // The default is there for the type checker; findAllByText rejects when it finds nothing.
  const [remove = position] = await findAllByText('删除')
  for (const button of [position, position, remove, remove]) fireEvent.click(button)
  // Two pages are the list and one opened position, and the single overlay is the question. Four
  // taps must not lead to more.
  await waitFor(() => expect([host.pages.pages.length, host.overlays.shown.length]).toEqual([2, 1]))
})

test('who looks for work is asked once whether to hire too, and sends a resume that is complete', async () => {
  const profile = await openPage('ContactDetail?uid=1029&dstu=1029', {
    account: 'lapsed',
    answer: (path, reply) => (path.includes(guideInfo) ? { result: 'ok', data: { ...rest, work: done } } : reply),
  })
  fireEvent.click(await profile.findByText('5个职位'))
  // Declining the guide must still open the list that was tapped for.
  await answerHost(profile.host, '取消')
  const list = await profile.openTop()
  fireEvent.click((await list.findAllByText('感兴趣'))[0] as HTMLElement)
  await says(list, '已通知招聘方联系你')
  await list.findByText('已表达')
})

test('visitors see the open positions behind a page of closed ones; who puts them up cannot apply', async () => {
  // The counter rises only for requests of the showcase list, because the path is checked first.
  // Just the first page is closed, so an open position can appear only if the list goes on to the
  // next page by itself.
  let pages = 0
  const close = (job: object) => ({ ...job, status: 2 })
  const list = await openPage('ProfileJobShowCaseList?isMe=0&uid2=1003', {
    account: 'recruiter',
    answer: (path, reply) => {
      const { submits } = reply as { submits?: object[] }
      return path.includes('showcase_list') && pages++ === 0
        ? { ...(reply as object), submits: submits?.map(close) }
        : reply
    },
  })
  await list.findAllByText(/鹿栈数据/)
  // The recruiter looks at the own positions as a visitor, with isMe=0, so the button must be
  // missing for another reason than the owner flag.
  expect(list.queryByText('感兴趣')).toBeNull()
})

// The server's missing_code decides which editor the dialog offers: 97 leads to work experience,
// 98 to education.
test.each([
  ['work_exp', 97, '完善工作经历', 'EditWorkExp'],
  ['education', 98, '完善教育简历', 'EditEduExp'],
])('a resume that the server finds without %s leads to its editor', async (_part, missing_code, button, editor) => {
  const list = await openPage('ProfileJobShowCaseList?uid=1001&uid2=1029', {
    answer: (path, reply) =>
      path.includes('send_resume') ? { result: 'error', error_code: 1, error_msg: '不完整', missing_code } : reply,
  })
  fireEvent.click((await list.findAllByText('感兴趣'))[0] as HTMLElement)
  await answerHost(list.host, button)
  await expect.poll(() => targetOf(list)).toBe(editor)
  // She has asked for two others before.
  expect(list.getAllByText('已表达')).toHaveLength(2)
})

test('who lacks a job or an address is led to the first guide', async () => {
  const list = await openPage('ProfileJobShowCaseList?uid=1001&uid2=1029', {
    // The work part has an id but no complete, so it is the one unfinished part, and its id must
    // reach the guide as text.
    answer: (path, reply) => (path.includes(guideInfo) ? { result: 'ok', data: { ...rest, work: { id: 7 } } } : reply),
  })
  fireEvent.click((await list.findAllByText('感兴趣'))[0] as HTMLElement)
  await expect.poll(() => targetOf(list)).toBe('GuideWorkExp')
  expect(list.host.pages.front?.req.query).toMatchObject({ id: '7', sign: 'v1', req_ejid: 'job-61201' })
})

test('a demand is deleted after a question, and stays when the server refuses', async () => {
  const list = await openPage('ProfileCooperationList?uid=1001')
  fireEvent.click(await list.findByText('删除'))
  // The mood changes between the question and its answer, so that only the deletion itself fails.
  list.host.switches.mood = 'failing'
  await answerHost(list.host, '删除')
  await says(list, '服务开小差了，请稍后再试')
  list.host.switches.mood = 'normal'
  // The entry must still be there to be tapped, and the question must come up again after the
  // failure.
  await tapUntil(list.getByText('删除'), () => expect(list.host.overlays.shown).toHaveLength(1))
  await answerHost(list.host, '删除')
  await list.findByText('还没有合作需求')
})

test('a demand is published once, stands in the list and on the profile, and can be refused', async () => {
  const profile = await openPage('ContactDetail?uid=1001&dstu=1001')
  fireEvent.click(await profile.findByText('1个需求'))
  const list = await profile.openTop()
  fireEvent.click(await list.findByText('添加需求'))
  const editor = await list.openTop()
  const save = await editor.findByText('保存')
  fireEvent.click(save)
  await says(editor, '请选择你想找什么')
  fireEvent.click(editor.getByText('找人才'))
  const write = async (title: string) => {
    fireEvent.click(editor.getAllByText('标题')[0] as HTMLElement)
    fireEvent.change(await editor.findByPlaceholderText('一句话说清需求'), { target: { value: title } })
    fireEvent.click(await editor.findByText('确定'))
    await editor.findByText(title)
  }
  // The host refuses this title, which shows that the editor stays open with its content and can
  // be saved again after a correction.
  await write('找违规的搭档')
  fireEvent.click(save)
  await says(editor, '“找违规的搭档”不符合填写规范，请修改')
  await write('找一位会剪辑的搭档')
  // Two saves in a row must add one entry, and the profile counts 2 demands, not 3.
  fireEvent.click(save)
  fireEvent.click(save)
  await waitFor(() => expect(list.getAllByText('找一位会剪辑的搭档')).toHaveLength(1))
  await waitFor(() => expect(targetOf(list)).toBe('ProfileCooperationList'))
  await profile.findByText('2个需求')
})

test.each([
  [10, true],
  [9, false],
])('a page of %i demands has a next one: %s, whatever is wrong in it', async (length, remain) => {
  // The first entry gets no id, since 0 || undefined is undefined, and is dropped when read. Ten
  // entries therefore give a list of 9 and still a next page; nine give 8 and none.
  const cooperate_infos = Array.from({ length }, (_, at) => ({ id: at || undefined }))
  startHost({ answer: () => ({ result: 'ok', data: { cooperate_infos } }) })
  const { result } = renderHook(() => useCooperationList({ uid: 1004 }))
  await act(() => result.current.loadList())
  expect(result.current).toMatchObject({ remain, list: { length: length - 1 } })
})

// The count is split off only for positions, and only from the 3 in these rows, not from 1. An
// empty tag_text leaves nothing to show, while a missing one falls back to the tag of the kind.
test.each([
  ['job_card', '后端工程师等3个职位', undefined, ['在招聘', '后端工程师', '等3个职位']],
  ['job_card', '后端工程师等1个职位', undefined, ['在招聘', '后端工程师等1个职位']],
  ['cooperate_card', '设计师等3个职位', undefined, ['找合作', '设计师等3个职位']],
  ['job_card', '后端工程师', '', []],
])('the line of a %s "%s" keeps its count in sight', (showcase_type, showcase_title, tag_text, texts) => {
  const { container } = render(<ShowcaseLine showcase={{ showcase_type, showcase_title, tag_text }} />)
  expect([...(container.firstElementChild?.children ?? [])].map(({ textContent }) => textContent)).toEqual(texts)
})

// The position stands first, so the demands are the other entry: 3 of them give true, 0 give
// false, and a set flag gives false whatever the count.
test.each([
  [0, false, false],
  [3, false, true],
  [3, true, false],
])('with %i demands beside a position, and the flag %s, both kinds are published: %s', (count, flag, both) => {
  const entries = [
    { type: 'job_card', count: 2 },
    { type: 'cooperate_card', count },
  ]
  expect(isPublishMutipleWindow(entries, 'job_card', flag)).toBe(both)
})

// The window type wins over the source, as the second row shows. Only the first row opens the list
// over the editor before the editor goes.
test.each([
  [{ source: 'contact_detail' }, 'ProfileCooperationList'],
  [{ source: 'contact_detail', target_type: 'universal_window' }, 'MinePage'],
  [{}, 'MinePage'],
])('after a save the editor of a demand that was opened with %j leaves the member on %s', async (opened, left) => {
  const below = await openPage('MinePage')
  openSchema(below, 'vornkelto://rct?component=EditCooperation')
  const { pages, member: auth_info } = below.host
  const { react_id } = await below.openTop()
  closeCooperationEditor({ context: { react_id, auth_info }, ...opened })
  // The editor closes after a pause, so the front page is checked only once it is gone.
  await expect.poll(() => pages.pages.some(page => page.react_id === react_id)).toBe(false)
  expect(pages.front?.target).toBe(left)
})

test('a demand that is saved once its editor was left opens nothing', async () => {
  const below = await openPage('MinePage')
  openSchema(below, 'vornkelto://rct?component=EditCooperation')
  const { pages, member: auth_info } = below.host
  const { react_id } = await below.openTop()
  pages.close()
  await hostRests()
  // The fake clock has to be in place before the call, or its timers would run in real time. 1000
  // ms goes well past the pauses of 200 and 400; the real clock returns before the host is awaited
  // again.
  vi.useFakeTimers()
  closeCooperationEditor({ context: { react_id, auth_info }, source: 'contact_detail' })
  vi.advanceTimersByTime(1000)
  vi.useRealTimers()
  await hostRests()
  expect(pages.pages.map(({ target }) => target)).toEqual(['MinePage'])
})

// Both lists are also opened with damaged replies to their own requests.
testDamagedReplies('showcase_list', answer => openPage('ProfileJobShowCaseList?uid=1001&uid2=1029', { answer }))
testDamagedReplies('cooperation_list', answer => openPage('ProfileCooperationList?uid=1004', { answer }))
