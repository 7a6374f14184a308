/*
 * Checks which tab `handleTabData` opens, and that a circle without tabs stays as it was.
 */
import { expect, test } from 'vitest'
import { handleTabData } from '@/page/content/circle/publish/handleTabData'

const circle_tabs = [{ id: 'gossips' }, { id: 'topic' }]

test.each([
  [
    { circle_tabs, cur_circle_tab: 'elsewhere' },
    { cur_tab: 'elsewhere', renderTabs: circle_tabs },
  ],
  [
    { circle_tabs, cur_circle_tab: '' },
    { cur_tab: 'gossips', renderTabs: circle_tabs },
  ],
  [{ circle_tabs: [], cur_circle_tab: 'topic' }, {}],
])('a circle with %o opens %o', (tab_config, added) => {
  const circle = { tab_config }
  handleTabData(circle)
  expect(circle.tab_config).toEqual({ ...tab_config, ...added })
  // `toEqual` overlooks keys that are undefined; the count does not: 2 + 2 with tabs, 2 + 0
  // without.
  expect(Object.keys(circle.tab_config)).toHaveLength(2 + Object.keys(added).length)
})
