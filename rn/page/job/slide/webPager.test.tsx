/*
 * Tests of the job pager, from its pure parts up to the opened page. The first tables feed plain
 * values to openPaging, withJobs and isResumeEditor and compare what comes back. Then the title
 * bar is drawn alone and driven through its ref, and last the page itself is opened with replies
 * that the test can watch or replace. The letters a to f stand for a list of known jobs.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import { JobDetailWebTitleBar, type WebTitleBarHandle } from '@/page/job/slide/JobDetailWebTitleBar'
import { entriesOf, openPaging, withJobs } from '@/page/job/slide/jobPaging'
import { isResumeEditor } from '@/page/job/slide/slideAdvance'

const six = ['a', 'b', 'c', 'd', 'e', 'f']

// Opened at d, the pager holds everything before it and one job more, e. The mark ! is expected
// just where f ends the list and nothing more is to come.
test.each([
  ['a', true, 'a'],
  ['d', true, 'a b c d e'],
  ['f', true, 'a b c d e f'],
  ['f', false, 'a b c d e f!'],
  // One that the list does not hold.
  ['x', true, 'x'],
])('opened at %s, more to come: %s', (ejid, hasMore, shown) => {
  const entries = entriesOf(openPaging(ejid, { ejids: six, hasMore }))
  expect(entries.map(({ ejid, isLatest }) => (isLatest ? `${ejid}!` : ejid)).join(' ')).toBe(shown)
})

// The job a is known already, so the first page adds g alone. The next start is the id of the last
// job, 7, but job_rec_data.id goes first where there is one: 70. An empty page must turn hasMore
// off and keep 6, since loadNext asks again for as long as the end is reached and hasMore holds.
test.each([
  [
    'of the job tab',
    {
      data: [
        { ejid: 'a', id: 1 },
        { ejid: 'g', id: 7 },
      ],
      remain: 3,
    },
    ['g'],
    7,
    true,
  ],
  [
    'of opportunities',
    { data: { data: [{ ejid: 'g', id: 7, job_rec_data: { id: 70 } }], hasMore: false } },
    ['g'],
    70,
    false,
  ],
  ['that is empty, but promises more', { data: { data: [], hasMore: true } }, [], 6, false],
])('a page %s', (_whose, reply, added, nextStartId, hasMore) => {
  const paging = openPaging('f', { ejids: six, hasMore: true, nextStartId: 6 })
  expect(withJobs(paging, reply)).toMatchObject({ known: [...six, ...added], nextStartId, hasMore })
})

// The name may come percent-encoded. A path that merely begins like an editor's does not count,
// nor does the right path on another host. A lone % cannot be decoded, and has to give false
// instead of throwing.
test.each([
  ['https://www.kelto.example/profile/my_resume_edit', true],
  [encodeURIComponent('https://web.kelto.example/resume?ejid=job-1'), true],
  ['https://web.kelto.example/resume_filter', false],
  ['https://others.example/profile/my_resume_edit', false],
  ['%', false],
])('%s is a page on which a resume is completed: %s', (name, isEditor) => {
  expect(isResumeEditor(name)).toBe(isEditor)
})

test('the menu of a web page calls its own functions, and runs nothing else', async () => {
  const bar = createRef<WebTitleBarHandle>()
  const run = vi.fn()
  render(
    <JobDetailWebTitleBar
      ref={bar}
      stateCurrentIndex={2}
      invokeJSToWebviewFunction={(...call) =>
        () =>
          run(...call)
        }
    />,
  )
  // The second callback is more than a plain call of one function, so its item must be left out of
  // the menu.
  const more_items = [
    { title: '举报', callback: 'jdReport()' },
    { title: '坏的', callback: 'x;alert(1)' },
  ]
  act(() => bar.current?.rightTitleMessage({ more_items }))
  fireEvent.click(screen.getByLabelText('更多'))
  const items = await screen.findAllByRole('menuitem')
  expect(items.map(({ textContent }) => textContent)).toEqual(['举报'])
  fireEvent.click(items[0] as HTMLElement)
  // The call carries the index of the slide, 2, so that the script reaches that slide's web page.
  // It is polled for, as it need not come within the click itself.
  await expect.poll(() => run.mock.calls).toEqual([[2, 'window.jdReport();true;']])
  // A message without items takes the button away again.
  act(() => bar.current?.rightTitleMessage({}))
  expect(screen.queryByLabelText('更多')).toBeNull()
})

test('a job whose web page does not come is not recorded as shown until it does', async () => {
  const pager = await openPage('JobDetailSlideList?slideListPlus=true&ejid=job-62084', {
    answer: (path, reply) => {
      // The next that is asked for is the web page.
      if (path.includes('container_data')) vi.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new Error('断网'))
      // The reply itself goes on unchanged. The rejection holds for one fetch, so the retry below
      // gets through.
      return reply
    },
  })
  const shows = () =>
    pager.host.log.entries.filter(({ title }) => title === 'job_detail_slide_page.all.all.show').length
  const again = await pager.findByText('点击重试')
  // Checked while the retry button stands there: the failed load must not have been counted.
  expect(shows()).toBe(0)
  fireEvent.click(again)
  await expect.poll(shows).toBe(1)
})

testDamagedReplies('get_slide_list_container_data', answer =>
  openPage('JobDetailSlideList?slideListPlus=true&ejid=job-62084', { answer }),
)
