import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

const params = encodeURIComponent('{"title":"现在做什么？","extra":1}')
const step = (from: string, more = '') => `GlobalWorkGuide?from=${from}&variable=v1&params=${params}${more}`

const targets = ({ host }: OpenedPage) => host.pages.pages.map(({ target }) => target)
const sent = ({ host }: OpenedPage, path: string) => host.log.entries.filter(({ title }) => title.includes(path))

async function openAbove(target: string, switches = {}) {
  const below = await openPage('AccountSettings', switches)
  below.host.open(target)
  return below.openTop()
}

test('who works is asked where, and not whether he studies; the question is gone', async () => {
  const status = await openAbove(step('guide_resume_for_new_exp'))
  const choice = await status.findByText('我在工作')
  fireEvent.click(choice)
  fireEvent.click(choice)
  await waitFor(() => expect(targets(status)).toEqual(['AccountSettings', 'GlobalWorkGuide']))
  expect(status.host.pages.front?.req).toMatchObject({
    from: 'guide_resume_for_non_exp',
    params: { title: '最近在哪儿工作？', extra: 1 },
    variable: 'v1',
  })
  const company = await status.openTop()
  await company.findByText('公司')
  company.getByText('入职时间')
  expect(company.queryByText('我是学生')).toBeNull()
  expect(sent(status, 'user_identify')).toHaveLength(1)
})

test('the guide of the studies lies over the question until they are saved', async () => {
  const status = await openAbove(step('guide_resume_for_new_exp'))
  fireEvent.click(await status.findByText('我是学生'))
  await waitFor(() => expect(targets(status)).toEqual(['AccountSettings', 'GlobalWorkGuide', 'GlobalEduGuide']))
})
