/*
 * Drives the screens that fill in one field of the position form and checks what they answer to
 * it. A test opens a screen by its route, with the present values in the query, works it by texts
 * and labels, and waits for the answer that hearAnswer collects from jobFieldFilled. Listening has
 * to begin before the tap on 保存, as answers are collected when they are sent. arrangeKeywords is
 * tested without a screen, and the last loop hands the screens to testDamagedReplies.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { jobFieldFilled } from '@/page/recruit/publish/data/fieldPages'
import { hunterApplied } from '@/page/recruit/publish/data/hunterApplied'
import { arrangeKeywords } from '@/page/recruit/publish/field/directionKeywords'

const tap = async (page: OpenedPage, text: string) => fireEvent.click(await page.findByText(text))

/** What the form is told. */
function hearAnswer() {
  const answers: object[] = []
  jobFieldFilled.hear(({ params }) => answers.push(params))
  // The whole list is compared, so a second answer that came before the check fails the test just
  // as a missing one does. vi.waitFor stops at the first success and does not notice what comes
  // later.
  return (expected: object) => vi.waitFor(() => expect(answers).toEqual([expected]))
}

test.each([
  ['are kept for the next position', undefined, ['午休两小时,有猫,有狗']],
  ['are not saved over others that could not be read', 'get_custom_position_highlights', []],
])('own highlights %s', async (_what, failing, saved) => {
  const sent: string[] = []
  const answer = (path: string, reply: unknown) => {
    const { searchParams } = new URL(path, 'https://web.invalid')
    // Noted before the reply is chosen. The path that fails in the second row is the one for
    // reading, which does not contain set_custom, so a save would still be seen here and the empty
    // list shows that none was tried.
    if (path.includes('set_custom')) sent.push(searchParams.get('custom_highlights') ?? '')
    return failing && path.includes(failing) ? { result: 'error', error_msg: '服务开小差了' } : reply
  }
  const page = await openPage('PublishJobHighlights?form=7&position_keyword=双休', { account: 'recruiter', answer })
  const hears = hearAnswer()
  fireEvent.click(await page.findByLabelText('添加亮点'))
  fireEvent.change(await page.findByLabelText('自定义标签', { selector: 'input' }), { target: { value: ' 有狗 ' } })
  await tap(page, '确定')
  await tap(page, '保存')
  await hears({ position_keyword: '双休,有狗' })
  // Compared without waiting, so the own highlights must have been sent by the time the form is
  // told.
  expect(sent).toEqual(saved)
})

test('a recommended description joins what is written', async () => {
  const page = await openPage('PublishJobDescription?form=7&description=写过的话', { account: 'recruiter' })
  const hears = hearAnswer()
  await tap(page, '去试试')
  // The recommendation has to be in the text before it is saved. Without this wait the answer
  // could hold 写过的话 alone.
  await page.findByText('已填入')
  await tap(page, '保存')
  await hears({ description: expect.stringMatching(/^写过的话\n岗位职责/) })
})

test('a place is a city and, as far as one likes, the way there', async () => {
  const page = await openPage('PublishJobPlace?form=7', { account: 'recruiter' })
  const hears = hearAnswer()
  // No city is chosen yet, so this save must answer nothing: hears would otherwise find two
  // answers in the end.
  await tap(page, '保存')
  await tap(page, '请选择城市')
  await tap(page, '浙江')
  await tap(page, '杭州')
  await tap(page, '保存')
  await hears({ province: '浙江', city: '杭州', address: '' })
})

const type = (page: OpenedPage, label: string, value: string) =>
  fireEvent.change(page.getByLabelText(label, { selector: 'input' }), { target: { value } })
const answerDialog = async (page: OpenedPage, title: string, text: string) => {
  const shown = () => page.host.overlays.shown.at(-1)
  await vi.waitFor(() => expect(shown()).toMatchObject({ kind: 'dialog', title }))
  const top = shown()
  if (top?.kind === 'dialog') act(() => page.host.overlays.close(top, top.buttons.find(b => b.text === text)?.onPress))
}
const toasts = (page: OpenedPage, text: string) => vi.waitFor(() => expect(page.host.overlays.toast?.text).toBe(text))

test('a title is typed, or taken from those that are known', async () => {
  const page = await openPage('PublishJobName?form=7&position=设计师', { account: 'recruiter' })
  const hears = hearAnswer()
  type(page, '职位名称', '交互')
  await tap(page, '交互设计师')
  await tap(page, '保存')
  await hears({ position: '交互设计师' })
})

test('who becomes a headhunter names any company, and may keep the name to himself', async () => {
  const page = await openPage('PublishCompanyName?form=7&company=鹿栈数据&cid=301&is_public=1', {
    account: 'recruiter',
  })
  const hears = hearAnswer()
  const identities: unknown[] = []
  hunterApplied.hear(({ is_hunter }) => identities.push(is_hunter))
  expect(page.getByLabelText('公司名称', { selector: 'input' })).toHaveProperty('readOnly', true)
  await tap(page, '申请成为猎头')
  await answerDialog(page, '申请成为猎头', '确定')
  // Kept for a look after the tap further down: once the name is no longer public, this element
  // must have left the page.
  const publicName = await page.findByLabelText('允许公开公司名称')
  expect(identities).toEqual([1])

  type(page, '公司名称', '最好的公司')
  await tap(page, '保存')
  await toasts(page, '名称里不能有夸大的词语')
  type(page, '公司名称', '盐粒')
  await tap(page, '盐粒音画')
  fireEvent.click(await page.findByLabelText('允许公开公司名称'))
  expect(publicName.isConnected).toBe(false)
  await tap(page, '保存')
  await hears({ company: '盐粒音画', cid: 302, is_public: 0 })
})

