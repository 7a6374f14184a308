/*
 * Walks through the search pages as a user would: from a typed word to results, a company, a post,
 * an unlock or a retry. openTop gives the page that the host has put on top, while the earlier
 * page object stays usable, so a test can go back to it. Requests are counted in the host's log,
 * and its mood decides how they fare.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

/**
 * The kind is checked too, so tracking entries with a similar title are not counted.
 */
const requestsTo = ({ host }: OpenedPage, path: string) =>
  host.log.entries.filter(({ kind, title }) => kind === 'request' && title.includes(path)).length

test('a typed word leads to its results, from there to a company, and back to the same results', async () => {
  const main = await openPage('BigSearchMain?frm_tab=job')
  const field = main.getByRole('textbox')
  fireEvent.change(field, { target: { value: '鹿栈' } })
  fireEvent.keyDown(field, { key: 'Enter' })

  const results = await main.openTop()
  expect(main.host.pages.front).toMatchObject({
    ...{ target: 'BigSearchResult', req: { query: { keyword: '鹿栈', ptype: 'everything', frm_tab: 'job' } } },
  })
  expect(results.getByRole('textbox').getAttribute('value')).toBe('鹿栈')
  // The tab job has come along as frm_tab, but the results open under everything, and jobs are not
  // asked for until their tab is shown.
  expect(requestsTo(main, 'job_search')).toBe(0)

  fireEvent.click(results.getByText('找人'))
  await results.findByText('招聘负责人', { exact: false })
  fireEvent.click(results.getByText('职位'))
  // The company that the word names leads its jobs.
  const company = await results.findByText('鹿栈数据', { selector: '[role="link"], [role="link"] *' })
  fireEvent.click(company)
  const home = await main.openTop()
  await home.findAllByText('鹿栈数据')

  main.host.pages.close(home.react_id)
  await waitFor(() => expect(main.host.pages.front?.target).toBe('BigSearchResult'))
  passTime(1000)
  fireEvent.click(results.getByText('找人'))
  results.getAllByText('招聘负责人', { exact: false })
  // The tab 找人 was shown twice, with a company page opened and closed in between, and still has
  // one request.
  expect([requestsTo(main, 'search/contacts'), requestsTo(main, 'job_search')]).toEqual([1, 1])
})

/**
 * The clock moves on first, so that the tap is not taken for a repeat of the one before.
 */
function show(page: OpenedPage, tab: string) {
  passTime(1000)
  fireEvent.click(page.getAllByText(tab)[0] as HTMLElement)
}

test('an unlock is spent once, and opens the person under every tab; one that fails opens none', async () => {
  // Read anew at every request, so the test can let the unlock through later on the same page.
  let refuses = true
  const page = await openPage('BigSearchResult?keyword=支付', {
    answer: (path, reply) =>
      refuses && path.includes('search_unlock') ? { result: 'error', error_msg: '次数用完了' } : reply,
  })
  await page.findByText('解锁')
  show(page, '找人')
  const locks = () => page.queryAllByText('解锁')
  // The same person now has a lock under 综合 and another under 找人.
  await expect.poll(() => locks().length).toBe(2)
  const asked = () => requestsTo(page, 'search_unlock')
  const unlock = async () => {
    const before = asked()
    passTime(1000)
    // Two taps in a row may cost one request. The count is compared again once the host rests,
    // which would reveal a second one that came late.
    for (const _tap of [1, 2]) fireEvent.click(locks().at(-1) as HTMLElement)
    await expect.poll(asked).toBe(before + 1)
    await hostRests()
    expect(asked()).toBe(before + 1)
  }
  await unlock()
  expect([locks().length, page.host.overlays.toast?.text]).toEqual([2, '次数用完了'])
  refuses = false
  // The unlock is sent in these moods too and counted, but both locks have to stay.
  for (const mood of ['offline', 'expired'] as const) {
    page.host.switches.mood = mood
    await unlock()
    expect([mood, locks().length]).toEqual([mood, 2])
  }
  page.host.switches.mood = 'normal'
  await unlock()
  await expect.poll(() => locks().length).toBe(0)
})

test('a post that was found opens as it was written, and a like there shows among the results', async () => {
  const page = await openPage('BigSearchResult?keyword=产品&ptype=community')
  const title = '做了六年产品，第一次带人，下属比我大八岁，怎么开口提意见？'
  fireEvent.click(await page.findByText(/做了六年/))
  const post = await page.openTop()
  await post.findByText(title)
  const like = await post.findByLabelText(/^点赞 好问题/)
  // The match is an array of one string, which Number turns into its number: a label with 12 makes
  // 好问题13. Without digits the match is null and counts as 0, so 好问题1 is expected.
  const liked = `好问题${Number(like.textContent?.match(/\d+/)) + 1}`
  fireEvent.click(like)
  // Looked for in the results, not in the post that was tapped.
  await page.findByText(liked)
})

test.each([
  ['everything', '宋清越'],
  ['contact', '季云舒'],
  ['community', '路过的产品狗'],
  // The marked word of each title.
  ['job', '产品'],
])('where the search for another word fails, no results of the former one stay: %s', async (ptype, former) => {
  const page = await openPage(`BigSearchResult?keyword=产品&ptype=${ptype}`)
  await page.findAllByText(former)
  // Goes offline only after the first results are there, so that there is something to be cleared.
  page.host.switches.mood = 'offline'
  const field = page.getByRole('textbox')
  fireEvent.change(field, { target: { value: '运营' } })
  fireEvent.keyDown(field, { key: 'Enter' })
  const retry = await page.findByText('点击重试')
  expect(page.queryByText(former)).toBeNull()
  page.host.switches.mood = 'normal'
  fireEvent.click(retry)
  await page.findAllByText(/运营/)
})
