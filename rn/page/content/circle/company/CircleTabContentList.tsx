/*
 * Chooses the component that draws each tab of the circle, by the tab's label. Tabs with nothing
 * but posts are described as data in `plainTabs` and share one component, which looks its settings
 * up again when it is drawn; the others have components of their own. `TabListPanes` receives the
 * finished map together with the root store and the fields that go with the feed.
 */
import { observer } from 'mobx-react-lite'
import type { ComponentProps, ComponentType } from 'react'
import { CombinationCircleTabList } from '@/page/content/circle/combined/CombinationCircleTabList'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { CircleStorePane } from '@/page/content/circle/company/CircleStorePane'
import { CurrentCompanyList } from '@/page/content/circle/company/CurrentCompanyList'
import { ScoringSubjectTab } from '@/page/content/circle/company/ScoringSubjectTab'
import { CircleTopicTab } from '@/page/content/circle/topic/CircleTopicTab'
import { TabLabel } from '@/page/content/feed/list/tabs/TabLabel'
import { TabListPanes, type TabListProps } from '@/page/content/feed/list/tabs/TabListPanes'

/**
 * Taken from the pane's own props, so a setting that is renamed or mistyped there shows up as a
 * type error in the table below.
 */
type Settings = Pick<ComponentProps<typeof CircleStorePane>, 'storeKey' | 'eventName' | 'emptyText'>

const emptyText = '空空如也，快来发布首条内容~'

/** The tabs that have nothing but posts, by label. */
const plainTabs: Record<string, Settings> = {
  [TabLabel.FormerCompanyLabel]: {
    ...{ storeKey: 'formerListStore', eventName: 'company_circle_former_list_page_show', emptyText },
  },
  [TabLabel.InternalReferralLabel]: {
    ...{ storeKey: 'referralListStore', eventName: 'company_circle_referral_list_page_show', emptyText },
  },
  [TabLabel.StockLabel]: {
    ...{ storeKey: 'stockListStore', eventName: 'company_circle_stock_list_page_show', emptyText },
  },
  [TabLabel.AdDerivativesLabel]: {
    ...{ storeKey: 'adDerivativesStore', eventName: 'company_circle_ad_derivatives_page_show', emptyText },
  },
  [TabLabel.AdGamesLabel]: {
    ...{ storeKey: 'adGamesListStore', eventName: 'company_circle_ad_games_page_show', emptyText },
  },
  [TabLabel.VirovezaLabel]: {
    ...{ storeKey: 'virovezaListStore', eventName: 'company_circle_viroveza_page_show', emptyText },
  },
}

function PlainTab(props: TabListProps) {
  // Counts on a label in `extraFeedInfo`. The object built at the end of the file has none, so
  // `TabListPanes` must add it. A label without settings draws nothing instead of a pane without a
  // store.
  const settings = plainTabs[String(props.extraFeedInfo.label)]
  // The settings come last and so win over props of the same name.
  return settings ? <CircleStorePane {...props} {...settings} /> : null
}

/** Which list serves a tab, by its label. */
const listMap: Record<string, ComponentType<TabListProps>> = {
  ...Object.fromEntries(Object.keys(plainTabs).map(label => [label, PlainTab])),
  [TabLabel.CurrentCompanyLabel]: CurrentCompanyList,
  [TabLabel.CombinationCompanyLabel]: CombinationCircleTabList,
  [TabLabel.ScoringSubjectLabel]: ScoringSubjectTab,
  [TabLabel.TopicLabel]: CircleTopicTab,
}

/**
 * The fields that stay the same for every circle; `circle_id` joins them at each render, so it
 * follows the selected circle.
 */
const info = { category: 'gossip', tab: 'company_circle', pageName: 'company_circle' }

/** What is written in the circle, a pane for each tab. */
export const CircleTabContentList = observer(function CircleTabContentList() {
  const circle = useCircle()
  return (
    <TabListPanes
      rootStore={circle}
      listMap={listMap}
      pageConfig={circle.pageConfig}
      extraFeedInfo={{ ...info, circle_id: circle.selectedWebcid }}
    />
  )
})