test('a typed company has no number of another one', async () => {
  const page = await openPage('PublishCompanyName?form=7&company=鹿栈数据&cid=301&is_hunter=1', {
    account: 'headhunter',
  })
  const hears = hearAnswer()
  type(page, '公司名称', '山那边的公司')
  await tap(page, '保存')
  await hears({ company: '山那边的公司', cid: 0, is_public: 1 })
})

const directions = 'HiringDirectionPage?form=7&major_code_lv1=3001'

test('a direction takes up to three keywords, own ones among them', async () => {
  const page = await openPage(directions, { account: 'recruiter' })
  const hears = hearAnswer()
  await page.findByText('职能方向')
  expect(page.queryByText('方向关键词')).toBeNull()
  await tap(page, '后端开发')
  for (const word of ['架构师', '图像识别']) await tap(page, word)
  const add = async (word: string) => {
    fireEvent.click(await page.findByLabelText('添加关键词', { selector: '[role=button]' }))
    await page.findByLabelText('添加关键词', { selector: 'input' })
    type(page, '添加关键词', word)
    await tap(page, '确定')
  }
  // Trimmed, this is the 架构师 that is already offered, so it is refused, and the input stays open
  // for the next word.
  await add(' 架构师 ')
  await toasts(page, '不能重复创建标签')
  // A comma separates the keywords in the answer, so one inside a keyword becomes the full-width
  // ，. 架构师, 图像识别 and this one make three, and 小程序开发 is refused as the fourth.
  type(page, '添加关键词', '早九,晚五')
  await tap(page, '确定')
  await tap(page, '早九，晚五')
  await tap(page, '小程序开发')
  await toasts(page, '最多可选3个关键词')
  await tap(page, '图像识别')
  await tap(page, '保存')
  await hears({
    major_new: '300101',
    major_name_lv2: '后端开发',
    major_keywords: '架构师,早九，晚五',
    stags: '早九，晚五',
  })
})

test('the direction of a position that is there stays', async () => {
  const page = await openPage(`${directions}&ejid=job-1&major_new=300101`, { account: 'recruiter' })
  await page.findByText('方向关键词')
  fireEvent.click(page.getByRole('radio', { name: '硬件' }))
  // getByRole throws when nothing matches, so the query is itself the check that the tap on 硬件
  // changed nothing.
  page.getByRole('radio', { name: '后端开发', checked: true })
})

test('keywords that could not be read are not lost', async () => {
  const answer = (path: string, reply: unknown) =>
    path.includes('direction_keywords') ? { result: 'error', error_msg: '服务开小差了' } : reply
  const query = '&major_new=300101&major_keywords=架构师,早九&stags=早九'
  const page = await openPage(directions + query, { account: 'recruiter', answer })
  const hears = hearAnswer()
  await page.findByText('服务开小差了')
  await tap(page, '保存')
  await hears({ major_new: '300101', major_name_lv2: '后端开发', major_keywords: '架构师,早九', stags: '早九' })
})

// In the first row 一 and 四, marked by the server, and 三, named by the position, fill the three
// places in the order of the list, and the own 自 is left out. In the second, 一 and 二 leave one
// place, which goes to 自 and not to 己.
test.each([
  [
    'the position, then the server',
    ['三', '自'],
    [
      ['一', 1],
      ['二', 0],
      ['三', 0],
      ['四', 1],
    ],
    ['一', '三', '四'],
  ],
  [
    'own ones as far as there is room',
    ['自', '己'],
    [
      ['一', 1],
      ['二', 1],
    ],
    ['一', '二', '自'],
  ],
] as const)('keywords are chosen by %s', (_what, major_keywords, marks, chosen) => {
  // 旧 is marked as well, but the own keywords are those of the third argument: 自定义 must show up
  // neither among the categories nor in the choice.
  const data = { 类别: marks.map(([name, selected]) => ({ name, selected })), 自定义: [{ name: '旧', selected: 1 }] }
  const { directionData, currentDirectionList } = arrangeKeywords(data, major_keywords, ['自', '己'])
  expect(currentDirectionList).toEqual(chosen)
  expect(directionData.map(({ category }) => category)).toEqual(['类别'])
})

for (const screen of [
  'PublishJobHighlights?form=7',
  'PublishJobDescription?form=7',
  'PublishJobPlace?form=7',
  'PublishJobName?form=7&position=设计',
  'PublishCompanyName?form=7&company=鹿栈&is_hunter=1',
  `${directions}&major_new=300101`,
])
  testDamagedReplies(answer => openPage(screen, { account: 'recruiter', answer }))
