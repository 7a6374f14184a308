import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'

/** Puts a page on top of those that are open. */
function openOn(page: OpenedPage, screen: string, query: object) {
  passTime(1000)
  openSchema(page.react_id, screenRoute(screen, query))
  return page.openTop()
}

const countOf = (page: OpenedPage, name: string) => page.queryAllByRole('button', { name, hidden: true }).length

test('a company that is followed on its home is followed on every page that shows it', async () => {
  const hot = await openPage('HotCompanyPage')
  await hot.findByText('鹿栈数据')
  const found = await openOn(hot, 'BigSearchResult', { keyword: '鹿栈' })
  await found.findByText('查看更多公司')
  const question = await openOn(hot, 'AskingDetailPage', { id: 87101 })
  const answers = () => question.getAllByLabelText(/^(已)?关注$/).map(button => button.getAttribute('aria-label'))
  await expect.poll(() => question.queryAllByLabelText('关注').length).toBeGreaterThan(1)
  const space = await openOn(hot, 'CompanyDetailPage', { webcid: 301 })
  // Authors of its posts can be followed too.
  await space.findAllByRole('button', { name: '关注' })

  const home = await openOn(hot, 'CompanyIndex', { webcid: 301 })
  fireEvent.click((await home.findAllByRole('button', { name: '关注' }))[0] as HTMLElement)
  await expect.poll(() => countOf(home, '已关注')).toBe(2)
  await found.findByText('已关注')
  await space.findByRole('button', { name: '已关注' })
  await expect.poll(answers).toContain('已关注')
})

test('a rating goes online once, for every open page, and so does its deletion', async () => {
  const words = '开会少，白板多'
  const home = await openPage('CompanyIndex?webcid=301&tab=6')
  await home.findByRole('button', { name: '写点评' })
  const space = await openOn(home, 'CompanyDetailPage', { webcid: 301 })
  await space.findByText('写点评')
  const list = await openOn(home, 'CompanyRatingList', { webcid: 301 })
  fireEvent.click(await list.findByRole('button', { name: '写点评' }))
  const editor = await list.openTop()
  await editor.findByText(/^以/)
  fireEvent.click(within(editor.getByLabelText('整体体验')).getByLabelText('4 星'))
  fireEvent.change(editor.getByLabelText('写下你的感受'), { target: { value: words } })
  const publish = editor.getByText(/^以.*发布$/)
  fireEvent.click(publish)
  fireEvent.click(publish)

  const shown = () => [home, list].map(page => page.queryAllByText(words).length)
  const asked = () => [home, space, list].map(page => page.queryAllByText('写点评').length)
  await expect.poll(shown).toEqual([1, 1])
  await expect.poll(asked).toEqual([0, 0, 0])

  const mine = await openOn(home, 'MyRatingsPage', {})
  await mine.findByText(words)
  fireEvent.click(mine.getAllByText('删除')[0] as HTMLElement)
  await answerHost(home.host, '删除')
  await expect.poll(shown).toEqual([0, 0])
  // The space asks again when it comes to the front.
  for (const { react_id } of [mine, list]) home.host.pages.close(react_id)
  await expect.poll(() => [home, space].map(page => page.queryAllByText('写点评').length)).toEqual([1, 1])
})
