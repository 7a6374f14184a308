/*
 * The whole life of the publishing form is played through against a simulated host and server:
 * drafts, checks, sending, pickers, closing, reopening and deleting. Tests mostly open a list page
 * first and forms above it, since a form has to be able to close. A custom answer function can
 * replace single replies or count requests. Expectations are read from what a member would notice:
 * texts on the page, toasts and dialogs.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { KeltoNative } from '@/core/host/KeltoNative'
import { positionsChanged } from '@/page/recruit/positionsChanged'
import { jobFieldFilled } from '@/page/recruit/publish/data/fieldPages'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'

/**
 * For tests that stay on the form; it is opened directly, with no page beneath it.
 */
const form = 'PublishJobForm?fr=job_recruitor'
const offer = '检测到你有未填写完的职位，是否要继续上次的编辑？'

const tap = async (page: OpenedPage, text: string) => {
  // The clock moves on first, so that this tap is not taken for a repetition of the one before.
  passTime(1000)
  fireEvent.click(await page.findByText(text))
}
const dialog = ({ host }: OpenedPage) => {
  const top = host.overlays.shown.at(-1)
  return top?.kind === 'dialog' ? top : undefined
}
/** Presses a button of the host's dialog, once that is there. */
const answerDialog = async (page: OpenedPage, title: string, text: string) => {
  await vi.waitFor(() => expect(dialog(page)?.title).toBe(title))
  const top = dialog(page)
  // The host closes the dialog and gets the handler of the button with this text, as after a real
  // press.
  act(() => top && page.host.overlays.close(top, top.buttons.find(button => button.text === text)?.onPress))
}
const hears = (page: OpenedPage, text: string) => vi.waitFor(() => expect(page.host.overlays.toast?.text).toBe(text))
const fill = (page: OpenedPage, params: JobParams) =>
  act(async () => {
    jobFieldFilled.send({ react_id: page.react_id, params })
    await hostAnswers()
  })

/**
 * Complete enough to be sent. The keywords are joined by a comma here but are shown with "、".
 */
const whole: JobParams = {
  position: '版面设计师',
  position_type: '设计,视觉,视觉设计师',
  work_time: 3,
  degree: 1,
  salary_min: 15,
  salary_max: 25,
  salary_share: 14,
  industry: '0101',
  description: '把字排好。',
  position_keyword: '双休,有猫',
}

/**
 * A route with an ejid opens an existing position; the default one opens an empty form.
 */
const openAgain = async (page: OpenedPage, route = 'fr=job_recruitor') => {
  act(() => page.host.open(`vornkelto://rct?component=PublishJobForm&${route}`))
  return page.openTop()
}
const leave = async (page: OpenedPage) => {
  passTime(1000)
  fireEvent.click(await page.findByLabelText('返回'))
}
/**
 * A page counts as closed once its react_id is gone from the host's pages.
 */
const closes = (page: OpenedPage) =>
  vi.waitFor(() => expect(page.host.pages.pages.map(({ react_id }) => react_id)).not.toContain(page.react_id))

test('a form left halfway is offered again, published once by two taps, and then forgotten', async () => {
  const sent: string[] = []
  // Notes each request for a new position and lets the server's own reply through.
  const answer = (path: string, reply: unknown) => {
    if (path.includes('add_job?')) sent.push(path)
    return reply
  }
  // A host's last page stays.
  const home = await openPage('JobListPage', { account: 'recruiter', answer })
  const first = await openAgain(home)
  await first.findByText('发布')
  await fill(first, whole)
  await leave(first)
  await answerDialog(first, '职位还没有发布', '离开')
  await closes(first)

  const second = await openAgain(first)
  await answerDialog(second, offer, '继续编辑')
  await second.findByText('版面设计师')
  await second.findByText('15-25k')
  // The clock is moved once for both clicks, so they fall on the same moment and should send one
  // request.
  passTime(1000)
  const button = await second.findByText('发布')
  fireEvent.click(button)
  fireEvent.click(button)
  await hears(second, '发布成功')
  await closes(second)
  expect(sent).toHaveLength(1)

  // Opened by its ejid, the position comes from the server rather than from the draft: 15 and 25
  // read "15-25k", a share of 14 reads "薪资14月".
  const stored = await openAgain(first, 'ejid=job-63001')
  for (const text of ['版面设计师', '视觉设计师', '15-25k', '薪资14月', '双休、有猫', '把字排好。'])
    await stored.findByText(text)
  await leave(stored)
  await closes(stored)
  const next = await openAgain(first)
  await next.findByText('发布')
  // Gives a dialog the time to appear, without which its absence would prove nothing.
  await hostAnswers()
  expect(dialog(next)).toBeUndefined()
})

