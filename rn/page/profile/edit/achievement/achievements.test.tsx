/*
 * Walks through the achievement pages as a member would: taps texts, fills in sheets and pickers,
 * and then looks at toasts, open pages and logged requests. Several pages are open at once, so the
 * helpers take the page in which they are to look. The two long tests follow one project and one
 * certificate from an account that has none; the short ones cover odd replies and the search.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { linesOf } from '@/page/profile/edit/achievement/certificateNames'

/**
 * Undefined while no toast is shown, so tests wait for the text and do not read it at once.
 */
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text
/**
 * Compared by react_id, which tells this very page from another one of the same kind.
 */
const isOpen = ({ host, react_id }: OpenedPage) => host.pages.pages.some(page => page.react_id === react_id)
const press = async (page: OpenedPage, name: string | RegExp) => fireEvent.click(await page.findByText(name))
/** A double tap opens one page. */
async function openBy(page: OpenedPage, name: string | RegExp) {
  const { pages } = page.host.pages
  // Kept as a number before the taps, so the comparison holds whether the array of pages is
  // changed in place or replaced.
  const before = pages.length
  // Found once, so that both taps go to the same element with no wait between them.
  const way = await page.findByText(name)
  fireEvent.click(way)
  fireEvent.click(way)
  const opened = await page.openTop()
  expect(page.host.pages.pages).toHaveLength(before + 1)
  return opened
}
/**
 * Counts how often a path was asked for, which shows whether a double tap was sent twice.
 */
const requests = ({ host }: OpenedPage, path: string) => host.log.entries.filter(({ title }) => title.includes(path))

/**
 * The title of a row can be found more than once, and the first match is tapped. The input on the
 * sheet is then found by a label with the same text.
 */
async function write(page: OpenedPage, row: string, value: string) {
  fireEvent.click((await page.findAllByText(row))[0] as Element)
  fireEvent.change(await page.findByLabelText(row), { target: { value } })
  await press(page, '确定')
}

/**
 * Takes one text for each wheel, from the first wheel on.
 */
async function pick(page: OpenedPage, row: string, ...texts: string[]) {
  await press(page, row)
  // Throwing makes waitFor try again until the picker is there, and it narrows the type for the
  // code below.
  const picker = await waitFor(() => {
    const [shown] = page.host.overlays.shown
    if (shown?.kind !== 'picker') throw new Error('No picker')
    return shown
  })
  // A wheel is asked with the choices before it, as its texts may depend on them: for '2024年' and
  // '3月' the first gets [] and the second ['2024年']. A text or wheel that is not there gives -1.
  const places = texts.map((text, at) => picker.wheels[at]?.(texts.slice(0, at)).indexOf(text) ?? -1)
  page.host.overlays.close(picker, () => picker.onPick(places, texts))
}

// The order matters: the project written first is the one that is edited and then deleted, and as
// it is the only one, deleting it empties the list.
test('a project is written, changed and deleted, and the profile follows', async () => {
  const profile = await openPage('ContactDetail', { account: 'newcomer' })
  const editor = await openBy(profile, /添加你的项目成就/)
  await write(editor, '项目名称', '校报改版')
  // The name is filled in and the role is not, so the check has to ask for the role.
  await press(editor, '保存')
  await waitFor(() => expect(toast(editor)).toBe('请填写担任角色'))
  await write(editor, '担任角色', '主编')
  await pick(editor, '开始时间', '2024年', '3月')
  await pick(editor, '结束时间', '至今')
  fireEvent.change(editor.getByLabelText('项目描述'), { target: { value: '从八版减到四版，多了一倍读者。' } })
  await press(editor, '保存')
  // A second tap right after the first. The count of one request below also shows that the refused
  // save before sent nothing.
  fireEvent.click(editor.getByText('保存'))
  await profile.findByText('校报改版')
  expect([isOpen(editor), requests(profile, 'add_user_project').length]).toEqual([false, 1])

  const list = await openBy(profile, '项目成就')
  const again = await openBy(list, '校报改版')
  await write(again, '担任角色', '总编辑')
  await press(again, '保存')
  await list.findByText(/总编辑/)

  // This row was tapped before, so the clock is moved on to keep the next tap from being taken for
  // a repeat.
  passTime(1000)
  await press(list, '校报改版')
  const remove = await (await profile.openTop()).findByText('删除')
  fireEvent.click(remove)
  fireEvent.click(remove)
  // Waits until a question is shown at all; only then does the count of exactly one say that the
  // second tap added none.
  await expect.poll(() => profile.host.overlays.shown.length).toBeGreaterThan(0)
  expect(profile.host.overlays.shown).toHaveLength(1)
  await answerHost(profile.host)
  // With its last project gone the list closes by itself, and the profile below offers adding one
  // again.
  await waitFor(() => expect(isOpen(list)).toBe(false))
  expect(toast(profile)).toBe('没有项目了')
  expect(isOpen(profile)).toBe(true)
  await profile.findByText(/添加你的项目成就/)
})

