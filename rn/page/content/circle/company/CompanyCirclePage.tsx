/*
 * Runs the circle page from opening to closing. It creates one root store and one freshness
 * helper, hands the store to the views through `CircleContext`, and loads the circle in a fixed
 * order: sort order, first list, records, badges. The opening effect also connects news from
 * elsewhere, such as a published post or a changed work experience, with the store or the helper.
 * Leaving the page ends these connections and closes the store.
 */
import { reaction } from 'mobx'
import { useEffect, useRef, useState } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import { openSchema } from '@/core/navigation/openSchema'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useTapOnce } from '@/core/util/useTapOnce'
import { gte } from '@/core/version/gte'
import { circleJudged, circleOutdated, circlePublishAsked, circleTab } from '@/page/content/circle/circleEvents'
import { useExposureOffer } from '@/page/content/circle/combined/useExposureOffer'
import { CircleContext } from '@/page/content/circle/company/CircleContext'
import { CircleFreshness } from '@/page/content/circle/company/CircleFreshness'
import { CircleShortcut } from '@/page/content/circle/company/CircleShortcut'
import { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import { CompanyCircleView } from '@/page/content/circle/company/CompanyCircleView'
import { openCircleEditor } from '@/page/content/circle/company/openCircleEditor'
import { shareCircle } from '@/page/content/circle/company/shareCircle'
import { CircleModalHost } from '@/page/content/circle/modal/CircleModalHost'
import { CircleShareModal } from '@/page/content/circle/modal/CircleShareModal'
import { useCircleShareModal } from '@/page/content/circle/modal/useCircleShareModal'
import { showRemindModal, trackCompanyCircleShow } from '@/page/content/circle/publish/circlePrompts'
import { CircleWishWindow } from '@/page/content/circle/wish/CircleWishWindow'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'
import { exposureTipHidden } from '@/page/content/gossip/intern/ExposureTopTag'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import type { PublishedFromPage } from '@/page/content/publish/queue/publishedFromPage'
import { expChanged } from '@/page/person/editExperience'
import { jump_verified } from '@/page/person/jump_verified'
import { internCircle } from '@/page/record/circle/CircleEntrance'

const route = record({ webcid: text, redirect_url: text })

/**
 * Only a page opened as 'GossipCircle' counts as a second page; any other component name is
 * treated as a tab.
 */
function openStore({ req, react_id, auth_info }: PageContextValue) {
  const store = new CompanyCircleRootStore()
  const isTab = req.component !== 'GossipCircle'
  store.pageConfig = isTab ? 'tab_page' : 'second_page'
  // A page of its own has no host that shows a refresh. Older ones show it everywhere.
  const { useRnRefreshFuc: showRefreshHere } = store
  showRefreshHere(!isTab && Boolean(gte(auth_info.version, '6.3.38')))
  store.setReactId(react_id)
  return store
}

/** The circle of the member's company: in a tab of the host, or as a page of its own. */
export default function CompanyCirclePage() {
  const page = usePageContext()
  const { react_id } = page
  const { webcid: asked = '', redirect_url: redirect } = useRoute(route)
  // Passed as a function so that the store is built once for each mounted page; a later render,
  // even with a changed page context, keeps it.
  const [circle] = useState(() => openStore(page))
  const [freshness] = useState(() => new CircleFreshness(circle, page))
  // A ref, because the position changes with every scroll event and must not redraw the page. It
  // is read when a tab is about to be left.
  const offset = useRef(0)

  const offerExposure = useExposureOffer(circle)
  const load = async () => {
    // Read before the first await, so that a change of circle in the meantime does not mix the id
    // of one circle with the kind of another.
    const { selectedWebcid: shown, isCombinationCircle } = circle
    // Not awaited, and a failure is ignored: the posts can be loaded without the companies.
    circle.getCompanys().catch(() => undefined)
    await circle.getCompanyCircleSort()
    // A circle already shown is loaded again as it is. On the first load the route decides: with
    // webcid 303 and nothing shown, 303 is asked for, and the second argument is 1 only if that id
    // equals `internCircle`.
    const reply = await circle.initList(shown || asked, shown ? isCombinationCircle : Number(asked === internCircle))
    // Without a reply nothing was shown, so neither the records nor the badges below may follow.
    if (!reply) return
    offerExposure()
    trackCompanyCircleShow(reply, page)
    freshness.showMedal()
    // Has to finish first: `markBadgeAsShown` looks at the stored badges and does nothing while
    // they hold no count for the circle.
    await circle.getCircleBadgeStatus(react_id)
    circle.markBadgeAsShown(circle.isCombinationCircle)
  }

  useFeedListPage({
    tabName: 'company_circle',
    hostType: circleTab,
    // A refresh by the member goes straight to `refresh`; other reasons, and the return to the
    // page, leave the decision to `comeBack`, which is told by its argument which of the two it
    // was.
    onRefresh: reason => (reason === 'user_refresh' ? freshness.refresh(true) : freshness.comeBack(true)),
    onReturn: () => freshness.comeBack(false),
    onLeave: freshness.interrupt,
  })

  const { ask: askToShare, ...shareModal } = useCircleShareModal()
  const publish = useTapOnce(() => openCircleEditor(circle))
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    responseAuthorize(page)
    if (redirect) openSchema(react_id, redirect)
    jump_verified('gossip')
    load()
    const stop = hearAll(
      expChanged.hear(() => {
        // Merely noted at this point: the event itself starts no load.
        freshness.userExpChanged = true
      }),
      circleJudged.hear(() => {
        freshness.userJudgeApply = true
      }),
      circleOutdated.hear(() => freshness.refresh(true)),
      circlePublishAsked.hear(publish),
      // Also for tabs that are not drawn: they come back with the rows that they had.
      ...Object.values(circle.storeMap).flatMap(store => store.listen?.() ?? []),
      publishSucceeded.hear(post => circle.activeStore?.insertPublishedGossip?.(post as PublishedFromPage, react_id)),
      // Each circle may have something else to say, and says it once its own record is out.
      reaction(
        () => circle.operationType,
        kind => showRemindModal(page, kind),
        { scheduler: run => setTimeout(run) },
      ),
      reaction(() => circle.isOwnCompanyShown, circle.getSubscribeInfo),
      circle.close,
    )
    // `circle.close` was handed over among the stop functions, so `stop` closes the store along
    // with the listeners and reactions.
    return () => {
      removeEventEmitter()
      stop()
    }
  }, [])

  // Once the other tab is drawn, and before anybody sees it, the list stands where that tab was left.
  useEffect(
    () =>
      reaction(
        () => circle.activeTabIndex,
        tab => {
          // A tab that has no stored position starts at the top. If tab 0 was left at 420 and tab
          // 1 is new, the list goes to 0, and to 420 on the way back.
          const goal = circle.listScrollY[tab] ?? 0
          requestAnimationFrame(() => circle.scrollViewRef.current?.scrollToOffset({ offset: goal, animated: false }))
        },
      ),
    [circle],
  )

  return (
    <CircleContext value={circle}>
      <CompanyCircleView
        onScroll={y => {
          offset.current = y
          // Read from the store at each scroll event, not during render, because this component is
          // no observer and would keep old values. From an offset of 40 on the text may appear,
          // once for each store.
          const { guidePublishIcon, isGuidePublishShow, hasShownGuidePublishAnimation } = circle
          if (y >= 40 && guidePublishIcon.need_show_text && isGuidePublishShow && !hasShownGuidePublishAnimation)
            circle.showGuidePublishAnimation()
        }}
        onScrollBeginDrag={() => {
          // Dragging by hand interrupts the helper just as leaving the page does, and hides the
          // exposure tip.
          freshness.interrupt()
          exposureTipHidden.send({})
        }}
        goShare={() => askToShare(Boolean(circle.isCurrentCompany), () => shareCircle(page, circle))}
        beforeTabCallback={() => circle.setScrollY(circle.activeTabIndex, offset.current)}
        refreshPage={load}
      />
      <CircleShortcut />
      <CircleModalHost>
        <CircleWishWindow store={circle.wishCardStore} />
      </CircleModalHost>
      <CircleShareModal {...shareModal} />
    </CircleContext>
  )
}
