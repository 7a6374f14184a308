import { useRef } from 'react'
import { hostRefresh } from '@/core/events/hostRefresh'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { columnResetAsked } from '@/page/content/anonymous/list/columnEvents'
import { checkHasCircleBadge, clearCircleBadge } from '@/page/content/circle/circleBadges'
import { circleTab } from '@/page/content/circle/circleEvents'
import type { GeneralCircleStore } from '@/page/content/circle/general/GeneralCircleStore'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { expChanged } from '@/page/person/editExperience'

interface Options {
  store: GeneralCircleStore
  general_circle_id?: string
  /** By which the host counts what is new in the circle. */
  badge: { circle_type?: string; circle_id?: string }
  /** The first load. */
  load: () => Promise<unknown> | undefined
}

/**
 * Keeps a circle in a tab of the host fresh: when the member pulls, and when they come back to something new, with other
 * experience, or after long.
 */
export function useFreshCircle({ store, general_circle_id, badge, load }: Options) {
  const { react_id } = usePageContext()
  const state = useRef({
    userExpChanged: false,
    pageLoadComplete: false,
    loading: undefined as Promise<unknown> | undefined,
  }).current
  const { circle_type, circle_id } = badge

  const hasBadge = () => checkHasCircleBadge(react_id, circle_type, circle_id)
  const clearBadge = async () => {
    if (await hasBadge()) clearCircleBadge(circle_type, circle_id)
  }
  /** Whoever asks while it is on its way waits for the same one. */
  const loadPage = () => {
    state.loading ??= load()
      ?.then(() => {
        state.pageLoadComplete = true
        clearBadge()
      })
      .catch(() => {
        // The page says why.
      })
      .finally(() => {
        state.loading = undefined
      })
    return state.loading
  }

  const pullRefresh = async (isAskedByHost = false) => {
    if (!isAskedByHost) hostRefresh.start(circleTab)
    if (store.loaderStatus === 'success') return columnResetAsked.send(badge)
    // Nothing is shown yet that could be refreshed.
    await loadPage()
    hostRefresh.complete(store.errorMsg || '刷新成功', circleTab)
  }
  const comeBack = async (isOld: boolean) => {
    const shown = { circle_type: 2, circle_id: general_circle_id, page_config: 'tab_page' }
    logV2(react_id, 'gossip_circle_show', shown)
    if (state.userExpChanged) {
      state.userExpChanged = false
      return pullRefresh()
    }
    if (state.pageLoadComplete && ((await hasBadge()) || isOld)) pullRefresh()
  }
  useBroadcast(expChanged, () => {
    state.userExpChanged = true
  })
  useFeedListPage({
    tabName: 'general_circle',
    hostType: circleTab,
    onRefresh: reason => (reason === 'user_refresh' ? pullRefresh(true) : comeBack(true)),
    onReturn: () => comeBack(false),
  })
  return { loadPage, clearBadge }
}
