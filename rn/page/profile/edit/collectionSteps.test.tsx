/*
 * Drives the profile's step forms as a member would and checks what they report, show and store.
 * The first two tests mount the work and education steps side by side with the same two callbacks,
 * so the page name passed to each callback tells the steps apart. Choices made on other pages
 * arrive as host events, while dates and degrees go through the host's picker overlay. What was
 * saved is then read back through the member's own record. Since the callbacks are shared by the
 * tests, they are cleared before a form is mounted.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent, waitFor, within } from '@testing-library/react'
import { View } from 'react-native'
import { expect, test, vi } from 'vitest'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { EducationStepForm, WorkStepForm } from '@/page/profile/edit/collectionSteps'

const done = vi.fn()
const next = vi.fn()
const step = { changeDone: done, scrollToNextPage: next }

/**
 * Clearing comes before the mount because a step may report as soon as it opens. Waiting for the
 * company's name makes sure the stored job is on screen before a test goes on.
 */
async function openSteps() {
  done.mockClear()
  next.mockClear()
  const page = await openPage(
    <>
      <View testID="work">
        <WorkStepForm {...step} id={10013} pageName="work" isDone />
      </View>
      <View testID="education">
        <EducationStepForm {...step} pageName="education" isDone />
      </View>
    </>,
  )
  await page.findByText('杭州慢递网络有限公司')
  return { page, work: within(page.getByTestId('work')), education: within(page.getByTestId('education')) }
}

const toast = ({ host }: OpenedPage) => host.overlays.toast?.text
const studies = async () => (await getMyInfoPromise())?.education ?? []

test('of two steps each hears its own answers, and saved twice there is one entry', async () => {
  const { page, work, education } = await openSteps()
  await waitFor(() => expect(done).toHaveBeenCalledWith(false, 'education'))

  const finish = () => fireEvent.click(education.getByText(/^(完成|保存修改)$/))
  const colours = () =>
    ['学校名称', '专业名称', '入学时间', '毕业时间'].map(hint => getComputedStyle(education.getByText(hint)).color)
  const [unmarked] = colours()
  // Two presses at the same moment colour the empty rows but bring no toast; the press after the
  // clock has moved on by a second does.
  finish()
  finish()
  expect(colours()).not.toContain(unmarked)
  expect(toast(page)).toBeUndefined()
  passTime(1000)
  finish()
  await expect.poll(() => toast(page)).toBe('请先完善你的学历信息')

  fireEvent.click(education.getByText('学校'))
  await waitFor(() => expect(page.host.pages.pages).toHaveLength(2))
  const data = { sug_type: 'school', text: '白塔小学', sid: 9 }
  page.host.raise('action.to.webview', { action: 'ProfileSearchSugChoose', data })
  page.host.pages.close()
  await education.findByText('白塔小学')
  const major_id = [{ code: '301', name: '品牌策划', level: 1 }]
  page.host.raise('action.to.webview', { action: 'major/v2', source: 'editEduExpHOC', major_id })
  await education.findByText('品牌策划')
  // The school and the major were announced to the whole page, so the work step beside it must
  // still show its own job.
  work.getByText('产品 · 产品经理')
  work.getByText('杭州慢递网络有限公司')

  // Waits until the host shows a picker, then answers as its wheels would. Each wheel is asked for
  // its labels given the texts chosen before it: for 2001年 and 9月 the first gets an empty list and
  // the second gets 2001年. A missing label gives -1.
  const pick = async (open: HTMLElement, ...texts: string[]) => {
    fireEvent.click(open)
    const picker = await waitFor(() => {
      const [shown] = page.host.overlays.shown
      if (shown?.kind !== 'picker') throw new Error('No picker')
      return shown
    })
    const places = texts.map((text, at) => picker.wheels[at]?.(texts.slice(0, at)).indexOf(text) ?? -1)
    page.host.overlays.close(picker, () => picker.onPick(places, texts))
  }
  await pick(education.getByText('学历'), '小学')
  await education.findByText('小学')
  // A major was chosen above, yet its row must go once the degree is primary school.
  expect(education.queryByText('专业')).toBeNull()
  await pick(education.getByLabelText('入学时间'), '2001年', '9月')
  await education.findByText('2001-9')
  await pick(education.getByLabelText('毕业时间'), '2007年', '6月')
  await education.findByText('2007-6')

  const before = (await studies()).length
  passTime(1000)
  finish()
  await waitFor(() => expect(done).toHaveBeenLastCalledWith(true, 'education'))
  await waitFor(() => expect(next).toHaveBeenCalledOnce())
  // Without this the first save's report would satisfy the wait after the second one, and the
  // count of entries might be read too early.
  done.mockClear()
  passTime(1000)
  finish()
  await waitFor(() => expect(done).toHaveBeenLastCalledWith(true, 'education'))
  expect(await studies()).toHaveLength(before + 1)
  expect(page.host.pages.pages).toHaveLength(1)
})

test('the back button asks while either step has something to lose', async () => {
  const { page, work } = await openSteps()
  const position_type = { code: '9', name: '数据产品' }
  page.host.raise('action.to.webview', { action: 'broadcast_position_type', data: { position_type } })
  await work.findByText('数据产品')
  page.host.back()
  await waitFor(() => expect(page.host.overlays.shown[0]).toMatchObject({ message: '内容尚未保存，确认放弃吗' }))
})

test('the month of the first job is asked for, and stands in the own record once it is saved', async () => {
  const page = await openPage('ProfilePageSwitch?pageName=work_time')
  // Nothing is chosen yet, so pressing save must leave the page open.
  fireEvent.click(await page.findByText('保存'))
  expect(page.host.pages.pages).toHaveLength(1)
  fireEvent.click(page.getByText('请选择'))
  await waitFor(() => expect(page.host.overlays.shown[0]?.kind).toBe('picker'))
  const [picker] = page.host.overlays.shown
  if (picker?.kind !== 'picker') throw new Error('No picker')
  page.host.overlays.close(picker, () => picker.onPick([0, 0], ['2015年', '7月']))
  // The month may be written with or without its leading zero, so 2015-7 and 2015-07 both pass.
  await page.findByText(/^2015-0?7$/)
  fireEvent.click(page.getByText('保存'))
  await waitFor(() => expect(toast(page)).toBe('保存成功'))
  expect((await getMyInfoPromise())?.first_work_time).toMatch(/^2015-0?7$/)
})

test('a step whose studies are gone is not done, and asks for new ones', async () => {
  done.mockClear()
  // The id belongs to no stored studies: though isDone is passed, the step has to report false and
  // show empty rows.
  const page = await openPage(<EducationStepForm {...step} id={99999} pageName="education" isDone />)
  await waitFor(() => expect(done).toHaveBeenCalledWith(false, 'education'))
  await page.findByText('学校名称')
  fireEvent.click(page.getByText('完成'))
  passTime(1000)
  fireEvent.click(page.getByText('完成'))
  await expect.poll(() => toast(page)).toBe('请先完善你的学历信息')
})
