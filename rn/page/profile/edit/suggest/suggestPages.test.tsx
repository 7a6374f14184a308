/*
 * Drives the name pages through a test host, from the picker that an asker opens to the answer
 * that comes back. Most cases type into the field by its label, press a button by its words, and
 * then check the answer, the toast and whether the page is still open. Two cases call the search
 * hook and the address builder directly, and the last lines feed damaged replies to the three
 * pages.
 */
import { answerHost } from '@test/answerHost'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, renderHook, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { useSuggestions } from '@/components/input/useSuggestions'
import { showCompanySug, showSchoolSug } from '@/components/picker/suggestionPickers'
import { getProfileSugFetchUrl } from '@/page/profile/edit/suggest/suggestKinds'

/** Opens a picker above a page that waits for its answer. */
async function ask(open: (answer: (error: null, choice: object) => void) => void, switches?: TestSwitches) {
  // The asker's page opens first and the picker above it, so `asker` can reach further pages later
  // on.
  const answer = vi.fn()
  const asker = await openPage(null, switches)
  open(answer)
  return { answer, asker, picker: await asker.openTop() }
}
/**
 * A false allowSave stands for a review under way; `switches` lets a case change what the host
 * answers.
 */
const askForCompany = (keyword = '', allowSave = true, switches?: TestSwitches) =>
  ask(answer => showCompanySug('1', keyword, false, false, 'editor', answer, {}, allowSave), switches)

const type = async (page: OpenedPage, label: string, value: string) =>
  fireEvent.change(await page.findByLabelText(label), { target: { value } })
const press = async (page: OpenedPage, text: string) => fireEvent.click(await page.findByText(text))
const isOpen = ({ host, react_id }: OpenedPage) => host.pages.pages.some(page => page.react_id === react_id)
/**
 * Waits, because a page may close some time after the tap that causes it.
 */
const closes = (page: OpenedPage) => waitFor(() => expect(isOpen(page)).toBe(false))
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text

test('a company is found without the blanks, and answers with its id', async () => {
  const { picker, answer } = await askForCompany()
  await type(picker, '公司名称', '粟 光')
  await press(picker, '粟光')
  await closes(picker)
  await waitFor(() => expect(answer).toHaveBeenCalledOnce())
  // The row is found by '粟光' although '粟 光' was typed, and the answer holds the company's full
  // name with its id.
  expect(answer).toHaveBeenCalledWith(null, expect.objectContaining({ title: '合肥粟光微电子有限公司', cid: 311 }))
})

test('a name that nobody knows is judged first, and in doubt the member decides', async () => {
  const { picker, answer } = await askForCompany()
  await type(picker, '公司名称', '违规公司')
  await press(picker, '完成')
  // A refused name only brings a toast. The doubtful one typed next brings a question: '重新输入'
  // leaves the picker open, and '确认保存' closes it.
  await waitFor(() => expect(toast(picker)).toContain('不符合填写规范'))
  await type(picker, '公司名称', '可疑公司')
  await press(picker, '完成')
  await answerHost(picker.host, '重新输入')
  expect(isOpen(picker)).toBe(true)
  await press(picker, '完成')
  await answerHost(picker.host, '确认保存')
  await closes(picker)
  await waitFor(() => expect(answer).toHaveBeenCalledOnce())
  // A name of the member's own has no company behind it, hence cid 0; checkFieldPass tells the
  // asker that the judging is done.
  expect(answer.mock.calls[0]?.[1]).toMatchObject({ title: '可疑公司', cid: 0, checkFieldPass: true })
})

test('while a review is under way only known names can be chosen', async () => {
  const { picker } = await askForCompany('', false)
  // Nothing is typed yet, so the check for an empty field speaks before allowSave is looked at.
  await press(picker, '完成')
  await waitFor(() => expect(toast(picker)).toBe('请输入或选择公司名称'))
  await type(picker, '公司名称', '白塔咨询')
  await press(picker, '完成')
  await waitFor(() => expect(toast(picker)).toBe('经历内容审核中，请勿频繁修改'))
  expect(isOpen(picker)).toBe(true)
})

