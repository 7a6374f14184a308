/*
 * Opens the whole page against a test host and checks it from the outside, by what is drawn and
 * what is requested. open notes the requests under jd_increase and lets a test replace single
 * replies: by an error, by a throw for a lost answer, or by a promise that resolves later. marks
 * and choose then work on rows by their place. Two tests at the rules themselves, exceededLimit
 * and queryOf, need no page.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { queryOf } from '@/page/recruit/bulk/foundFilters'
import { exceededLimit } from '@/page/recruit/bulk/publishLimit'
import { positionsChanged } from '@/page/recruit/positionsChanged'

/** Notes what was asked for. With a count, so many positions come at once. */
async function open(account: TestSwitches['account'], count = 0, answerTo?: TestSwitches['answer']) {
  // Grows as requests come in, so a test can wait on it. last gives the query of the newest
  // request with a name, or undefined if there was none.
  const asked: { name: string; query: Record<string, string> }[] = []
  const page = await openPage('IntelligentPositionPage', {
    account,
    answer(path, reply) {
      // The base is there because URL cannot parse a relative path alone; just the path and the
      // query are read.
      const { pathname, searchParams } = new URL(path, 'https://web.invalid')
      if (!pathname.includes('jd_increase')) return reply
      const name = pathname.split('/').at(-1) ?? ''
      // Noted before answerTo runs, so a request whose answer is lost by a throw still counts.
      asked.push({ name, query: Object.fromEntries(searchParams) })
      const changed = answerTo?.(path, reply)
      if (changed) return changed
      if (name !== 'list' || count === 0) return reply
      const { jd_infos, ...fields } = reply as { jd_infos: object[] }
      // Copies of the first position with ids from 1 to count. remain is 0 in the same reply, as
      // these are all there are.
      const many = Array.from({ length: count }, (_, at) => ({ ...jd_infos[0], id: at + 1 }))
      return { ...fields, jd_infos: many, remain: 0 }
    },
  })
  await page.findByText('全选')
  return { page, asked, last: (name: string) => asked.filter(request => request.name === name).at(-1)?.query }
}

/**
 * Places count from 0 among the rows with this name, in the order they are drawn.
 */
const marks = (page: OpenedPage) => page.getAllByRole('checkbox', { name: '前端工程师' })
const choose = (page: OpenedPage, ...places: number[]) => {
  for (const place of places) fireEvent.click(marks(page)[place] as HTMLElement)
}
const toasts = (page: OpenedPage, text: string) => vi.waitFor(() => expect(page.host.overlays.toast?.text).toBe(text))

test('what is chosen is published once, and the list begins anew without it', async () => {
  const { page, asked, last } = await open('recruiter')
  const changes = vi.fn()
  positionsChanged.hear(changes)
  fireEvent.click(page.getByText('分类'))
  fireEvent.click(await page.findByText('技术'))
  fireEvent.click(await page.findByText('前端与移动'))
  await vi.waitFor(() => expect(last('list')).toMatchObject({ first_class: '技术', second_class: '前端与移动' }))
  await page.findByText('全选')

  // One row, then all, then the first row off again: 1, 10 and 9 chosen. The row at place 2 is
  // picked twice on the way and must still be sent once.
  choose(page, 2)
  fireEvent.click(page.getByText('全选'))
  choose(page, 0)
  const button = await page.findByText('一键发布（9）')
  fireEvent.click(button)
  // The second press comes while the first publishing is under way and must not send another.
  fireEvent.click(button)
  await page.findByText('发布成功')
  const sent = asked.filter(({ name }) => name === 'publish').map(({ query }) => query.jd_ids?.split(','))
  // One element means one request, and its 9 means that many different ids. The length checked
  // next rules out repeated ones.
  expect(sent.map(ids => new Set(ids).size)).toEqual([9])
  expect(sent[0]).toHaveLength(9)
  expect(changes).toHaveBeenCalledOnce()
  // No filter was changed during the publishing, so the store goes back to noFilter and to page 0.
  await vi.waitFor(() => expect(last('list')).toMatchObject({ first_class: '', page: '0' }))
  await page.findByText('一键发布')
})

test('a refused publishing leaves all as it was', async () => {
  // Gives false for other paths, which open takes as a sign to keep the host's own reply.
  const refuse = (path: string) => path.includes('/publish') && { result: 'error', error_msg: '职位含有敏感词' }
  const { page } = await open('recruiter', 4, refuse)
  choose(page, 1, 2)
  fireEvent.click(await page.findByText('一键发布（2）'))
  await toasts(page, '职位含有敏感词')
  page.getByText('一键发布（2）')
  // Both the count and the marks are checked, since the store keeps the choice in two places.
  expect(marks(page).map(mark => mark.getAttribute('aria-checked'))).toEqual(['false', 'true', 'true', 'false'])
})

test('a lost answer keeps the choice, which goes out again only after a yes', async () => {
  // The throw is no refusal, so the store takes the answer for lost and keeps the choice.
  const lose = (path: string) => {
    if (path.includes('/publish')) throw new Error('connection lost')
  }
  const { page, asked } = await open('recruiter', 4, lose)
  choose(page, 1, 2)
  fireEvent.click(await page.findByText('一键发布（2）'))
  await toasts(page, '没有收到发布结果，请先到职位管理查看是否已发布')
  passTime(1000)
  const button = page.getByText('一键发布（2）')
  fireEvent.click(button)
  fireEvent.click(button)
  await vi.waitFor(() => expect(page.host.overlays.shown).toMatchObject([{ title: '确定再次发布吗？' }]))
  // Still the one from before: pressing again has only opened the question, and nobody has said
  // yes.
  expect(asked.filter(({ name }) => name === 'publish')).toHaveLength(1)
})

