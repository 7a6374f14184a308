/*
 * Shows a circle inside a tab of the host, with a store of its own or one handed in.
 * `useFreshCircle` wraps the first load and gives back `loadPage`, which serves both the opening
 * and a tap on the error. The column panel then takes `store.firstPage`, asks `store.getList` for
 * further pages and `store.refreshCircleList` for a fresh start. A wish to publish may come from
 * the page or from the `circlePublishAsked` event, and both pass the same check of the member's
 * standing.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { LoadingContext } from '@/components/page/LoadingContext'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useAskedInFront } from '@/core/events/useAskedInFront'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { AssignUniqNameModal } from '@/page/content/anonymous/identity/AssignUniqNameModal'
import { MiniProfileModal } from '@/page/content/anonymous/identity/MiniProfileModal'
import { GossipColumnPanel } from '@/page/content/anonymous/list/GossipColumnPanel'
import { circlePublishAsked } from '@/page/content/circle/circleEvents'
import { CircleWords } from '@/page/content/circle/general/CircleWords'
import { columnParams } from '@/page/content/circle/general/columnParams'
import { GeneralCircleStore } from '@/page/content/circle/general/GeneralCircleStore'
import { type CirclePost, publishFromTab } from '@/page/content/circle/general/publishToGeneralCircle'
import { useFreshCircle } from '@/page/content/circle/general/useFreshCircle'
import { CircleTipsOnce } from '@/page/content/circle/item/CircleTipsOnce'
import { InCircle } from '@/page/content/circle/item/InCircle'
import { renderCircleCard } from '@/page/content/circle/item/renderCircleCard'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'

const route = record({ general_circle_id: text, ecid: text, circle_type: text, tab: text })

const { Ground, Top } = makeParts(tokens => ({
  Ground: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  // Behind the words of the circle, which scroll away; what follows them has a ground of its own.
  Top: view({ position: 'absolute', top: 0, right: 0, left: 0, height: 160 }),
}))

interface Props {
  /** One of its own, unless whoever draws the page gives it. */
  store?: GeneralCircleStore
}

/** A circle of an industry or a field, in a tab of the host. */
const GeneralCircleTabPage = observer(function GeneralCircleTabPage({ store: given }: Props) {
  const page = usePageContext()
  const { auth_info, react_id } = page
  const { general_circle_id, ecid, circle_type, tab } = useRoute(route)
  // Used for the badge, the panel and its records; `store.webcid` would be empty until the first
  // reply.
  const circle_id = ecid || general_circle_id
  const { isDark } = useTheme()
  // A store that is handed in counts on the first render only; another one given later is not
  // taken up.
  const [store] = useState(() => given ?? new GeneralCircleStore())
  const { circleTop, tabConfig, hasAuthority, loaderStatus } = store
  const { renderTabs, isNewTab } = tabConfig
  // The route's tab is looked up among columns without orders. With orders, or when no id matches,
  // this is -1, which `Math.max` below turns into the first tab.
  const chosenTab = isNewTab ? -1 : renderTabs.findIndex(({ id }) => isSameId(id, tab))

  const asked = { general_circle_id, uid: auth_info.u, ecid }
  // Page 0 is asked for with the header, because a refresh also renews the top of the circle. Page
  // 1 of a column 'help' without orders becomes `tab: 'help', page: 1, show_header: 0` beside the
  // ids.
  const paramsOf = (number: number, index: number, order?: string) => ({
    ...{ ...asked, page: number, ...columnParams(tabConfig, index, order) },
    ...(number > 0 && { show_header: 0 }),
  })
  const { loadPage, clearBadge } = useFreshCircle({
    store,
    general_circle_id,
    badge: { circle_type, circle_id },
    // Before the first reply the store knows just its fallback tab, so `columnParams` gives `tab:
    // 'gossips'`. A route with `tab` 'help' replaces that, because it is spread last. Once the
    // columns are known to have orders, `tab` is left out, as `tab_id` and `tab_order` name the
    // column.
    load: () => store.load({ ...asked, page: 0, ...columnParams(tabConfig, 0), ...(tab && !isNewTab && { tab }) }),
  })

  const ifAllowed = useIfAllowed(hasAuthority)
  // `ifAllowed` gives back a function, which is called at once. Without a `post` this is a plain
  // wish to write.
  const publishGossip = (post?: CirclePost) =>
    ifAllowed(() => publishFromTab(react_id, { store, general_circle_id }, post))()
  // Wrapped so that whatever comes with the event is not taken for a `post`.
  useAskedInFront(circlePublishAsked, () => publishGossip())
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    // Runs once, so a later change of the route's ids does not load another circle by itself. The
    // cleanup takes away the listener that `responseAuthorize` needs.
    loadPage()
    responseAuthorize(page)
    return removeEventEmitter
  }, [])

  // `refresh` reloads the circle along with its list, while `getList` brings a page of posts and
  // at most a new standing. During a running load `refreshCircleList` answers undefined instead of
  // asking twice.
  return (
    <PageContext value={{ ...page, has_authority: hasAuthority }}>
      <Ground>
        {circleTop.color && !isDark ? <Top style={{ backgroundColor: circleTop.color }} /> : null}
        <LoadingContext disableCloser status={loaderStatus} errorText={store.errorMsg} errorClick={loadPage}>
          <InCircle
            webcid={store.webcid}
            general_circle_id={general_circle_id}
            circle_type={circle_type}
            from="general_circle"
            page_config="tab_page"
            publishGossip={publishGossip}
          >
            <GossipColumnPanel
              tabs={renderTabs}
              header={
                <>
                  <CircleWords name={circleTop.circle_name} desc={circleTop.desc} />
                  {isNewTab ? (
                    <CircleTipsOnce id={store.webcid} tips={aboutOrders} containerStyle={aboveOrders} />
                  ) : null}
                </>
              }
              initialTabIndex={Math.max(0, chosenTab)}
              initial_data={store.firstPage}
              getList={(number, index, order) => store.getList(paramsOf(number, index, order))}
              refresh={(index, order) => store.refreshCircleList(paramsOf(0, index, order))}
              onRefreshed={clearBadge}
              circleId={circle_id}
              pingData={{ params: { circle_type, circle_id } }}
              extraFeedInfo={extraFeedInfo}
              renderCustomItem={renderCircleCard}
            />
          </InCircle>
        </LoadingContext>
        <MiniProfileModal />
        <AssignUniqNameModal />
      </Ground>
    </PageContext>
  )
})

export default GeneralCircleTabPage

const aboutOrders = '点这里，换一种顺序看帖子'
/**
 * `as const` keeps 'absolute' a literal type; as a plain string it would not fit a style.
 */
const aboveOrders = { position: 'absolute', right: 6, bottom: 0 } as const
const extraFeedInfo = { tab: 'general_circle' }
