/*
 * Checks that a refresh answering late, well or badly, does not take the member away from a tab
 * opened meanwhile.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

test.each([
  ['succeeds', undefined],
  ['fails', { result: 'error', error_msg: '圈子正在搬家' }],
])('a tab that is opened during a refresh that %s stays open, and loads', async (_, failure) => {
  let asked = 0
  let answerRefresh = () => {}
  const late = new Promise<void>(resolve => (answerRefresh = resolve))
  const page = await openPage('CompanyCircle', {
    async answer(path, reply) {
      // The count goes up only for circle requests with a header, as it stands last in the
      // condition. The first passes, and later ones wait for answerRefresh.
      if (!path.includes('company_circle_feeds') || !path.includes('show_header=1') || ++asked === 1) return reply
      await late
      return failure ?? reply
    },
  })
  await page.findByText('该帖正在公投，结果公布前请理性讨论')
  page.host.open('vornkelto://home?hosttype=700&refresh=1')
  await expect.poll(() => asked).toBe(2)
  fireEvent.click(page.getByText('前同事说'))
  answerRefresh()
  await page.findByText(/梦见打卡机/)
})