test('who leaves while the position is on its way is offered no draft of it', async () => {
  // Holds the reply back. The argument is ignored: the resolver set below passes on the reply it
  // was given.
  let arrive = (_reply: unknown) => {}
  const answer = (path: string, reply: unknown) =>
    path.includes('add_job?') ? new Promise(resolve => (arrive = () => resolve(reply))) : reply
  const home = await openPage('JobListPage', { account: 'recruiter', answer })
  const first = await openAgain(home)
  await first.findByText('发布')
  await fill(first, whole)
  await tap(first, '发布')
  await leave(first)
  // The form closes without a question, as the position is already being sent.
  await closes(first)

  const second = await openAgain(home)
  await second.findByText('发布')
  await hostAnswers()
  // While a position is on its way offerDraft declines, since its draft may be published any
  // moment.
  expect(dialog(second)).toBeUndefined()
  arrive(undefined)
  await hears(second, '发布成功')
  await leave(second)
  // Even a form in which nothing was typed asks before it closes.
  await answerDialog(second, '职位还没有发布', '离开')
  await closes(second)
  const third = await openAgain(home)
  await third.findByText('发布')
  await hostAnswers()
  // The second form was left untouched, so the draft still belonged to the first and went with its
  // success.
  expect(dialog(third)).toBeUndefined()
})

// A draft without a member's id counts as one's own. The last text is cut off and cannot be
// parsed, which has to end in no offer, not in an error.
test.each<[what: string, kept: string, isOffered: boolean]>([
  ['one’s own', JSON.stringify({ position: '编辑', company: '别家', u: '1003' }), true],
  ['one that names nobody', JSON.stringify({ position: '编辑', company: '别家' }), true],
  ['another member’s', JSON.stringify({ position: '编辑', u: '1001' }), false],
  ['an unreadable one', '{"position":', false],
])('of drafts, %s', async (_what, kept, isOffered) => {
  const page = await openPage('JobListPage', { account: 'recruiter' })
  KeltoNative.putCache?.('pre_save_job_data', kept)
  await hostAnswers()
  const opened = await openAgain(page)
  await opened.findByText('发布')
  await hostAnswers()
  expect(dialog(opened)?.title).toBe(isOffered ? offer : undefined)
  if (!isOffered) return
  await answerDialog(opened, offer, '继续编辑')
  await opened.findByText('编辑')
  // A draft brings nobody another company.
  await opened.findByText('鹿栈数据')
  // Checked after the own company is on the page, when the draft has surely been filled in.
  expect(opened.queryByText('别家')).toBeNull()
})

