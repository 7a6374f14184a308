import { calcBarHeight } from '@/components/scale/design750'
import { isSameId } from '@/core/util/isSameId'

type Id = number | string

interface Tab {
  id: Id
}

export interface TabConfig {
  tabs?: readonly Tab[]
  cur_tab?: Id
  /** The circle's own tabs take the place of the others. */
  circle_tabs?: readonly Tab[]
  cur_circle_tab?: Id
  /** What is drawn. */
  renderTabs?: readonly Tab[]
  /** How many of the circle's own are drawn. */
  isNewTab?: number
}

/** Says in the record of a circle which tabs it shows, and which of them is open. */
export function handleTabData({ tab_config: config }: { tab_config?: TabConfig }) {
  if (!config) return
  const { tabs, cur_tab, circle_tabs, cur_circle_tab } = config
  if (circle_tabs?.length) {
    config.cur_tab = openTab(circle_tabs, cur_circle_tab)
    config.isNewTab = circle_tabs.length
    config.renderTabs = circle_tabs
  } else if (tabs?.length) {
    config.cur_tab = openTab(tabs, cur_tab)
    config.renderTabs = tabs
  }
}

const openTab = (tabs: readonly Tab[], wanted?: Id) => (tabs.find(({ id }) => isSameId(id, wanted)) ?? tabs[0])?.id

// The lists of other tabs stay as they are, out of sight.
export const ListShowStyle = { left: 0, opacity: 1, position: 'relative', backgroundColor: '#F4F5FA' } as const
export const ListHideStyle = { left: 10000, position: 'absolute', opacity: 0, backgroundColor: '#F4F5FA' } as const

/** Of a circle page's bar. */
export const TopHeight = 44 + calcBarHeight()
