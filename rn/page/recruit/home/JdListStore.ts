/*
 * Keeps the recruiter's list of positions and subscriptions, the entry being looked at and its
 * filters as MobX state. open loads the subscriptions and then the list, and listens for changes
 * until the function it returns is called. A load runs through getJdList, loadJdList and take, or
 * ends in fail when something throws; take decides whether the new list replaces the old one and
 * which entry is shown. Subscriptions come first because they supply missing titles and decide
 * whether positions are filtered out. A chosen entry is set together with its list type and
 * filters in onJdItemClick.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import { toJson } from '@/core/host/Json'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { currentPage } from '@/core/page/currentPage'
import { err_to_msg } from '@/core/request/RequestError'
import { ping } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import { uniqueId } from '@/core/util/uniqueId'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import { hearReloads } from '@/page/recruit/hearReloads'
import {
  fetchAllJDList,
  isUnanswered,
  jdListPath,
  joblistChanged,
  keepJdList,
  readJdList,
  unansweredText,
} from '@/page/recruit/home/jdListRequests'
import { isSameJd, type JdListItem, jdKey } from '@/page/recruit/position/JdListItem'
import { getJobFilterMap, type JobFilterMap } from '@/page/recruit/recommend/recommendFilters'
import { subscriptionSeen } from '@/page/recruit/recruiterBroadcasts'
import { dropNewMoves, fetchSubscriptions, type Subscriptions } from '@/page/recruit/subscription/subscriptions'
import { getFullName } from '@/page/recruit/subscription/subscriptionTexts'
import type { SubscriptionChoice } from '@/page/recruit/subscription/TalentSubscribePanel'
import type { TalentSubscription } from '@/page/recruit/subscription/TalentSubscription'
import { followTalents } from '@/page/recruit/talent/followTalents'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { fetchSuggested } from '@/page/recruit/workbench/workbenchLists'

/** True at the start; nothing for a refresh, which leaves a list alone that has not changed. */
type Reason = true | 'edit_subscribe_success' | undefined

const latestTabTipTime = 5000

/** What the older face of the tab is about: a position or a talent subscription, and which of its talents. */
export class JdListStore {
  /** Nothing until there was an answer, or none could be had. */
  jobList?: readonly JdListItem[] = undefined
  currentJdInfo?: JdListItem = undefined
  openJdNum = 0
  showLatestTabTip = false
  latestTabTip = ''
  currentListType: 0 | 1 = 0
  subscripeFilter: JobFilterMap = getJobFilterMap()
  subscriptions: Subscriptions = {}
  /** Why there is no list, in words for the member. */
  errorMsg = ''
  /** For who has no position yet. */
  recommendTalentData: readonly TalentItem[] = []
  /** Names this visit of the talents in records. */
  log_sid = uniqueId()
  /**
   * Filters by entry key, kept as long as the store lives. filterOf reads them when an entry is
   * shown again.
   */
  private readonly subscripeFilterMap = new Map<string, JobFilterMap>()
  /**
   * Set while a list load is under way. getJdList uses it as its lock, and the reload listener in
   * open waits for it, since a call made during a load would be dropped.
   */
  private running?: Promise<void>
  private tipTimer?: ReturnType<typeof setTimeout>

