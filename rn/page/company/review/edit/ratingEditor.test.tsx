/*
 * Runs the editor against a test host and checks what the member sees, what the draft holds and
 * what is logged. Small helpers tap stars, type and publish; `rate` fills in a complete rating
 * that several tests start from. Tests that go on after the editor has closed open it on top of a
 * home page and read toasts and log entries through that page's host.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { fireEvent, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { goBack } from '@/core/navigation/goBack'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { getCache, setCacheData } from '@/core/storage/hostStorage'
import { nameOf } from '@/page/company/review/edit/ratingNames'

const editor = 'CompanyRatingEditor?webcid=301&fr=company_rating_list'
/**
 * The key is spelled out instead of taken from draftKey, so a change of format, which would lose
 * the drafts members already have, fails here.
 */
const draftOf = (webcid: string, u = '1001') => getCache<Record<string, unknown>>(`company_rating_${webcid}_${u}`)
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text
const record = ({ host }: OpenedPage, title: string) => host.log.entries.find(entry => entry.title === title)?.detail

/**
 * Labels such as 3 星 occur in every score row, so the search is confined to the row with the given
 * label.
 */
const star = (page: OpenedPage, label: string, count: number) =>
  fireEvent.click(within(page.getByLabelText(label)).getByLabelText(`${count} 星`))
const comment = (page: OpenedPage) => page.getByLabelText<HTMLTextAreaElement>('写下你的感受')

/**
 * Matches only a button that carries a name, so it throws while no name is loaded.
 */
const publish = (page: OpenedPage) => fireEvent.click(page.getByText(/^以.*发布$/))

/**
 * Leaves a total of 5, a salary score of 2.5 and the comment 加班情况：. It waits for the name first,
 * since a submit without one is refused.
 */
async function rate(page: OpenedPage) {
  await page.findByText('以“爱喝美式的鲸鱼”发布')
  star(page, '整体体验', 5)
  star(page, '薪资福利', 3)
  // The second tap on the same star takes the 3 down to 2.5.
  star(page, '薪资福利', 3)
  fireEvent.click(page.getByText('加班情况'))
}

test('a tap counts up to its star, the next one takes half of it; the parts come with the whole', async () => {
  const page = await openPage(editor)
  await page.findByText(/^以/)
  const scores = () => page.getAllByText(/^\d\.\d\d$/).map(value => value.textContent)
  // Only the overall row is there until it has a score.
  expect(scores()).toEqual(['0.00'])
  star(page, '整体体验', 3)
  expect(scores()).toEqual(['3.00', '0.00', '0.00', '0.00', '0.00'])
  star(page, '整体体验', 3)
  expect(scores()[0]).toBe('2.50')
  star(page, '整体体验', 3)
  expect(scores()[0]).toBe('3.00')
  // One row of stars out of five renders, which guards the memo on Score and the stable `set` it
  // depends on.
  expect(await countRenders(() => star(page, '团队氛围', 1))).toMatchObject({ StarRatingInput: 1 })
  const letter = await countRenders(() => fireEvent.change(comment(page), { target: { value: '好' } }))
  expect(letter).not.toHaveProperty('StarRatingInput')
})

/** On top of another page, which stays when it closes. */
async function openOnHome(switches: TestSwitches = {}) {
  const home = await openPage(null, switches)
  const open = () => {
    passTime(1000)
    openSchema('', screenRoute('CompanyRatingEditor', { webcid: 301, fr: 'company_rating_list' }))
    return home.openTop()
  }
  return { home, open }
}

test('what was typed outlives quitting and a failure; once published, it is gone from the form', async () => {
  const { home, open } = await openOnHome()
  const first = await open()
  await rate(first)
  fireEvent.click(first.getByText('工作氛围'))
  expect(comment(first).value).toBe('加班情况：\n\n工作氛围：')
  fireEvent.click(first.getByLabelText('返回'))
  await answerHost(first.host, '取消填写')
  // quitRecord reduces each value to 1 or 0, so the salary score of 2.5 is logged as 1 and the
  // unrated team as 0. The log holds them as text.
  const quit = { edit_state: '1', total_scoal: '1', wage_scoal: '1', team_scoal: '0', employee_state: '0' }
  // Polled because the entry is written by the form's cleanup, once the page has gone.
  await expect
    .poll(() => record(home, 'review_edit.top.quit.click'))
    .toMatchObject({ ...quit, text_review: '1', fr: 'company_rating_list' })

  const second = await open()
  await expect.poll(() => comment(second).value).toBe('加班情况：\n\n工作氛围：')
  second.getByText('2.50')
  home.host.switches.mood = 'failing'
  publish(second)
  await expect.poll(() => toast(home)).toBeTruthy()
  // A failed publish leaves the form as it was, ready for another try.
  expect(comment(second).value).toContain('加班情况')

  home.host.switches.mood = 'normal'
  passTime(1000)
  publish(second)
  await expect.poll(() => toast(home)).toBe('发布成功')
  const third = await open()
  await third.findByText(/^以/)
  // Two items are the comment field and a single score: the part rows are hidden, so the total is
  // back at 0.
  expect([comment(third).value, ...third.getAllByText(/^\d\.\d\d$/)]).toHaveLength(2)
  // Publishing overwrites the draft with an empty object; the key itself is not removed.
  expect(await draftOf('301')).toEqual({})
})

