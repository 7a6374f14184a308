/*
 * Drives the pickers of industry and direction through their openers and looks at what comes back.
 * Asker plays the page that waits and hands what it hears to a mock; ask opens it first and the
 * picker after it. The tests tap by visible text, wait until the picker has left the host and then
 * compare the mock's calls, since an answer checked while the page is still open could be checked
 * too early.
 */
import { countRenders } from '@test/countRenders'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { openEditMajor } from '@/core/navigation/openers/openEditMajor'
import { openEditProfession } from '@/core/navigation/openers/openEditProfession'
import { type ProfessionEdit, useProfessionMajorEvents } from '@/page/profile/edit/profession/useProfessionMajorEvents'

function Asker({ apply }: { apply: (edit: ProfessionEdit) => void }) {
  // The same name is given to the openers as source by the tests that expect an answer.
  useProfessionMajorEvents(apply, '', 'asker')
  return null
}

/** Opens a picker from a page that waits for its answer. */
async function ask(open: () => void, switches?: TestSwitches) {
  const apply = vi.fn<(edit: ProfessionEdit) => void>()
  // The asker has to be there before open runs, or nobody would listen for the answer.
  const asker = await openPage(<Asker apply={apply} />, switches)
  open()
  return { apply, picker: await asker.openTop(), asker }
}

const press = async (page: OpenedPage, ...names: string[]) => {
  // One name after the other: findByText waits for what the tap before has brought up, and fails
  // if a name is there twice.
  for (const name of names) fireEvent.click(await page.findByText(name))
}
/**
 * Asks the host's list of pages and not what is drawn, so a page counts as closed once the host
 * has dropped it.
 */
const isOpen = ({ host, react_id }: OpenedPage) => host.pages.pages.some(page => page.react_id === react_id)
const closes = (page: OpenedPage) => waitFor(() => expect(isOpen(page)).toBe(false))

/**
 * A path from broad to narrow: the industry first, then the finer one below it.
 */
const bank = [{ code: '02' }, { code: '0202' }]

test('an industry that is tapped twice answers once, and closes the page', async () => {
  const { picker, apply } = await ask(() => openEditProfession([], { source: 'asker', noStudent: true }))
  const offices = await picker.findByText('政府/事业单位')
  fireEvent.click(offices)
  // Follows without a wait, as in a double tap; if it counted, the entry would close and 机关 could
  // not be found.
  fireEvent.click(offices)
  expect(picker.queryByText('学生')).toBeNull()
  const office = await picker.findByText('机关')
  fireEvent.click(office)
  fireEvent.click(office)
  await closes(picker)
  const profession = [
    { code: '20', name: '政府/事业单位', level: 1 },
    { code: '2001', name: '机关', level: 2 },
  ]
  // Compares the whole list of calls, so a second answer would fail here. The nesting is one call,
  // its one argument, and in that a list of paths.
  expect(apply.mock.calls).toEqual([[{ type: 'profession', profession: [profession] }]])
})

test('the industry that was there before is no answer', async () => {
  const { picker, apply } = await ask(() => openEditProfession(bank, { source: 'asker' }))
  await picker.findByText('银行')
  await press(picker, '保存')
  await closes(picker)
  expect(apply).not.toHaveBeenCalled()
})

test('an industry alone is not enough, unless it has nothing below it or is that of students', async () => {
  const { picker, apply } = await ask(() => openEditProfession([], { source: 'asker' }))
  await picker.findByText('金融')
  await press(picker, '保存')
  // With nothing chosen the refusal is a toast; once 金融 is open, it is the hint above its chips.
  await waitFor(() => expect(picker.host.overlays.toast?.text).toBe('请选择所在的行业'))
  await press(picker, '金融', '保存')
  await picker.findByText('还未选择细分行业')
  expect(isOpen(picker)).toBe(true)
  // Students have an answer of a single step, code 19, with no finer one after it.
  await press(picker, '学生', '保存')
  await closes(picker)
  expect(apply.mock.calls[0]?.[0]).toMatchObject({ profession: [[{ code: '19' }]] })
})

test('a tap draws the row that opens and the one that closes', async () => {
  const { picker } = await ask(() => openEditProfession(bank))
  const row = await picker.findByText('教育')
  // The two are 银行's entry, which closes, and 教育. A prop that changed with each render would raise
  // the number to that of the rows.
  expect((await countRenders(() => fireEvent.click(row))).TreeRow).toBe(2)
})

