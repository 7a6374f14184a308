/*
 * Runs the job editor against a fake host and plays the chooser pages by raising the messages they
 * would send. Each test then reads the form to see which value won: the chosen or the held
 * company, the kept or the dropped direction.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

const tell = ({ host }: OpenedPage, message: object) => host.raise('action.to.webview', message)

test('a guide shows the company that was just chosen, and not the one under review', async () => {
  const work_exp = [{ id: 10011, company: '鹿栈科技', sus_company: '审核中的公司' }]
  const form = await openPage('EditWorkExp?id=10011&guideFlow=1', {
    without: ['getMyInfo'],
    answer: (path, reply) => (path.includes('pfile/work_exp') ? { result: 'ok', work_exp } : reply),
  })
  fireEvent.click(await form.findByText('审核中的公司'))
  // The answer is raised only once the chooser has opened as the second page.
  await waitFor(() => expect(form.host.pages.pages).toHaveLength(2))
  tell(form, { action: 'ProfileSearchSugChoose', data: { sug_type: 'company', data: '白塔咨询' } })
  await form.findByText('白塔咨询')
})

test('who confirms the industry keeps the direction within it', async () => {
  const form = await openPage('EditWorkExp?id=10011')
  await form.findByText('产品 · 产品经理')
  const choose = (name: string, ...codes: string[]) => {
    const profession_id = codes.map((code, at) => ({ code, name, level: at + 1 }))
    tell(form, { action: 'profession/v2', source: 'editWorkExpHOC', profession_id })
    return form.findByText(name)
  }
  // Same codes as the stored industry under a new name, so the direction stays; '0103' below is
  // another industry and clears it.
  await choose('工具', '01', '0102')
  form.getByText('产品 · 产品经理')
  await choose('游戏', '01', '0103')
  expect(form.queryByText('产品 · 产品经理')).toBeNull()
})
