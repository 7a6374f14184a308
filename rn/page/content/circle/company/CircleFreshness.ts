import { hostRefresh } from '@/core/events/hostRefresh'
import type { PageContextValue } from '@/core/page/PageContext'
import { countOf } from '@/page/content/circle/circleBadges'
import { circleTab } from '@/page/content/circle/circleEvents'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import { askForSoulmate, showMedalDialog, trackCompanyCircleShow } from '@/page/content/circle/publish/circlePrompts'
import { TabLabel } from '@/page/content/feed/list/tabs/TabLabel'

/** A badge of this kind says nothing of posts. */
const quietBadge = 5

/** Keeps a circle as new as its member may expect, whenever they come back to it. */
export class CircleFreshness {
  /** The member has another job by now, or has proved the one that they have. */
  userExpChanged = false
  userJudgeApply = false
  /** The time that the member is here and has not touched the list. */
  private stay = {}

  constructor(
    private readonly store: CompanyCircleRootStore,
    private readonly page: PageContextValue,
  ) {}

  /** Whatever was about to happen by itself would be in the way now. */
  readonly interrupt = () => {
    this.stay = {}
  }

  readonly showMedal = () => {
    const { store, page } = this
    if (store.showSoulmateGuide) {
      askForSoulmate(page, store.medalInfo)
      store.clearMedalSoulmate()
    } else if (!store.showFreeVerify && Object.keys(store.medalInfo).length > 0) {
      showMedalDialog(page.react_id, store.medalInfo)
      store.clearMedalInfo()
    }
  }

  /** The host shows that it refreshes, unless it has asked by itself. */
  readonly refresh = async (silent = false) => {
    const { store, page } = this
    // The one that is on its way is as new.
    if (store.refreshing) return
    this.interrupt()
    store.setDrawerVisible(false)
    if (!store.useRnRefresh) {
      if (!silent) hostRefresh.start(circleTab)
      store.scrollViewRef.current?.scrollToOffset({ offset: 0, animated: true })
      store.setScrollY(store.activeTabIndex, 0)
    }
    const reply = await store.refreshList()
    hostRefresh.complete(reply ? reply.pop_text || '刷新成功' : store.pageErrorMsg, circleTab)
    if (!reply || store.activeLabel === TabLabel.TopicLabel) return
    this.showMedal()
    trackCompanyCircleShow({ ...reply, scene: 'refresh' }, page)
    await store.getCircleBadgeStatus(page.react_id)
    store.setReactId(page.react_id)
    store.markBadgeAsShown(store.isCombinationCircle)
  }

  /** The member is back, after so long that the posts are old, or not. */
  readonly comeBack = async (isOld: boolean) => {
    const { store } = this
    const stay = {}
    this.stay = stay
    this.showMedal()
    if (this.userExpChanged) {
      this.userExpChanged = false
      store.getCompanys().catch(() => undefined)
      return store.initList()
    }
    if (this.userJudgeApply) {
      this.userJudgeApply = false
      return store.initList(store.selectedWebcid, store.isCombinationCircle)
    }
    if (store.pageStatus !== 'success') return
    const badges = await store.getCircleBadgeStatus(this.page.react_id)
    const news = badges.find(badge => store.selectedWebcid in badge && Number(badge.type) !== quietBadge)
    const hasNews = news !== undefined && countOf(news, store.selectedWebcid) > 0
    if (hasNews) await new Promise(resolve => setTimeout(resolve, 300))
    if ((hasNews || isOld) && this.stay === stay) await this.refresh()
  }
}
