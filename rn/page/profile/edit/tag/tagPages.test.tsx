/*
 * Opens the tag pages in a test host and checks what a member's taps lead to. The helpers read the
 * outcome from that host: its open pages, its toast and its log, where broadcasts and requests are
 * found by a part of their title. Where a page has to close, it is opened above another one. Tests
 * that need a special server reply pass an `answer` that changes it for one path.
 */
import { countRenders } from '@test/countRenders'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

const asked = 'position=产品经理&source=editWorkExpHOC&react_id=77'

const press = async (page: OpenedPage, ...names: string[]) => {
  // Each name is awaited before its click, so a later name may be one that an earlier tap brought
  // up.
  for (const name of names) fireEvent.click(await page.findByText(name))
}
const isOpen = ({ host, react_id }: OpenedPage) => host.pages.pages.some(page => page.react_id === react_id)
const closes = (page: OpenedPage) => waitFor(() => expect(isOpen(page)).toBe(false))
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text
const entries = ({ host }: OpenedPage, text: string) => host.log.entries.filter(({ title }) => title.includes(text))
const told = (page: OpenedPage, action: string) => entries(page, action).map(({ detail }) => detail)

/** Another page lies below: the last one is never closed. */
async function openAbove(target: string, switches?: Parameters<typeof openPage>[1]) {
  const below = await openPage(null, switches)
  below.host.open(target)
  return below.openTop()
}

test('who has asked gets the names, the latest first, and nothing is stored', async () => {
  const page = await openAbove(`SelectTagNew?${asked}&tags=口才`)
  await press(page, '项目管理', '进度管理', '确认')
  await closes(page)
  // The pattern holds the order as well: the last tap first, and the name from the query after
  // both taps.
  expect(JSON.stringify(told(page, 'tag_select_result'))).toMatch(/进度管理.*项目管理.*口才/)
  // Without `editMode`, `progressFlag` or `from=exposure_card`, `useConfirmTags` only hands the
  // names back and saves nothing.
  expect(entries(page, 'update_bg')).toHaveLength(0)
})

test('in the tree a tap draws the tag and what it reveals', async () => {
  const page = await openAbove(`SelectTagNew?${asked}`)
  const tag = await page.findByText('项目管理')
  // The tapped chip and those it reveals make five. `getTags` keeps the records of tags that did
  // not change, which lets the other chips be skipped; copying every record could raise the count.
  expect((await countRenders(() => fireEvent.click(tag))).SkillTagChip).toBe(5)
})

test('a tag that was taken out stays out when the own record changes', async () => {
  const page = await openAbove(`SelectTagNew?${asked}`)
  fireEvent.click(await page.findByLabelText('移除方案撰写'))
  page.host.raise('action.to.webview', { action: 'User_Info_Changed', data: { id: 1001 } })
  // The first entry is the load on opening, the second the retry after the event. The choice has
  // to outlive that second load.
  await waitFor(() => expect(entries(page, 'skill_tags')).toHaveLength(2))
  await press(page, '项目管理', '确认')
  await closes(page)
  expect(JSON.stringify(told(page, 'tag_select_result'))).not.toContain('方案撰写')
})

test('eight tags are enough, and a name of my own loses its commas', async () => {
  // Seven names from the query leave one place of the eight.
  const page = await openAbove(`SelectTag?${asked}&tags=一,二,三,四,五,六,七`)
  await press(page, '自定义')
  // `cleanTagName` drops the comma and trims the ends, so this becomes '写诗'.
  fireEvent.change(await page.findByLabelText('自定义标签'), { target: { value: ' 写,诗 ' } })
  await press(page, '确定')
  await page.findByText('已选 8/8')
  await press(page, 'SQL')
  await waitFor(() => expect(toast(page)).toBe('最多选择8个技能标签'))
  await press(page, '自定义')
  fireEvent.change(await page.findByLabelText('自定义标签'), { target: { value: '第九' } })
  await press(page, '确定')
  // This limit counts the member's own names, not the choice: the seven from the query and '写诗'
  // are eight, so `addTag` stops before it toggles anything.
  await waitFor(() => expect(toast(page)).toBe('最多支持8个自定义标签'))
  await press(page, '保存')
  await closes(page)
  expect(JSON.stringify(told(page, 'tag_select_result'))).toContain('写诗')
})

test('a keyword brings up names, and one that is offered is chosen there', async () => {
  const page = await openAbove(`SelectTag?${asked}`)
  fireEvent.change(await page.findByLabelText('搜索或添加技能标签'), { target: { value: '需求分析' } })
  // `addTag` finds this name among the offered tags, so it is toggled there and takes no place
  // among the custom ones.
  await press(page, '添加“需求分析”')
  await page.findByText('0/8')
  expect(page.getByLabelText('搜索或添加技能标签')).toHaveProperty('value', '')
  expect(page.getAllByText('需求分析')).toHaveLength(2)
})