test.each([
  ['agrees', undefined, '发布成功'],
  ['refuses', { result: 'error', error_msg: '内容包含联系方式' }, '内容包含联系方式'],
])('a rating whose page is closed while it is on its way, and the server %s', async (_name, refusal, told) => {
  // The publish request waits on this promise, so the test decides when the server answers.
  let answerNow = () => {}
  const signal = new Promise<void>(resolve => {
    answerNow = resolve
  })
  const { home, open } = await openOnHome({
    answer: (path, reply) => (path.includes('v3/publish') ? signal.then(() => refusal ?? reply) : reply),
  })
  const page = await open()
  await rate(page)
  publish(page)
  // A busy button shows that the request is under way before the page is closed.
  await page.findByRole('button', { busy: true })
  goBack(page.react_id)
  // At unmount nothing has been accepted yet, so the cleanup keeps the draft. Only a later
  // agreement empties it, while a refusal leaves it for the next visit.
  await expect.poll(() => draftOf('301')).toMatchObject({ total: 5 })
  answerNow()
  await expect.poll(() => toast(home)).toBe(told)
  const kept = await draftOf('301')
  if (refusal) expect(kept).toMatchObject({ total: 5, salary: 2.5, comment: '加班情况：' })
  else expect(kept).toEqual({})
})

// The thrown error does not count as a refusal, so publishRating looks through the member's own
// ratings. One with the same company and comment is there, and the submit ends as a success.
test('a rating whose answer was lost is not sent again', async () => {
  const { home, open } = await openOnHome({
    answer(path, reply) {
      if (path.includes('v3/publish')) throw new TypeError('Failed to fetch')
      return reply
    },
  })
  const page = await open()
  await rate(page)
  publish(page)
  await expect.poll(() => toast(home)).toBe('发布成功')
  expect(await draftOf('301')).toEqual({})
})

test('a draft that was damaged leaves a form that can be filled in', async () => {
  // The total of 47 is cut to 5, and a comment that is not text reads as empty.
  setCacheData('company_rating_301_1001', { total: 47, salary: 'x', comment: {}, on_job: [], identity: 3 })
  const page = await openPage(editor)
  await page.findByText('5.00')
  expect(comment(page).value).toBe('')
})

// Score and comment are filled in, so the name is the only thing the check can miss.
test('nothing goes out under a name that nobody has seen', async () => {
  const page = await openPage(editor, { account: 'newcomer' })
  star(page, '整体体验', 4)
  fireEvent.change(comment(page), { target: { value: '食堂不错' } })
  fireEvent.click(page.getByText('发布'))
  await expect.poll(() => toast(page)).toBe('请先选择发布身份')
})

/**
 * Two names share type 4, so for them the type alone does not settle which one was chosen.
 */
const names = [
  { username_type: 1, display_name: '鲸鱼', is_default: 1 },
  { username_type: 4, display_name: '前鹿栈员工' },
  { username_type: 4, display_name: '前盐粒员工' },
]
// Without a choice the nickname is taken; a renamed nickname is found under its present name; one
// of two former employers is told by its display name; a type no longer offered gives none.
test.each([
  [undefined, '鲸鱼'],
  [{ username_type: 1, display_name: '旧名字' }, '鲸鱼'],
  [{ username_type: 4, display_name: '前盐粒员工' }, '前盐粒员工'],
  [{ username_type: 3, display_name: '盐粒员工' }, undefined],
])('a draft that was written as %j goes out as %s', (identity, shown) => {
  expect(nameOf(names, identity)?.display_name).toBe(shown)
})