test('what is missing is marked and nothing is sent; a refusal and a lost answer lose nothing', async () => {
  // Read anew at each request, so the test changes the server's behaviour by assigning to it.
  let reply: unknown = { result: 'error', error_msg: '职位名称含有敏感词' }
  let sent = 0
  const answer = (path: string, known: unknown) => {
    if (!path.includes('add_job?')) return known
    // Counted before the throw: a request whose answer is lost was sent all the same.
    sent += 1
    if (reply === 'lost') throw new Error('connection lost')
    return reply
  }
  const home = await openPage('JobListPage', { account: 'recruiter', answer })
  const page = await openAgain(home)
  await page.findByText('发布')
  await tap(page, '发布')
  await hears(page, '请填写职位名称')
  // The toast names the first missing field, while the others are marked on the page.
  await page.findByText('请填写职位描述')
  expect(sent).toBe(0)

  await fill(page, whole)
  // Filling a field takes its mark away without another try at sending.
  expect(page.queryByText('请填写职位描述')).toBeNull()
  await tap(page, '发布')
  await hears(page, '职位名称含有敏感词')
  reply = 'lost'
  await tap(page, '发布')
  await hears(page, '没有收到发布结果，请先到职位管理查看是否已发布')
  await page.findByText('版面设计师')
  // It may be published: it goes out again only after a yes.
  await tap(page, '发布')
  await answerDialog(page, '确定再次发布吗？', '取消')
  await hostAnswers()
  // One refused and one lost request; the third tap stopped at the question.
  expect(sent).toBe(2)

  // A draft knows that, too.
  await leave(page)
  await closes(page)
  const again = await openAgain(home)
  await answerDialog(again, offer, '继续编辑')
  await again.findByText('版面设计师')
  await tap(again, '发布')
  // This form has sent nothing itself. It asks because the draft brought the doubt along.
  await answerDialog(again, '确定再次发布吗？', '取消')
})

test('the pickers of the requirements follow one another, and stop once all are chosen', async () => {
  const page = await openPage(form, { account: 'recruiter' })
  const pick = async (title: string, ...places: number[]) => {
    // The picker must be the topmost overlay and bear the expected title, so a wrong order fails
    // here.
    await vi.waitFor(() => expect(page.host.overlays.shown.at(-1)).toMatchObject({ kind: 'picker', title }))
    const top = page.host.overlays.shown.at(-1)
    // Places are positions on the wheels, not values: 14, 4 and 1 give 15-20k and 13 months.
    if (top?.kind === 'picker') act(() => page.host.overlays.close(top, () => top.onPick(places, [])))
  }
  await page.findByText('发布')
  // One tap is enough; the salary and experience pickers open by themselves after this one.
  await tap(page, '最低学历')
  await pick('最低学历', 2)
  await pick('月薪范围', 14, 4, 1)
  await pick('经验要求', 3)
  for (const text of ['本科', '15-20k', '薪资13月', '1-3年']) await page.findByText(text)
  // A fourth picker would have opened by now.
  await hostAnswers()
  expect(page.host.overlays.shown).toEqual([])
})

test('a category brings highlights and directions, and the industry is shown by name', async () => {
  const page = await openPage(form, { account: 'recruiter' })
  await page.findByText('发布')
  // The category row is not there until the position has a name.
  expect(page.queryByText('职位类别')).toBeNull()
  await fill(page, { position: '原画师' })
  await tap(page, '职位类别')
  // Categories, like the industries below, are chosen on a page of their own above the form.
  const categories = await page.openTop()
  await tap(categories, '设计')
  await tap(categories, '原画师')
  await page.findByText('职位亮点')
  await page.findByText('招聘方向')

  await tap(page, '行业要求')
  const industries = await page.openTop()
  await tap(industries, '游戏')
  // The button counts the choice: one of at most ten.
  await tap(industries, '确定（1/10）')
  await page.findByText('游戏')
})

test('a position online is closed, and its changes are not lost without a question', async () => {
  const page = await openPage('PublishJobForm?ejid=job-61011', { account: 'recruiter' })
  await tap(page, '职位名称')
  // The name of a published position is locked, and a tap explains that instead of opening a
  // field.
  await hears(page, '已发布职位不可编辑职位名称')
  await tap(page, '关闭职位')
  await hears(page, '职位关闭成功')
  // The page stays open after closing the position, and its button changes to saving and
  // reopening.
  await page.findByText('保存并恢复招聘')

  await fill(page, { description: '新的描述' })
  await leave(page)
  // This dialog has its question in the message, not in the title, so answerDialog would not find
  // it.
  await vi.waitFor(() => expect(dialog(page)?.message).toBe('内容尚未保存，确认放弃吗'))
})

