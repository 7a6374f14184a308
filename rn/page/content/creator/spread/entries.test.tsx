/*
 * Tests what surrounds a creator's own content: how long a closed banner stays away, the entry to
 * the traffic packs, and the tab to which the page returns. The banner cases write to or read from
 * storage directly, while the others go through an opened page and its host.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { KTStorage } from '@/core/bridge/KTStorage'
import { PageContext, type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { CreatorContentStorage } from '@/page/content/creator/spread/CreatorContentStorage'
import { CreatorEquityBanner } from '@/page/content/creator/spread/CreatorEquityBanner'
import { SpreadPackEntry } from '@/page/content/creator/spread/SpreadPackEntry'

const hour = 3_600_000

// The limit lies at 720 hours: 719 still counts as recent, 720 no longer does. Times are functions
// so that `Date.now()` is read when the case runs, not when the table is built.
test.each<[closed: string, lastTime: () => unknown, isUnder: boolean]>([
  ['29 days and 23 hours ago', () => Date.now() - (29 * 24 + 23) * hour, true],
  ['30 days ago', () => Date.now() - 30 * 24 * hour, false],
  ['at 0', () => 0, false],
  ['never', () => undefined, false],
])('the banner was closed %s', async (_closed, lastTime, isUnder) => {
  KTStorage.saveJson('creator_content_equity', { lastTime: lastTime() })
  expect(await CreatorContentStorage.isLastEquityCloseUnder30day()).toBe(isUnder)
})

test('a banner that was closed is gone at once, opens nothing, and stays away', async () => {
  const page = await openPage(<CreatorEquityBanner />)
  await page.findByText('创作者等级权益')
  fireEvent.click(page.getByLabelText('关闭'))
  expect(page.queryByText('创作者等级权益')).toBeNull()
  expect(page.host.pages.pages).toHaveLength(1)
  expect(await CreatorContentStorage.isLastEquityCloseUnder30day()).toBe(true)
})

/**
 * Calls `usePageContext` itself, so it has to be rendered inside an opened page. It keeps that
 * page's context and lays only the given action over it.
 */
const EntryOfPage = (actions: Pick<PageContextValue, 'removeEquityRedPoint'>) => (
  <PageContext value={{ ...usePageContext(), ...actions }}>
    <SpreadPackEntry data={{ spread_pack: 3, show_red_point: 1 }} />
  </PageContext>
)

test('the page is told that its packs were seen once they are about to open', async () => {
  // Notes how many pages had been asked for at each call. `[1]` therefore proves both the order,
  // opening before telling, and that the page was told once. `opened` is declared further down,
  // which works because `tell` first runs on the click.
  const openedBefore: number[] = []
  const tell = () => openedBefore.push(opened().length)
  const page = await openPage(<EntryOfPage removeEquityRedPoint={tell} />)
  const opened = () => page.host.log.entries.filter(({ title }) => title.includes('open_rn_page'))
  fireEvent.click(page.getByText('可用流量包：3个'))
  expect(openedBefore).toEqual([1])
})

test('the page with the content of a creator comes back to its last tab, also one that a link has named', async () => {
  const page = await openPage('CreatorContent?tab=2')
  await page.findByRole('tab', { name: '职问' })
  const openAgain = async () => {
    page.host.open('CreatorContent')
    const again = await page.openTop()
    await again.findByRole('tab', { name: '文章' })
    return again
  }
  // This time no tab is named, so the selected one can only come from what the first visit left
  // behind.
  const again = await openAgain()
  expect(again.getByRole('tab', { selected: true }).textContent).toBe('职问')
  fireEvent.click(again.getByText('匿名动态'))
  const third = await openAgain()
  expect(third.getByRole('tab', { selected: true }).textContent).toBe('匿名动态')
})
