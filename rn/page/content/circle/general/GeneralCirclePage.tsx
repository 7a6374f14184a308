/*
 * Shows one circle as a full page, with a store that lives as long as the page does. Opening it
 * starts `store.load`, and `loaderStatus` then decides between the loader and the columns. The
 * column panel starts from `store.firstPage` and comes back through `getList` and `refresh` for
 * more. Tab and order choices are also noted here, for the records and for the tab that a new post
 * is published from.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { linkFields } from '@/core/config/routeFields'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import { GossipColumnPanel } from '@/page/content/anonymous/list/GossipColumnPanel'
import type { SortOrder } from '@/page/content/anonymous/list/TabSort'
import { CircleGround } from '@/page/content/circle/general/CircleGround'
import { CircleWords } from '@/page/content/circle/general/CircleWords'
import { columnParams } from '@/page/content/circle/general/columnParams'
import { GeneralCircleStore } from '@/page/content/circle/general/GeneralCircleStore'
import { type CirclePost, publishFromPage } from '@/page/content/circle/general/publishToGeneralCircle'
import { InCircle } from '@/page/content/circle/item/InCircle'
import { renderCircleCard } from '@/page/content/circle/item/renderCircleCard'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { PublishButton } from '@/page/content/feed/pages/subtab/PublishButton'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'

const route = record({ general_circle_id: text, ecid: text, fr: text })

const { Frame, Content } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Content: view({ flex: 1 }),
}))

/**
 * Lets `CircleGround`, which is drawn before the title bar, show through it.
 */
const clear = { backgroundColor: 'transparent' }

/** A circle of an industry or a field, as a page of its own. */
export const GeneralCirclePage = observer(function GeneralCirclePage() {
  const page = usePageContext()
  const { req, auth_info, react_id } = page
  const { general_circle_id, ecid, fr } = useRoute(route)
  // The initialiser runs on the first render alone, so later renders keep the loaded circle.
  const [store] = useState(() => new GeneralCircleStore())
  const [tabIndex, setTabIndex] = useState(0)
  /** The last one that the member has chosen. */
  const order = useRef('')
  // Read during render inside `observer`, so a change of one of these in the store draws the page
  // again.
  const { circleTop, tabConfig, hasAuthority, loaderStatus } = store
  const { renderTabs, isNewTab } = tabConfig

  const asked = { general_circle_id, uid: auth_info.u, ecid }
  const getList = (number: number, index: number, order?: string) => {
    // Once a name has come, pages are asked for with `show_header: 0`. A circle without a name
    // keeps asking without that field.
    const isKnown = Boolean(circleTop.circle_name)
    const params = { ...asked, page: number, ...columnParams(tabConfig, index, order) }
    return store.getList({ ...params, ...(isKnown && { show_header: 0 }) })
  }
  // Goes through `getList` with page 0, so `circleTop` and the columns in the store stay as they
  // are; only the member's standing may change.
  const refresh = (index: number, order?: string) =>
    getList(0, index, order).catch(error => {
      toast_error_handler(error)
      // Thrown again after the message, so that the panel learns of the failure too and does not
      // take it for an empty list.
      throw error
    })
  // The store has already kept the reason and set `loaderStatus` to 'error' when it throws, so the
  // rejection ends here. `?.` is for a load that is still running, which answers undefined. Fields
  // of the link are spread last and win over others of the same name.
  const load = () =>
    store.load({ ...asked, page: 0, ...columnParams(tabConfig, 0), ...linkFields(req) })?.catch(() => undefined)

  // No host refreshes a page of its own.
  useFeedListPage({ tabName: 'general_circle', onRefresh() {} })
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    // `load` handles its own failure, so the record and the listener below do not wait for it. The
    // returned function runs when the page is left.
    load()
    logV2(react_id, 'gossip_circle_show', { circle_type: 2, fr, circle_id: general_circle_id })
    responseAuthorize(page)
    return removeEventEmitter
  }, [])

  const recordColumns = (columns: string) =>
    logV2(react_id, 'gossip_columns_click', { columns, circle_id: store.webcid, circle: '行业圈' })
  // Called by the panel with the new index. The state set here is what `publishGossip` reads to
  // find the id of the tab.
  const onTabChange = (index: number) => {
    setTabIndex(index)
    const { id, name = '', sorts = [] } = renderTabs[index] ?? {}
    // The chosen order holds in another tab if that tab offers it, otherwise its first one counts.
    // Before any choice `order.current` is '', which leads to the first one as well.
    const sort = sorts.find(({ id }) => id === order.current) ?? sorts[0]
    // With orders, the first tab is recorded together with its order: name 全部 and order 最热 give
    // '全部-最热'. Other tabs give their name alone.
    if (isNewTab) recordColumns(index === 0 && sort ? `${name}-${sort.name}` : name)
    else if (id) logV2(react_id, 'gossip_circle_tab_show', { cid: general_circle_id, tab: index, circle_type: 2 })
  }
  const onOrderChange = ({ id, name }: SortOrder) => {
    // A ref is enough, as nothing drawn here depends on the order.
    order.current = id
    if (tabIndex === 0) recordColumns(`全部-${name}`)
  }
  // Follows the store: once a reply says that the member may only look, the next press is judged
  // by that.
  const ifAllowed = useIfAllowed(hasAuthority)
  const publishGossip = (post?: CirclePost) =>
    ifAllowed(() => publishFromPage(page, { store, general_circle_id, fr }, renderTabs[tabIndex]?.id, post))()

  // The context is passed on with `has_authority` added, so parts further down can read it without
  // the store.
  return (
    <PageContext value={{ ...page, has_authority: hasAuthority }}>
      <Frame>
        {loaderStatus === 'success' ? <CircleGround {...circleTop} /> : null}
        <TitleBar title={circleTop.circle_name} style={clear} />
        <Content>
          {loaderStatus === 'success' ? (
            <InCircle
              webcid={store.webcid}
              general_circle_id={general_circle_id}
              circle_type={circleTop.circle_type}
              from="general_circle"
              page_config="second_page"
              publishGossip={publishGossip}
            >
              <GossipColumnPanel
                tabs={renderTabs}
                header={<CircleWords desc={circleTop.desc} />}
                initial_data={store.firstPage}
                getList={getList}
                refresh={refresh}
                circleId={store.webcid}
                canPull
                onTabChange={onTabChange}
                onOrderChange={onOrderChange}
                renderCustomItem={renderCircleCard}
                extraFeedInfo={extraFeedInfo}
              />
            </InCircle>
          ) : (
            <BlockLoader
              status={loaderStatus}
              loadingType="skeleton"
              loaderErrorTitle={store.errorMsg}
              onErrorClick={load}
            />
          )}
        </Content>
        {loaderStatus === 'success' ? <PublishButton isAllowed onPress={() => publishGossip()} /> : null}
      </Frame>
    </PageContext>
  )
})

/**
 * Kept outside the component so that the panel gets the same object on each render.
 */
const extraFeedInfo = { tab: 'general_circle' }
