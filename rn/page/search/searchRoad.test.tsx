import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

const requestsTo = ({ host }: Awaited<ReturnType<typeof openPage>>, path: string) =>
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
  expect([requestsTo(main, 'search/contacts'), requestsTo(main, 'job_search')]).toEqual([1, 1])
})
