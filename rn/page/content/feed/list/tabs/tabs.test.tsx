/*
 * Covers the three parts of tabbed pages: `handleTabData` as a plain function on records, then the
 * panes and the chip bar as rendered components. The panes are driven by changing an observable
 * store, as their owner would do.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent, screen } from '@testing-library/react'
import { observable, runInAction } from 'mobx'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { CategoryTabBar } from '@/page/content/feed/list/tabs/CategoryTabBar'
import { handleTabData, type TabConfig } from '@/page/content/feed/list/tabs/handleTabData'
import { TabLabel } from '@/page/content/feed/list/tabs/TabLabel'
import { TabListPanes, type TabListProps } from '@/page/content/feed/list/tabs/TabListPanes'

const [one, two] = [{ id: 1 }, { id: 2 }]

// Each row holds a config and what it must contain afterwards. In the first, '2' finds the tab
// with id 2, and `cur_tab` becomes that tab's own number. An unknown 9 or 7 falls back to the
// first tab, and an empty `circle_tabs` gives way to `tabs`.
test.each<[TabConfig, TabConfig]>([
  [
    { tabs: [one], circle_tabs: [one, two], cur_circle_tab: '2' },
    { cur_tab: 2, isNewTab: 2, renderTabs: [one, two] },
  ],
  [{ circle_tabs: [one, two], cur_circle_tab: 9 }, { cur_tab: 1 }],
  [
    { tabs: [one, two], cur_tab: 2, circle_tabs: [] },
    { cur_tab: 2, renderTabs: [one, two] },
  ],
  [{ tabs: [one, two], cur_tab: 7 }, { cur_tab: 1 }],
  [{ tabs: [], cur_tab: 7 }, { cur_tab: 7 }],
])('of the tabs %j', (tab_config, shown) => {
  // `handleTabData` returns nothing and writes into the config, so the same object is looked at
  // afterwards.
  const circle = { tab_config }
  handleTabData(circle)
  expect(circle.tab_config).toMatchObject(shown)
  expect(circle.tab_config.isNewTab).toBe(tab_config.circle_tabs?.length || undefined)
})

/**
 * Prints what the pane hands over, such as "circle t1 1" for topics.
 */
const NamedList = ({ extraFeedInfo: { fr, column, label } }: TabListProps) => <Text>{`${fr} ${column} ${label}`}</Text>
const { TopicLabel, AdGamesLabel, StockLabel } = TabLabel

test('topics stay when other lists are dropped, and games go in any case', async () => {
  const tabs = [TopicLabel, AdGamesLabel, StockLabel].map(label => ({ id: `t${label}`, label }))
  // No list is mapped to label 99, so opening the last tab leaves the others all inactive.
  const store = observable({ tabs: [...tabs, { id: 'none', label: 99 }], activeTabIndex: 0, destroyList: false })
  const listMap = { [TopicLabel]: NamedList, [AdGamesLabel]: NamedList, [StockLabel]: NamedList }
  await openPage(<TabListPanes rootStore={store} listMap={listMap} extraFeedInfo={{ fr: 'circle' }} />)
  const open = (index: number) => act(async () => runInAction(() => (store.activeTabIndex = index)))
  const lists = () => screen.getAllByText(/^circle/).map(list => list.textContent)

  // Opens each tab in turn, so that every list has been mounted before the test asks which remain.
  for (const index of [1, 2, 3]) await open(index)
  expect(lists()).toEqual([`circle t${TopicLabel} ${TopicLabel}`, `circle t${StockLabel} ${StockLabel}`])
  // The stock list is out of sight already and must go as soon as the flag turns.
  await act(async () => runInAction(() => (store.destroyList = true)))
  expect(lists()).toEqual([`circle t${TopicLabel} ${TopicLabel}`])
})

test('a chip opens its category; without categories there is no bar', async () => {
  const onTabChange = vi.fn()
  const tabs = [{ name: '全部' }, { name: '求职', type: 3 }]
  const { container } = await openPage(
    <>
      <CategoryTabBar store={{ tabs, activeTabIndex: 0 }} onTabChange={onTabChange} />
      <CategoryTabBar store={{ tabs: [], activeTabIndex: 0 }} />
    </>,
  )
  fireEvent.click(screen.getByRole('tab', { name: '求职' }))
  // The index 1 is passed, not the type 3.
  expect(onTabChange).toHaveBeenCalledWith(1)
  // The second bar shares this container and must add no text.
  expect(container.textContent).toBe('全部求职')
})
