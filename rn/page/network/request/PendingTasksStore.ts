import { debounce } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { BroadcastEvent_BadgeCallback } from '@/core/events/eventNames'
import { readRecord } from '@/core/events/formatData'
import { formatPagePathGlobalInfoChange, isPage } from '@/core/events/pageSwitch'
import { scriptEventOf } from '@/core/events/scriptEventOf'
import { type Json, toJson } from '@/core/host/Json'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { readBooleanByUser, writeBooleanByUser } from '@/core/storage/memberMarks'
import { network_ping_v7 } from '@/page/network/network_ping_v7'
import {
  type FriendRequestTask,
  type FriendRequestTaskList,
  isKind,
  type TaskOutcome,
} from '@/page/network/request/FriendRequestTask'
import { followTasks } from '@/page/network/request/followTasks'
import { fetchTasks, getPendingTaskResponseState } from '@/page/network/request/taskRequests'

type Reason = 'firstShow' | 'toNetworkTabPage' | 'redNumChange' | 'toggleNext'

interface Options {
  req: Partial<RouteRecord>
  /** What the list of requests is asked with. */
  query: object
  /** Has the host tell its badges anew. */
  loadRedNum: () => void
}

/** The request in front has been answered. It never leaves the script. */
export const taskAnsweredInTab = scriptEventOf<Json<{ type: string }>>('rn.friendMessage.toggleListToNext')

const networkPage = { type: 'rn', page: 'network' }
const otherTabs = ['main_feed_list_v7', 'job_index', 'im_message_center_page', 'mine_page']

const hasAccepted = 'network_friend_accepted'

/** Sums such as 0.1 and 0.2 without their rounding errors. */
const sumOf = (...amounts: number[]) => amounts.reduce((sum, amount) => sum + Math.round(amount * 100), 0) / 100

/** The requests that wait for the member, of which the network tab shows the first. */
export class PendingTasksStore {
  list: readonly FriendRequestTask[] = []
  /** Of all pages. Unknown until the first reply. */
  total?: number = undefined
  pendingHighlightGroup = 0
  /** How many are new. Nothing until somebody has told. */
  redNum: number | null = null
  /** What the friends accepted in this visit have earned. */
  influenceCount = 0
  showInflunceCount = false
  /** Who was accepted last, when nobody else waits. */
  lastApprovalItem: FriendRequestTask | null = null
  lastApprovalInfluenceCount = 0
  showArrowTips = false
  fetchStatus: LoadStatus = 'loading'
  /** How often the member has come back to the tab. */
  visits = 0

  /** The last one. */
  reply: FriendRequestTaskList = {}
  private hasReply = false
  private badges: unknown
  private wasShown = false
  private isHidden = false
  /** The host's next count follows from what the member did here. */
  private isOwnChange = false
  /** A reply that was asked for earlier may still hold them. */
  private readonly answered = new Set<string>()
  private readonly requests = new ListRequests()