test('a changed position is saved as it is shown, and other pages hear of it', async () => {
  const home = await openPage('JobListPage', { account: 'recruiter' })
  const changes = vi.fn()
  // Has to listen before the change is saved, or the news would be missed.
  positionsChanged.hear(changes)
  const page = await openAgain(home, 'ejid=job-61011')
  await page.findByText('保存修改')
  await fill(page, { description: '新的描述', salary_min: 30, salary_max: 45 })
  await tap(page, '保存修改')
  await hears(page, '保存成功')
  await closes(page)
  expect(changes).toHaveBeenCalledOnce()
  // Opened afresh, the form shows what the server stored, not what was typed.
  const stored = await openAgain(home, 'ejid=job-61011')
  for (const text of ['新的描述', '30-45k']) await stored.findByText(text)
})

test('a closed position is opened again, or deleted after a yes', async () => {
  const home = await openPage('JobListPage', { account: 'recruiter' })
  const closed = 'ejid=job-61009'
  const first = await openAgain(home, closed)
  await first.findByText('保存并恢复招聘')
  await fill(first, whole)
  await tap(first, '保存并恢复招聘')
  await hears(first, '职位已恢复招聘')
  await closes(first)

  const second = await openAgain(home, closed)
  // It is online again since the first half, so it must be closed before it can be deleted.
  await tap(second, '关闭职位')
  await tap(second, '删除')
  // A second click without moving the clock: the two together may open one question only.
  fireEvent.click(await second.findByText('删除'))
  await answerDialog(second, '确认删除职位吗？', '取消')
  await hostAnswers()
  // After the refusal no second dialog is left over from the double click.
  expect(dialog(second)).toBeUndefined()
  await tap(second, '删除')
  await answerDialog(second, '确认删除职位吗？', '确定')
  await hears(second, '职位删除成功')
  await closes(second)
  const gone = await openAgain(home, closed)
  await gone.findByText('职位不存在')
})

// The path picks the request that is refused. Reopening has no question, hence undefined.
test.each([
  ['deleted', 'publish/delete', '删除', '确认删除职位吗？'],
  ['opened again', 'update_job?', '保存并恢复招聘', undefined],
])('a position that cannot be %s stays, and the reason is told', async (_what, path, button, question) => {
  const answer = (asked: string, reply: unknown) =>
    asked.includes(path) ? { result: 'error', error_msg: '职位正在审核' } : reply
  const page = await openPage('PublishJobForm?ejid=job-61009', { account: 'recruiter', answer })
  await page.findByText(button)
  await fill(page, whole)
  await tap(page, button)
  if (question) await answerDialog(page, question, '确定')
  await hears(page, '职位正在审核')
  // The old button is still there: the page has neither closed nor taken the position for an open
  // one.
  await page.findByText('保存并恢复招聘')
})

test('a typed letter draws its field alone', async () => {
  const page = await openPage(form, { account: 'recruiter' })
  const input = await page.findByLabelText('接收简历邮箱')
  // Each change is counted by itself; the check below looks at the second letter alone.
  const type = (value: string) => countRenders(() => fireEvent.change(input, { target: { value } }))
  await type('a')
  const drawn = await type('ab')
  // One row is drawn again and the list around it is not, so a field has to read its own value and
  // leave the list out of it.
  expect(drawn).toMatchObject({ FieldRow: 1 })
  expect(drawn).not.toHaveProperty('FormFields')
})

// The helper gets a way to open the form of an existing position with replies of its choosing.
testDamagedReplies(answer => openPage('PublishJobForm?ejid=job-61011', { account: 'recruiter', answer }))

test.each(['经验要求', '最低学历', '薪资范围', '职位级别'])(
  'a host without wheels says where %s is chosen',
  async field => {
    // The picker method is taken from the host, so a tap on any of these fields must end in a
    // message, not in an exception.
    const page = await openPage(form, { without: ['showPickerEX'] })
    await tap(page, field)
    await hears(page, '请在栖栖客户端中打开')
  },
)