const stored = `${asked}&work_exp_id=10011&tags=项目管理`

test('a tag that is stored elsewhere is not stored with the job, however it was chosen', async () => {
  // Going through text finds the tag however deep it lies. `$&` puts the match back with `_type`
  // behind it, and only the first match is changed.
  const answer = (path: string, reply: unknown) =>
    path.includes('skill_tags') ? JSON.parse(JSON.stringify(reply).replace('"name":"需求分析"', '$&,"_type":1')) : reply
  const page = await openAbove(`SelectTag?${stored}&editMode=1`, { answer })
  fireEvent.change(await page.findByLabelText('搜索或添加技能标签'), { target: { value: '需求分析' } })
  await press(page, '添加“需求分析”', '保存')
  await closes(page)
  expect(JSON.stringify(told(page, 'broadcast_tag_change'))).toContain('需求分析')
  const [save] = entries(page, 'update_bg')
  // The tag marked with `_type` is missing here, though the broadcast above names it.
  expect(decodeURIComponent(Object(save?.detail).body)).toContain('infos={"tags":"项目管理","id":10011}&')
})

test('a page that stores the tags without waiting tells the others, once', async () => {
  const page = await openAbove(`SelectTag?${stored}&progressFlag=1`)
  await press(page, '保存')
  // Comes at once, without waiting for the first click to be dealt with, and must not save again.
  fireEvent.click(page.getByText('保存'))
  await closes(page)
  // The page does not wait for the save, so it can be gone before the broadcast is sent.
  await waitFor(() => expect(told(page, 'broadcast_tag_change')).toHaveLength(1))
  expect(JSON.stringify(told(page, 'broadcast_tag_change'))).toMatch(/项目管理.*"changed\W+false.*"increase\W+false/)
  // With `progressFlag` the names are both saved and handed back, each once.
  expect([entries(page, 'update_bg').length, told(page, 'tag_select_result').length]).toEqual([1, 1])
})

// The last column tells whether the page stays open. `editMode` wins over `from`: the save is
// awaited, and its failure skips `goBack`. Without it the save runs on its own and the page closes
// meanwhile.
test.each([
  ['waits, and stays open', '&editMode=1&from=exposure_card', true],
  ['does not wait, and is gone', '&from=exposure_card', false],
])('why nothing was stored is told where the page %s', async (_, query, stays) => {
  const answer = (path: string, reply: unknown) =>
    path.includes('update_bg') ? { result: 'error', error_msg: '今天改得太多了' } : reply
  const page = await openAbove(`SelectTag?${stored}${query}`, { answer })
  await press(page, '保存')
  await waitFor(() => expect(toast(page)).toBe('今天改得太多了'))
  if (!stays) await closes(page)
  expect([isOpen(page), entries(page, 'update_bg').length]).toEqual([stays, 1])
  expect(told(page, 'broadcast_tag_change')).toHaveLength(0)
})

test('who has told no direction is asked for it before any tag is stored', async () => {
  const page = await openAbove(`SelectTag?${stored}&editMode=1`)
  await page.findByText('已选 1/8')
  const job = { id: 10011, cur: 1 }
  const profession2 = [[{ code: '01', name: 'IT互联网', level: 1 }]]
  const tell = (data: object) => page.host.raise('action.to.webview', { action: 'User_Info_Changed', data })
  // A profession without `major2` is what brings up the request to complete the job.
  tell({ id: 1001, work_exp: [job], profession2 })
  const complete = await page.findByText('立即完善')
  fireEvent.click(complete)
  fireEvent.click(complete)
  await waitFor(() => expect(page.host.pages.front?.target).toBe('EditWorkExp'))
  // The page below, the page of tags and one editor: the second tap must not open another.
  expect(page.host.pages.pages).toHaveLength(3)
  // The same member, now with a direction: the request goes, and the tag from the query is still
  // chosen.
  tell({ id: 1001, work_exp: [job], profession2, major2: [[{ code: '102', name: '产品', level: 1 }]] })
  await waitFor(() => expect(page.queryByText('请先完善经历信息')).toBeNull())
  await page.findByText('已选 1/8')
})

testDamagedReplies('skill_tags', answer => openPage('SelectTag?position=产品经理', { answer }))
testDamagedReplies('skill_tags', answer => openPage('SelectTagNew?position=产品经理', { answer }))
testDamagedReplies('skill_tags', answer => openPage('SelectTagProfile?position=产品经理', { answer }))