  /** `reloadBanner` asks for the ads of the tab. */
  constructor(private readonly reloadBanner: () => unknown) {
    makeObservable(this, {
      jobList: observableRef,
      currentJdInfo: observableRef,
      openJdNum: observable,
      showLatestTabTip: observable,
      latestTabTip: observable,
      currentListType: observable,
      subscripeFilter: observableRef,
      subscriptions: observableRef,
      errorMsg: observable,
      recommendTalentData: observableRef,
      log_sid: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly open = () => {
    // Not awaited, so the listeners below are in place while the first load is still running.
    this.start()
    return hearAll(
      subscriptionSeen.hear(({ id }) => dropNewMoves(this.subscriptions.list, id)),
      followTalents(change => change(this.recommendTalentData)),
      hearReloads(async ({ subscriptions, isNewTeam }) => {
        // What is on its way does not know of the change.
        await this.running
        if (subscriptions) await this.getSubscribeLists()
        if (isNewTeam) return this.getJdList(true)
        // With this reason take only reloads the banner, renews log_sid and sends a record; it
        // returns before storing the list. The plain refresh below is what brings the changed list
        // in.
        if (subscriptions) await this.getJdList('edit_subscribe_success')
        await this.getJdList()
      }),
      () => clearTimeout(this.tipTimer),
    )
  }

  readonly start = async () => {
    await this.getSubscribeLists()
    await this.getJdList(true)
  }

  /**
   * After a failure the earlier subscriptions stay in place and the promise still resolves, so
   * callers go on to the list.
   */
  readonly getSubscribeLists = async () => {
    try {
      const subscriptions = await fetchSubscriptions()
      runInAction(() => (this.subscriptions = subscriptions))
    } catch {
      // Positions are shown without them.
    }
  }

  /** Does nothing while the list is on its way. */
  readonly getJdList = async (reason?: Reason) => {
    if (this.running) return
    this.running = this.loadJdList(reason)
    await this.running
    this.running = undefined
  }

  private async loadJdList(reason: Reason) {
    const onlySubscriptions = this.subscriptions.can_show === 1
    try {
      const { data, index = 0, openJdNum = 0, showLatestTabTip, latestTabTip = '' } = await fetchAllJDList()
      // An answer without data is treated like a failed request and ends in fail.
      if (!data) throw new Error()
      const tip = { showLatestTabTip: Boolean(showLatestTabTip), latestTabTip }
      runInAction(() => Object.assign(this, { openJdNum, ...tip, errorMsg: '' }))
      // Where the version check does not hold, no timer starts: the tip stays until it is closed,
      // the list type changes to 1 or a later answer comes without it.
      if (showLatestTabTip && compareVersionV6(currentPage.auth_info.version)) this.closeTipLater()
      // named is an arrow field, so it keeps its this when handed to map.
      const known = data.map(this.named)
      const list = onlySubscriptions ? known.filter(({ type }) => type === 'ts') : known
      // index points into the unfiltered list, so a filtered one starts at 0. Being awaited inside
      // the try, errors of take reach fail too.
      await this.take(list, onlySubscriptions ? 0 : index, reason)
    } catch (error) {
      await this.fail(error)
    }
  }

  /** Another position or subscription, with the filters that were chosen for it. */
  readonly onJdItemClick = (entry?: JdListItem, currentListType: 0 | 1 = 0, filter = this.filterOf(entry)) =>
    runInAction(() => {
      // One action sets all three, so no observer sees the new entry with the old filters. A call
      // with the entry alone goes back to list type 0 and to the filters remembered for that
      // entry.
      this.currentJdInfo = entry
      this.currentListType = currentListType
      this.subscripeFilter = filter
    })

  readonly changeListType = (type: 0 | 1) => {
    const { currentJdInfo, currentListType, jobList = [] } = this
    if (type === currentListType) return
    runInAction(() => {
      if (type === 1) {
        // Switching to type 1 counts the recommendations as seen: an entry with 3 unread becomes a
        // copy with 0, put into both currentJdInfo and jobList. Both fields are observed by
        // reference, so changing the old entry in place would redraw nothing.
        if (currentJdInfo?.unread_system_recommend_num) {
          const seen = { ...currentJdInfo, unread_system_recommend_num: 0 }
          this.currentJdInfo = seen
          this.jobList = jobList.map(entry => (isSameJd(entry, seen) ? seen : entry))
        }
        this.closeLatestTabTip()
      }
      this.currentListType = type
      this.log_sid = uniqueId()
    })
  }

  /** A subscription was chosen in the drop-down. */
  readonly setSubscripeSearch: SubscriptionChoice = (subscription, labels, tab, clearsBadge) => {
    const known = this.jobList?.findLast(({ tsid }) => isSameId(tsid, subscription.id))
    if (clearsBadge) this.clearListBadge(subscription)
    // A subscription that is not in jobList can still be shown: an entry is made from its id and
    // full name, but not added to the list.
    const entry = known ?? { tsid: subscription.id, title: getFullName(subscription), type: 'ts' }
    // The given labels take the place of the remembered filters, which stay as they were for the
    // next visit.
    this.onJdItemClick(entry, tab === 'talentTrend' ? 1 : 0, getJobFilterMap(labels))
  }

  /** Filters of the shown talents. They come back with their position. */
  readonly setSubscripeFilterSearch = (labels: readonly string[]) => {
    const filter = getJobFilterMap(labels)
    this.subscripeFilterMap.set(keyOf(this.currentJdInfo), filter)
    runInAction(() => (this.subscripeFilter = filter))
  }

  readonly clearListBadge = ({ id }: TalentSubscription) => dropNewMoves(this.subscriptions.list, id)

  readonly closeLatestTabTip = () => runInAction(() => (this.showLatestTabTip = false))

  private filterOf(entry?: JdListItem) {
    return this.subscripeFilterMap.get(keyOf(entry)) ?? getJobFilterMap()
  }

  /** A subscription may have no title: then it is called by what it looks for. */
  private readonly named = (entry: JdListItem): JdListItem => {
    // A title of blanks counts as missing. It is replaced by the subscription's full name, or
    // failing that by '人才订阅' for an entry with a tsid and '职位' for one without.
    if (entry.title?.trim()) return entry
    const subscription = this.subscriptions.list?.find(({ id }) => isSameId(id, entry.tsid))
    const title = subscription && getFullName(subscription)
    return { ...entry, title: title || (entry.tsid ? '人才订阅' : '职位') }
  }

  private async take(list: readonly JdListItem[], index: number, reason: Reason) {
    // Three cases follow: true stores the list in any case, an edited subscription stores nothing,
    // and a refresh without a reason stores it only if this comparison finds a change.
    const isChanged = joblistChanged(this.jobList, list)
    if (reason) this.reloadBanner()
    if (reason === 'edit_subscribe_success') {
      runInAction(() => (this.log_sid = uniqueId()))
      ping('excellent_jid_list_click', { ...list[index], sid: this.log_sid })
      return
    }
    // Done before jobList is set, so that an empty list appears with its suggestions already
    // there.
    if (list.length === 0 && (reason || isChanged)) await this.handleGetRecommendTalentData()
    if (!isChanged && !reason) return
    // An index past the end falls back to the first entry: 7 in a list of 3 gives list[0]. An
    // empty list gives undefined, which clears the shown entry.
    const entry = list[index] ?? list[0]
    runInAction(() => {
      this.jobList = list
      if (list.length > 0) this.recommendTalentData = []
    })
    // Who was at an entry that is still there stays at it.
    const isShown = !reason && isSameJd(entry ?? {}, this.currentJdInfo)
    // Only the data of the entry is renewed here; list type and filters stay. The other branch
    // resets the list type to 0.
    if (isShown) runInAction(() => (this.currentJdInfo = entry))
    else this.onJdItemClick(entry)
    // This is the copy that fail falls back on when a later request gets no answer and no list is
    // in memory.
    keepJdList(list)
  }

  private async fail(error: unknown) {
    if (isUnanswered(error)) {
      const info = toJson({ req: jdListPath, error: unansweredText })
      ping('job_index_recruiter.error.show', { page: 'job_recruitor_index', info })
    }
    // A list that is already there outlives the failure, which is then only reported in a toast.
    if (this.jobList?.length) return toast_error_handler(error)
    // Only an unanswered request falls back on the kept list. Other errors, and a kept list that
    // cannot be read, give an empty one.
    const kept = isUnanswered(error) ? await readJdList().catch(() => []) : []
    runInAction(() => {
      this.jobList = kept
      this.errorMsg = err_to_msg(error, '加载失败')
    })
    this.onJdItemClick(kept[0])
  }

  private async handleGetRecommendTalentData() {
    const { list: talents = [] } = await fetchSuggested({ page: 0, size: 5 })
    // The slice holds the limit of 5 even if more come back than were asked for.
    runInAction(() => (this.recommendTalentData = talents.slice(0, 5)))
    ping('render_jd_release_empty_view', { hasRecommendData: talents.length > 0 })
  }

  private closeTipLater() {
    // Dropping the earlier timer gives a newer tip its full 5 seconds.
    clearTimeout(this.tipTimer)
    this.tipTimer = setTimeout(this.closeLatestTabTip, latestTabTipTime)
  }
}

/**
 * A missing entry is keyed like an empty one, so filters chosen while no entry is shown are found
 * again too.
 */
const keyOf = (entry: JdListItem = {}) => String(jdKey(entry) ?? '')
