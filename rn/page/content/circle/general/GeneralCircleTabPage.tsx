import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { LoadingContext } from '@/components/page/LoadingContext'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { getReqFieldsCompatibility } from '@/core/config/routeFields'
import { hearAll } from '@/core/events/broadcastOf'
import { hostRefresh } from '@/core/events/hostRefresh'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { isSameId } from '@/core/util/isSameId'
import { AssignUniqNameModal } from '@/page/content/anonymous/identity/AssignUniqNameModal'
import { MiniProfileModal } from '@/page/content/anonymous/identity/MiniProfileModal'
import { useAskedInFront } from '@/page/content/anonymous/identity/useAskedInFront'
import { columnResetAsked } from '@/page/content/anonymous/list/columnEvents'
import { GossipColumnPanel } from '@/page/content/anonymous/list/GossipColumnPanel'
import { checkHasCircleBadge, clearCircleBadge } from '@/page/content/circle/circleBadges'
import { circlePublishAsked, circleTab } from '@/page/content/circle/circleEvents'
import { CircleWords } from '@/page/content/circle/general/CircleWords'
import { columnParams } from '@/page/content/circle/general/columnParams'
import { GeneralCircleStore } from '@/page/content/circle/general/GeneralCircleStore'
import { type CirclePost, publishFromTab } from '@/page/content/circle/general/publishToGeneralCircle'
import { InCircle } from '@/page/content/circle/item/InCircle'
import { renderCircleCard } from '@/page/content/circle/item/renderCircleCard'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'
import { expChanged } from '@/page/profile/edit/editExperience'

const { Ground } = makeParts(tokens => ({ Ground: view({ flex: 1, backgroundColor: tokens['bg-page'] }) }))

interface Props {
  /** One of its own, unless whoever draws the page gives it. */
  store?: GeneralCircleStore
}

/** A circle of an industry or a field, in a tab of the host. */
const GeneralCircleTabPage = observer(function GeneralCircleTabPage({ store: given }: Props) {
  const page = usePageContext()
  const { req, auth_info, react_id } = page
  const route = getReqFieldsCompatibility(req, ['general_circle_id', 'ecid', 'circle_type', 'tab'])
  const { general_circle_id, ecid = general_circle_id, circle_type } = route
  const { isDark } = useTheme()
  const [store] = useState(() => given ?? new GeneralCircleStore())
  const { circleTop, tabConfig, hasAuthority, loaderStatus } = store
  const { renderTabs, isNewTab } = tabConfig
  const firstTab = isNewTab
    ? 0
    : Math.max(
        0,
        renderTabs.findIndex(({ id }) => isSameId(id, route.tab)),
      )
  const state = useRef({ userExpChanged: false, pageLoadComplete: false }).current

  const asked = { general_circle_id, uid: auth_info.u, ecid }
  const paramsOf = (number: number, index: number, order?: string) => ({
    ...{ ...asked, page: number, ...columnParams(tabConfig, index, order) },
    ...(number > 0 && { show_header: 0 }),
  })

  const clearBadge = async () => {
    const isSet = await checkHasCircleBadge(react_id, circle_type, ecid)
    if (isSet) clearCircleBadge(circle_type, ecid)
  }
  const loadPage = async () => {
    const { tab } = route
    const reply = await store.load({ ...asked, page: 0, ...(tab && { tab }) })?.catch(() => undefined)
    if (!reply) return
    state.pageLoadComplete = true
    clearBadge()
  }

  const pullRefresh = async (isAskedByHost = false) => {
    if (!isAskedByHost) hostRefresh.start(circleTab)
    if (store.loaderStatus === 'success') return columnResetAsked.send({ circle_type, circle_id: ecid })
    // Nothing is shown yet that could be refreshed.
    await loadPage()
    hostRefresh.complete(store.errorMsg || '刷新成功', circleTab)
  }
  const comeBack = async (isOld: boolean) => {
    logV2(react_id, 'gossip_circle_show', {
      ...{ circle_type: 2, circle_id: general_circle_id, page_config: 'tab_page' },
    })
    if (state.userExpChanged) {
      state.userExpChanged = false
      return pullRefresh()
    }
    if (state.pageLoadComplete && ((await checkHasCircleBadge(react_id, circle_type, ecid)) || isOld)) pullRefresh()
  }
  useFeedListPage({
    tabName: 'general_circle',
    hostType: circleTab,
    onRefresh: reason => (reason === 'user_refresh' ? pullRefresh(true) : comeBack(true)),
    onReturn: () => comeBack(false),
  })

  const ifAllowed = useIfAllowed()
  const publishGossip = (post?: CirclePost) =>
    ifAllowed(() => publishFromTab(react_id, { store, general_circle_id }, post))()
  useAskedInFront(circlePublishAsked, () => publishGossip())
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    loadPage()
    responseAuthorize(page)
    return hearAll(
      expChanged.hear(() => {
        state.userExpChanged = true
      }),
      removeEventEmitter,
    )
  }, [])

  return (
    <PageContext value={{ ...page, has_authority: hasAuthority }}>
      <Ground style={circleTop.color && !isDark ? { backgroundColor: circleTop.color } : undefined}>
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
              header={<CircleWords name={circleTop.circle_name} desc={circleTop.desc} />}
              initialTabIndex={firstTab}
              initial_data={store.firstPage}
              getList={(number, index, order) => store.getList(paramsOf(number, index, order))}
              refresh={(index, order) => store.refreshCircleList(paramsOf(0, index, order))}
              onRefreshed={clearBadge}
              circleId={ecid}
              pingData={{ params: { circle_type, circle_id: ecid } }}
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

const extraFeedInfo = { tab: 'general_circle' }