test('a filter that is chosen while positions are published stays', async () => {
  // Replaced by the promise's resolver once the publish request arrives. Until arrive is called,
  // the publishing stays open.
  let arrive = () => {}
  const late = (path: string, reply: unknown) =>
    path.includes('/publish') ? new Promise(resolve => (arrive = () => resolve(reply))) : undefined
  const { page, asked, last } = await open('recruiter', 0, late)
  choose(page, 0)
  fireEvent.click(await page.findByText('一键发布（1）'))
  // The filter is chosen between request and answer, which gives the store a new basicData object.
  fireEvent.click(page.getByText('分类'))
  fireEvent.click(await page.findByText('技术'))
  fireEvent.click(await page.findByText('前端与移动'))
  await vi.waitFor(() => expect(last('list')).toMatchObject({ second_class: '前端与移动' }))
  arrive()
  await page.findByText('发布成功')
  // One list from opening, one from the filter and one after the publishing. The last must still
  // carry the filter.
  await vi.waitFor(() => expect(asked.filter(({ name }) => name === 'list')).toHaveLength(3))
  expect(last('list')).toMatchObject({ second_class: '前端与移动' })
})

test('filters that could not be had come with the next list', async () => {
  // Read at each request, so turning it off lets the retry through on the same page.
  let isFailing = true
  const answer = (path: string, reply: unknown) =>
    isFailing && path.includes('jd_increase') ? { result: 'error', error_msg: '服务开小差了' } : reply
  const page = await openPage('IntelligentPositionPage', { account: 'recruiter', answer })
  const retry = await page.findByText('点击重试')
  expect(page.queryByText('分类')).toBeNull()
  isFailing = false
  // The retry loads page 0, and that load asks for the missing filters as well.
  fireEvent.click(retry)
  await page.findByText('分类')
})

// 51 is one over the 50 allowed at once. The 11 are too many only with today's count added: 11 +
// 40 = 51, so the host has to report at least 40.
test.each([
  ['recruiter', 51, '单次最多发布50个，请分批操作'],
  ['company', 11, '今日发布数量已超上限，请调整'],
] as const)('%s: too many are chosen with a warning, and never sent', async (account, count, reason) => {
  const { page, asked } = await open(account, count)
  await hostAnswers()
  fireEvent.click(page.getByText('全选'))
  await toasts(page, reason)
  fireEvent.click(await page.findByText(`一键发布（${count}）`))
  // Gives a request time to show up; otherwise its absence would prove nothing.
  await hostAnswers()
  expect(asked.map(({ name }) => name)).not.toContain('publish')
})

// The limits themselves are allowed: 10 + 40 is 50, and 50 at once is not more than 50. Member
// type 3 has no limit, so 500 pass.
test.each([
  [{ member_type: 1, select_num: 10, todayIssueJobNum: 40 }, undefined],
  [{ member_type: 2, select_num: 50, todayIssueJobNum: 40 }, undefined],
  [{ member_type: 3, select_num: 500, todayIssueJobNum: 40 }, undefined],
])('%j may be published', (selection, reason) => expect(exceededLimit(selection)).toBe(reason))

test('only names that restrict something are asked for', () => {
  const all = { name: '全部' }
  const chosen = { locals_selected_level1: { name: '浙江' }, locals_selected_level2: all }
  // Together with the city above, these are the three ways to an empty name: 全部 without the mark,
  // an entry with the mark, and no name at all.
  const none = { majors_selected_level1: { ...all, isRemoteDelete: true }, majors_selected_level2: {} }
  const query = { province: '浙江', city: '', first_class: '', second_class: '' }
  expect(queryOf({ locals: [], majors: [], ...chosen, ...none })).toEqual(query)
})

test('a word counts once it is submitted; the cross empties the field alone', async () => {
  const { page, asked, last } = await open('recruiter')
  const field = page.getByLabelText('搜索职位')
  fireEvent.change(field, { target: { value: '算法' } })
  fireEvent.keyDown(field, { key: 'Enter' })
  await vi.waitFor(() => expect(last('list')?.w).toBe('算法'))
  // Taken before the field is emptied, so that any further request would make the list longer than
  // this.
  const { length } = asked
  fireEvent.click(page.getByLabelText('清空'))
  await hostAnswers()
  expect(asked).toHaveLength(length)
})

test('a row opens its position, and its mark draws no other row', async () => {
  const { page } = await open('recruiter')
  // Guards the change by record: choosing a row alters that record alone, and one FoundRow is
  // drawn again.
  expect(await countRenders(() => choose(page, 1))).toMatchObject({ FoundRow: 1 })
  fireEvent.click(page.getAllByText('前端工程师')[0] as HTMLElement)
  await page.findByText('职位详情')
})

// No account is given here, and the page offers the way to the form instead of a list.
test('whoever has none is led to the form', async () => {
  const page = await openPage('IntelligentPositionPage')
  fireEvent.click(await page.findByText('去发布职位'))
  const form = await page.openTop()
  await form.findByText('发布职位')
})

testDamagedReplies(answer => openPage('IntelligentPositionPage', { account: 'company', answer }))