  constructor(private readonly getOptions: () => Options) {
    makeObservable(this, {
      list: observableRef,
      total: observable,
      pendingHighlightGroup: observable,
      redNum: observable,
      influenceCount: observable,
      showInflunceCount: observable,
      lastApprovalItem: observableRef,
      lastApprovalInfluenceCount: observable,
      showArrowTips: observable,
      fetchStatus: observable,
      visits: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly open = () => {
    this.load('firstShow')
    readBooleanByUser(hasAccepted, false, isOld => runInAction(() => (this.showArrowTips = !isOld)))
    const stop = followTasks(change => {
      change(this.list)
      for (const task of this.list) if (task.done) this.toggleListToNext(task.done === 1 ? 'complete' : 'ignore', task)
    })
    return () => {
      stop()
      this.loadData.cancel()
      this.requests.drop()
    }
  }

  /** Several reasons often come together. */
  readonly loadData = debounce((reason: Reason) => void this.load(reason), 300)

  readonly loadDataChangeFetchStatus = () => {
    runInAction(() => (this.fetchStatus = 'loading'))
    this.loadData('firstShow')
  }

  /** Takes any broadcast as the tab has heard it. Its data may be a record or the text of one. */
  readonly boradcastCallback = ({ action, data }: { action?: unknown; data?: unknown }) => {
    if (action === BroadcastEvent_BadgeCallback) this.takeBadges(readRecord(data))
    if (action === 'clean_tasks_badge') this.getOptions().loadRedNum()
    if (action === 'global_info_changed') this.followPages(readRecord(data))
  }

  /** The card of a request is done with it. */
  readonly toggleListToNext = (kind: 'complete' | 'ignore', task: FriendRequestTask, outcome?: TaskOutcome) => {
    if (this.redNum !== 0) this.isOwnChange = true
    this.answered.add(String(task.id))
    const list = this.list.filter(({ id }) => id !== task.id)
    const total = Math.max(0, (this.total ?? 0) - (this.list.length - list.length))
    if (this.reply.remain !== 0 && list.length <= 2) this.loadData('toggleNext')

    const rank = kind === 'complete' ? outcome?.rank_info : undefined
    const earned = sumOf(rank?.rank_get ?? 0, rank?.rank_to_get ?? 0)
    const influence = sumOf(this.influenceCount, earned)
    const staysInSight = rank !== undefined && total === 0 && isKind(task, 'friend')
    runInAction(() => {
      this.list = list
      this.total = total
      this.influenceCount = total === 0 ? 0 : influence
      this.lastApprovalItem = staysInSight ? task : null
      this.lastApprovalInfluenceCount = staysInSight ? influence : 0
      if (earned > 0) this.showInflunceCount = true
      if (kind === 'complete' && isKind(task, 'friend')) this.showArrowTips = false
    })
    if (kind === 'complete' && isKind(task, 'friend')) writeBooleanByUser(hasAccepted, true)
    this.getOptions().loadRedNum()
    taskAnsweredInTab.send(toJson({ type: kind }))
  }

  private async load(area: Reason) {
    const { req, query } = this.getOptions()
    network_ping_v7({ event_name: 'network.pending_request.fetch.show', req, area })
    try {
      await this.requests.first(
        () => fetchTasks(query),
        reply => this.take(reply),
      )
    } catch {
      // What is shown already stays.
      if (!this.hasReply) runInAction(() => (this.fetchStatus = 'error'))
    }
  }

  private take(reply: FriendRequestTaskList) {
    this.reply = reply
    this.hasReply = true
    const { list, total = list.length, pendingHighlightGroup } = getPendingTaskResponseState(reply)
    const first = list[0]?.id
    if (total > 0 && first) kel_get(`/contact/v3/expose_req_task?req_id=${first}`).catch(() => {})

    const left = list.filter(({ id }) => !this.answered.has(String(id)))
    // A reply from before an answer counts that request as new.
    const redNum = (left.length === list.length ? reply.reddot_num : undefined) ?? this.redNum
    // The badge that follows tells nothing new then.
    if (redNum !== this.redNum) this.isOwnChange = false
    runInAction(() => {
      this.fetchStatus = 'success'
      this.list = left
      this.total = total - (list.length - left.length)
      this.pendingHighlightGroup = pendingHighlightGroup
      this.redNum = redNum
    })
  }

  private takeBadges(badges: Record<string, unknown>) {
    const redNum = number(badges.rel_add_friend_request)
    if (redNum === undefined) return
    this.badges = badges
    const known = this.redNum
    if (known !== redNum) {
      // Who comes back sees a new list anyway.
      if (known !== null && !this.isOwnChange && !this.isHidden) this.loadData('redNumChange')
      this.isOwnChange = false
      runInAction(() => (this.redNum = redNum))
    }
    if (known === null) this.showPing(redNum)
  }

  private followPages(data: Record<string, unknown>) {
    const { fromPageObj = {}, toPageObj = {} } = formatPagePathGlobalInfoChange(data) ?? {}
    if (isPage(toPageObj, networkPage)) {
      this.isHidden = false
      this.loadData('toNetworkTabPage')
      this.showPing(this.redNum, true)
      runInAction(() => (this.visits += 1))
    } else if (fromPageObj.kt_page_name === networkPage.page) {
      this.isHidden = true
      if (otherTabs.includes(toPageObj.kt_page_name ?? '')) this.forgetVisit()
    }
  }

  private forgetVisit() {
    runInAction(() => {
      this.lastApprovalItem = null
      this.lastApprovalInfluenceCount = 0
      this.influenceCount = 0
      this.showInflunceCount = false
    })
  }

  /** Once, unless the member comes back. */
  private showPing(totalBadgeCount: number | null, force = false) {
    if (!this.hasReply || totalBadgeCount === null || (this.wasShown && !force)) return
    this.wasShown = true
    const { remain, requests = [], all_total: totalTaskCount } = this.reply
    network_ping_v7({
      event_name: 'network_friend_message_show',
      req: this.getOptions().req,
      isLastPage: remain === 0,
      listLength: requests.length,
      totalTaskCount,
      totalBadgeCount,
      badgeData: toJson(this.badges),
    })
  }
}