// Goes both ways to a name in one editor, so the written name also has to replace the one from the
// list.
test('a certificate takes a name from the list or one of my own, and a refusal loses nothing', async () => {
  const below = await openPage('CertificateListPage', { account: 'newcomer' })
  const editor = await openBy(below, '添加')
  await press(editor, '保存')
  await waitFor(() => expect(toast(editor)).toBe('请选择资质证书'))
  await press(editor, '证书名称')
  // The page that was opened last is the one with the names, whichever page it is asked through.
  await press(await below.openTop(), '人力资源管理师')
  await editor.findByText('人力资源管理师')

  await press(editor, '证书名称')
  const names = await below.openTop()
  await press(names, '自定义添加证书')
  const sheet = await below.openTop()
  // A name that the save will refuse, though it is accepted on the sheet.
  fireEvent.change(await sheet.findByLabelText('自定义添加证书'), { target: { value: '违规证书' } })
  await press(sheet, '确定')
  await editor.findByText('违规证书')
  // One confirmation closes both the input page and the page with the names, which leaves the
  // editor on top.
  expect([isOpen(names), isOpen(sheet)]).toEqual([false, false])
  await press(editor, '保存')
  await waitFor(() => expect(toast(editor)).toContain('不符合填写规范'))
  // After the refusal the editor is still open with the name in it. getByText throws when the text
  // is missing, so the search itself is the real test here.
  expect([isOpen(editor), editor.getByText('违规证书') !== null]).toEqual([true, true])
})

// [] is a readable list with nothing in it and shows the empty text; '无' is no list and has to
// offer another try. In neither case may the page go on loading.
test.each([
  ['an empty list', [], '还没有添加'],
  ['nothing that can be read', '无', '点击重试'],
])('certificates of which the server sends %s do not load for ever', async (_what, data, words) => {
  const page = await openPage('CertificateListPage', {
    // Replaces the reply of this one path and lets the others through unchanged.
    answer: (path, reply) => (path.includes('get_user_certificate') ? { result: 'ok', data } : reply),
  })
  await page.findByText(words)
})

test('only fields with a match keep their heading', () => {
  const sections = [
    { name: '管理', list: ['PMP', 'NPDP'] },
    { name: '语言', list: ['翻译'] },
  ]
  // Upper and lower case do not matter, NPDP falls out because it does not contain the word, and
  // 语言 goes together with its only name.
  expect(linesOf(sections, 'pmp').map(({ name }) => name)).toEqual(['管理', 'PMP'])
})

// Each path is tried on the page that shows its data; the two lists are opened for a given member.
testDamagedReplies('get_user_project', answer => openPage('ProjectListPage?uid=1005', { answer }))
testDamagedReplies('get_user_certificate', answer => openPage('CertificateListPage?uid=1005', { answer }))
testDamagedReplies('certificate_names', answer => openPage('SelectCertificatePage', { answer }))