test('a direction follows the industry, and its answer reaches who asked for both', async () => {
  const { picker, apply, asker } = await ask(() => openEditProfession([], { source: 'asker', nextMajor: true }))
  await press(picker, '文化传媒')
  // Taken from the asker's side, as the picker closes once the next page has been opened.
  const majors = await asker.openTop()
  await closes(picker)
  await press(majors, '设计', '原画')
  await closes(majors)
  // Index 1, because the industry has answered first. The finer direction stays out of the major
  // path and comes as a tag of its own.
  expect(apply.mock.calls[1]?.[0]).toEqual({
    type: 'major',
    hasSubMajor: true,
    major: [[{ code: '103', name: '设计', level: 1 }]],
    subMajors: [{ tag_name: '原画', mj_code: '10303' }],
  })
})

test('a direction without finer ones is chosen with one tap, and who insists goes without a finer one', async () => {
  const translation = await ask(() => openEditMajor([], [], { source: 'asker' }))
  await press(translation.picker, '翻译')
  await closes(translation.picker)
  expect(translation.apply.mock.calls[0]?.[0]).toMatchObject({ hasSubMajor: false, major: [[{ code: '108' }]] })

  // The same 设计 that has finer ones closes the page at once here, without 保存.
  const studies = await ask(() => openEditMajor([], [], { source: 'asker', openSubMajorPage: false }))
  await press(studies.picker, '设计')
  await closes(studies.picker)

  // readMajorRoute keeps '1,2' as one code, which fits no single finer direction, so 设计 opens with
  // none chosen.
  const design = await ask(() => openEditMajor([], [{ code: '103' }], { source: 'asker', selectSubMajorIds: '1,2' }))
  await design.picker.findByText('原画')
  await press(design.picker, '保存')
  await design.picker.findByText('还未选择细分方向')
  // The first save brought the hint, the second goes through; hasSubMajor then stays true while
  // subMajors is undefined.
  await press(design.picker, '保存')
  await closes(design.picker)
  expect(design.apply.mock.calls[0]?.[0]).toMatchObject({ hasSubMajor: true, subMajors: undefined })
})

test('a direction that is not in the tree stays, until the member gives it up', async () => {
  const untouched = await ask(() => openEditMajor([], [{ code: '999' }], { source: 'asker' }))
  await untouched.picker.findByText('设计')
  await press(untouched.picker, '保存')
  await closes(untouched.picker)
  expect(untouched.apply).not.toHaveBeenCalled()

  // Here 103 is chosen from the start, so the tap on 设计 takes it back. Saving then answers with an
  // empty list, which differs from no answer at all.
  const { picker, apply } = await ask(() => openEditMajor([], [{ code: '103' }], { source: 'asker' }))
  await press(picker, '设计', '保存')
  await closes(picker)
  expect(apply.mock.calls[0]?.[0]).toMatchObject({ major: [] })
})

test('a direction whose finer ones come after the member has left is no answer', async () => {
  // Does nothing until the held request has been made; from then on it lets the reply through.
  let arrive = () => {}
  const late = (reply: unknown) =>
    new Promise(done => {
      arrive = () => done(reply)
    })
  const { picker, apply, asker } = await ask(() => openEditMajor([], [], { source: 'asker' }), {
    answer: (path, reply) => (path.includes('get_major_tags') ? late(reply) : reply),
  })
  await press(picker, '翻译')
  // Leaves while the finer directions are still on their way, so the reply finds the page gone.
  picker.host.pages.close(picker.react_id)
  await closes(picker)
  arrive()
  openEditMajor([], [], { source: 'asker', openSubMajorPage: false })
  await press(await asker.openTop(), '设计')
  await waitFor(() => expect(apply).toHaveBeenCalled())
  // The second picker's answer marks the time by which a late one would show. The one call must
  // carry 103; an answer for 翻译 would have been a call more.
  expect(apply.mock.calls).toEqual([[expect.objectContaining({ major: [[expect.objectContaining({ code: '103' })]] })]])
})

testDamagedReplies('profession_with_predict', answer => openPage('ProfessionPickerPage', { answer }))
// Opened with a direction already chosen, so a damaged tree also meets a code that has to be found
// in it.
testDamagedReplies('user/v5/major', answer => openPage('MajorV2?select_majorid=101', { answer }))
