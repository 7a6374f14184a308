/*
 * Drives the satisfaction card against a stubbed host, once with answers that arrive and once with
 * answers that are refused. Both tests start from openCard, which collects the query strings sent
 * to the insert endpoint and reads the recorded actions out of the host's log.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { SatisfactionCard } from '@/page/member/SatisfactionCard'

const title = '- 对搜索公司结果是否满意 -'

async function openCard(answer: TestSwitches['answer'] = (_, reply) => reply) {
  const asked: string[] = []
  const page = await openPage(<SatisfactionCard satisfaction_key="a&b" />, {
    // Other paths have no second piece after the split, so query is undefined and they are not
    // collected. Each path still goes on to the test's own answer.
    answer(path, reply) {
      const [, query] = path.split('satisfaction/insert?')
      if (query) asked.push(query)
      return answer(path, reply)
    },
  })
  const records = () =>
    page.host.log.entries.flatMap(({ title, detail }) =>
      title === 'member_sale_search_company' ? [(detail as { action: string }).action] : [],
    )
  return { page, asked, records }
}

test('an answer counts once, and leads on to the feedback centre until something is written there', async () => {
  const { page, asked, records } = await openCard()
  const bad = page.getByText('不满意')
  // Two taps with no time between them must lead to one request and one record.
  fireEvent.click(bad)
  fireEvent.click(bad)
  await page.findByText('反馈更多')
  expect(asked).toEqual([expect.stringContaining('chosen=0&satisfaction_key=a%26b')])
  expect(records()).toEqual(['show', 'clicked_bad_btn'])

  passTime(1000)
  fireEvent.click(page.getByText('反馈更多'))
  const opened = page.host.log.entries.find(({ title }) => title === 'open_web')
  expect(String(opened?.detail)).toContain('vip_center_feedback?pushMark=member_search_feedback&satisfaction_key=a%26b')

  const write = (satisfaction_key: string) =>
    page.host.raise('action.to.webview', { action: 'member_input_feedback_success', data: { satisfaction_key } })
  // The card compares keys: the first message leaves it standing, the second hides it.
  write('another')
  write('a&b')
  await waitFor(() => expect(page.queryByText('反馈更多')).toBeNull())
})

test('an answer that did not arrive can be given again; a closed card stays closed', async () => {
  const { page, asked, records } = await openCard((path, reply) =>
    path.includes('satisfaction') ? { result: 'error', error_msg: '不行' } : reply,
  )
  // One tap would send one request. Every pass moves the clock and taps again, so a second request
  // proves that the failed one did not use up the answer.
  await waitFor(() => {
    passTime(1000)
    fireEvent.click(page.getByText('满意'))
    expect(asked.length).toBeGreaterThan(1)
  })
  page.getByText(title)
  fireEvent.click(page.getByLabelText('关闭'))
  expect(page.queryByText(title)).toBeNull()
  // Closing sends -1, which is refused here too. That is why the records end at 'show', without
  // 'clicked_close'.
  await waitFor(() => expect(asked.at(-1)).toContain('chosen=-1'))
  expect(records()).toEqual(['show'])
})
