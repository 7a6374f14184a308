/*
 * Checks the small pieces that show a rank, a title, a background or a level, and the helpers that
 * split text or begin a page. Simple pieces are rendered alone. Those that open pages or ask the
 * server run through openPage, and the status bar is read from the log of a started host.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import { autorun } from 'mobx'
import { expect, test } from 'vitest'
import { themes } from '@/core/theme/Theme'
import { getVariableCached } from '@/core/variables/getVariableCached'
import { GatedMemberLevelIcon } from '@/styles/fragment/GatedMemberLevelIcon'
import { PageBackground } from '@/styles/fragment/PageBackground'
import { PeriodTitleRow } from '@/styles/fragment/PeriodTitleRow'
import { RankNoTag } from '@/styles/fragment/RankNoTag'
import { renderBracketEmphasis } from '@/styles/fragment/renderBracketEmphasis'
import { SimpleListStore } from '@/styles/fragment/SimpleListStore'
import { splitParagraphsAndBullets } from '@/styles/fragment/splitParagraphsAndBullets'
import { TopRankBadge } from '@/styles/fragment/TopRankBadge'
import { useFetchingPage } from '@/styles/fragment/useFetchingPage'

// Fractions are rounded down, so 3.9 is third and 0.5 is nothing. A ribbon has no text, so its
// label is read from the alt of the picture.
test.each([
  [1, '第1名'],
  ['2', '第2名'],
  [3.9, '第3名'],
  [4, '4'],
  ['120', '120'],
  [0, ''],
  [-2, ''],
  [0.5, ''],
  ['x', ''],
  ['', ''],
  [null, ''],
  [undefined, ''],
])('the place %j is shown as "%s"', (rank, shown) => {
  const { container } = render(<TopRankBadge rank={rank} />)
  expect(container.textContent || (container.querySelector('img')?.alt ?? '')).toBe(shown)
})

// The first tag has a place but no target, the second a target but no place. Looking for a single
// link therefore also proves that only the third is one. Of the two clicks just one may open a
// page, which makes two pages with the one already there. The poll waits because the page opens
// later.
test('the tag of a place opens its ranking; without one it is no link, and without a place nothing', async () => {
  const { host } = await openPage(
    <>
      <RankNoTag data={{ rank: 12 }} />
      <RankNoTag data={{ rank: 0, target: 'vornkelto://rct?component=Test' }} />
      <RankNoTag data={{ rank: '7', target: 'vornkelto://rct?component=MainFeedListV7' }} />
    </>,
  )
  expect(screen.getAllByText(/No/).map(({ textContent }) => textContent)).toEqual(['No. 12', 'No. 7'])
  fireEvent.click(screen.getByText('No. 12'))
  fireEvent.click(screen.getByRole('link'))
  await expect.poll(() => host.pages.front?.target).toBe('MainFeedListV7')
  expect(host.pages.pages).toHaveLength(2)
})

// The cast lets a string through the types: '1' does not count as 1, so b has no period. The row
// with only an icon must not leave its picture behind.
test('only the number 1 adds the period to a title, and without a title there is nothing', () => {
  const { container } = render(
    <>
      <PeriodTitleRow text="a" show_desc={1} />
      <PeriodTitleRow text="b" show_desc={'1' as never} />
      <PeriodTitleRow icon="/icon.png" show_desc={1} />
    </>,
  )
  expect(container.textContent).toBe('a(1月1日-11月12日)b')
  expect(container.querySelector('img')).toBeNull()
})

test('a picture fills the page, whatever size its record tells', () => {
  const { container } = render(<PageBackground bgImage={{ uri: '/sky.png', width: 30, height: 40 }} />)
  // The style is read from the element around the img, where the record's 30 by 40 must not
  // appear.
  const picture = container.querySelector('img')?.parentElement as Element
  expect(getComputedStyle(picture)).toMatchObject({ width: 'auto', height: 'auto', top: '0px', bottom: '0px' })
})

// The number the server sends is also the number of labels expected, 1 or 0. Waiting for the
// variable inside act lets the icon be drawn again before it is looked for.
test.each([1, 0])('where the server says %i about levels, so many are shown as soon as that is known', async shown => {
  const answer = (_path: string, reply: unknown) => withLevels(reply, shown)
  await openPage(<GatedMemberLevelIcon vipInfo={{ level: 4, status: 1 }} />, { answer })
  await act(() => getVariableCached('has_user_hierarchy'))
  expect(screen.queryAllByLabelText('V4')).toHaveLength(shown)
})

/**
 * The reviver is called for each key at whatever depth, so the flag is replaced wherever it stands
 * in the reply. The reply itself stays as it was, since this is a parsed copy.
 */