// Both ways out leave without a choice. The asker must stop listening then, or the company chosen
// in the second picker would reach the first asker's callback too.
test.each([
  ['the back button', (picker: OpenedPage) => picker.host.back()],
  ['a name that stays', (picker: OpenedPage) => press(picker, '完成')],
])('after %s the next choice is not for who asked', async (_, leave) => {
  const { picker, answer, asker } = await askForCompany('白塔咨询')
  await leave(picker)
  await closes(picker)
  const next = vi.fn()
  showCompanySug('1', '', false, false, 'editor', next)
  const second = await asker.openTop()
  await type(second, '公司名称', '鹿栈')
  await press(second, '鹿栈')
  await waitFor(() => expect(next).toHaveBeenCalledOnce())
  expect(answer).not.toHaveBeenCalled()
})

test('a name that was still being judged when the member left is not for the next who asks', async () => {
  // Holds back the reply to the name check until judge is called, so the member can leave while it
  // is pending.
  let judge = () => {}
  const judged = new Promise<void>(done => {
    judge = done
  })
  const { picker, asker } = await askForCompany('', true, {
    answer: (path, reply) => (path.includes('batch_check_field') ? judged.then(() => reply) : reply),
  })
  await type(picker, '公司名称', '可疑公司')
  await press(picker, '完成')
  await picker.host.back()
  await closes(picker)
  const next = vi.fn()
  showCompanySug('1', '', false, false, 'editor', next)
  // The verdict arrives after the next asker has begun to wait, which is the moment when it could
  // be taken for that asker's answer.
  judge()
  const second = await asker.openTop()
  await type(second, '公司名称', '鹿栈')
  await press(second, '鹿栈')
  await waitFor(() => expect(next).toHaveBeenCalled())
  // Comparing the whole list of calls shows that the doubtful name did not come first. The empty
  // overlays show that its question was not asked over the second picker either.
  expect(next.mock.calls).toEqual([[null, expect.objectContaining({ cid: 301 })]])
  expect(asker.host.overlays.shown).toEqual([])
})

test('a school that is not in the list is submitted, and stands in the field', async () => {
  const { picker, answer, asker } = await ask(answer => showSchoolSug('1', '', 'editor', answer))
  // The field is still empty here: schools are listed before anything is typed.
  await picker.findByText('北野大学')
  await type(picker, '学校名称', '北野大学分校')
  await press(picker, '创建这个词条')
  const entry = await asker.openTop()
  await press(entry, '提交')
  await closes(entry)
  await closes(picker)
  // One answer arrives, though two broadcasts leave the page that submits.
  expect(answer.mock.calls).toEqual([[null, { title: '北野大学分校', sid: undefined, school_entry_censor_id: 8801 }]])
})

test('a late answer to what was typed before does not replace the newer one', async () => {
  const answers: Record<string, (list: string[]) => void> = {}
  // Files each search's resolver under its text, so the case can answer the searches in any order.
  const find = (text: string) => new Promise<string[]>(answer => Object.assign(answers, { [text]: answer }))
  const { result } = renderHook(() => useSuggestions(find, '旧'))
  act(() => result.current.type(''))
  // The newer search, for '', is answered first and the older one for '旧' second; the list must
  // still be the newer one.
  await act(async () => answers['']?.(['新的']))
  await act(async () => answers.旧?.(['旧的']))
  expect(result.current.list).toEqual(['新的'])
})

test('subjects are asked for by school, with the login of a registration', () => {
  const route = { schoolId: 12, schoolName: '北野大学', tmp_u: 7, tmp_access_token: 'abc' }
  // An empty u means no login, so tmp_u 7 and its token are signed into the address. Numbers come
  // back as strings, 12 as '12', because they pass through the URL.
  const url = new URL(getProfileSugFetchUrl('department', '法', route, { u: '' }))
  expect(Object.fromEntries(url.searchParams)).toEqual({
    query: '法',
    school_id: '12',
    school_name: '北野大学',
    frm: 'profile_sug',
    u: '7',
    access_token: 'abc',
  })
  expect(getProfileSugFetchUrl('unknown', '法', route, { u: '' })).toBe('')
})

// The keyword is needed here: a free page sends no search for an empty field, so no damaged reply
// would reach it. The school page below searches at once and needs none.
testDamagedReplies('search/web/suggest', answer =>
  openPage('ProfileSugPage?sug_type=company&init_keyword=鹿', { answer }),
)
testDamagedReplies('sug/school_fullname', answer => openPage('SchoolSugPage', { answer }))
// This address is asked when the page opens, so no tap is needed.
testDamagedReplies('sug/school_entry_state', answer => openPage('CreateSchoolEntry?entry=北野大学分校', { answer }))
