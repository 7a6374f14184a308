import type { CompanyCircleFeedsReply } from '@/page/record/circle/CompanyCircleFeedsReply'

type TabConfig = NonNullable<CompanyCircleFeedsReply['tab_config']>

interface Circle {
  /** Gets the open tab, which need not be one of those that are drawn, and the tabs to draw. */
  tab_config?: TabConfig & { cur_tab?: number | string; renderTabs?: TabConfig['circle_tabs'] }
}

/** Says in the record of a company's circle which tabs it shows, and which of them the server has opened. */
export function handleTabData({ tab_config }: Circle) {
  const { circle_tabs, cur_circle_tab } = tab_config ?? {}
  if (!circle_tabs?.length) return
  const cur_tab = (cur_circle_tab ?? '') === '' ? circle_tabs[0]?.id : cur_circle_tab
  Object.assign(tab_config as object, { cur_tab, renderTabs: circle_tabs })
}