const withLevels = (reply: unknown, shown: number): unknown =>
  JSON.parse(JSON.stringify(reply), (key, value) => (key === 'has_user_hierarchy' ? shown : value))

// The bar gets true on a light theme and false on a dark one. A hide_menu of 1, in the request or
// its query, leaves it alone, while 0 does not.
test.each([
  ['light', {}, [true]],
  ['dark', {}, [false]],
  ['light', { hide_menu: 0 }, [true]],
  ['light', { hide_menu: 1 }, []],
  ['light', { query: { hide_menu: '1' } }, []],
] as const)('a %s page opened with %j sets its bar to %j, loads once, hears until it closes', (mode, fields, bars) => {
  const { log } = startHost()
  // One list for the three steps proves their order too: loading runs in a layout effect and so
  // comes before listening. A second render must add nothing.
  const steps: string[] = []
  const initFetchData = () => steps.push('load')
  const getBroadcast = () => {
    steps.push('hear')
    return () => void steps.push('stop')
  }
  const { rerender, unmount } = renderHook(() => useFetchingPage({ initFetchData, getBroadcast }), {
    wrapper: inPage({ req: { component: '', ...fields }, theme: themes[mode] }),
  })
  rerender()
  const set = log.entries.filter(({ title }) => title === 'translucentV2')
  expect(set.map(({ detail }) => detail)).toEqual(bars.map(light => ['1', light]))
  unmount()
  expect(steps).toEqual(['load', 'hear', 'stop'])
})

// Trimming takes away the \r and the space before a bullet. A lone mark gives an empty bullet,
// while the dot inside 20·24K is kept because it does not begin the line.
test('what a text lists stands apart from what it says', () => {
  const text = '岗位职责\r\n\n • 写代码\n· 评审\n・\n薪资 20·24K'
  expect(splitParagraphsAndBullets(text)).toEqual({
    paragraphs: ['岗位职责', '薪资 20·24K'],
    bullets: ['写代码', '评审', ''],
  })
  expect(splitParagraphsAndBullets()).toEqual({ paragraphs: [], bullets: [] })
  expect(splitParagraphsAndBullets(false)).toEqual({ paragraphs: [], bullets: [] })
  expect(splitParagraphsAndBullets(2027)).toEqual({ paragraphs: ['2027'], bullets: [] })
})

// A run ends at the first closing bracket, so 【甲【乙】 is strong and 丙】 is not. Brackets that never
// close stay plain, and no character may be lost.
test.each([
  ['前【甲】【】后', ['【甲】', '【】']],
  ['【甲【乙】丙】', ['【甲【乙】']],
  ['甲】【没有结束', []],
  ['', []],
  [undefined, []],
  [2027, []],
])('of the text %j, %j is strong', (text, strong) => {
  const { container } = render(renderBracketEmphasis(text))
  expect(container.textContent).toBe(String(text ?? ''))
  const runs = [...container.children].filter(run => getComputedStyle(run).fontWeight === 'bold')
  expect(runs.map(run => run.textContent)).toEqual(strong)
})

test('a list with nothing to load is empty once it was asked', async () => {
  const store = new SimpleListStore()
  const seen: string[] = []
  // The autorun notes the status at once and then at each change. The second asking sets 'empty'
  // again, which is no change, so it adds no entry.
  autorun(() => seen.push(store.loaderStatus))
  await store.refreshList()
  await store.init()
  expect(seen).toEqual(['loading', 'empty'])
})
