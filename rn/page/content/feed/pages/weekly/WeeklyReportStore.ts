/*
 * Loads one weekly report and keeps it as a feed list together with the report's own fields. A
 * load asks the server, turns a refusal into an error, and lets take sort the reply into cards,
 * expired or empty. The status and message it leaves are what the page draws from, and each
 * outcome but the empty one is tracked. initStore has to come before the first load, since it
 * supplies the context and the query fields.
 */
import { makeObservable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { toast } from '@/core/message/toast'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, flag, number, text } from '@/core/record/values'
import { n_fetch } from '@/core/request/n_fetch'
import { err_to_msg } from '@/core/request/RequestError'
import { ping } from '@/core/tracking/ping'
import { FeedListStore, type FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { serverPaths } from '@/page/network/data/serverPaths'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { feedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'

const report = record({
  result: text,
  /** 0 once the report has expired. */
  isvalid: number,
  toast_msg: text,
  /** Why there is none. */
  error_msg: text,
  header_field: record({ title: filledText, is_subscribed: flag }),
  /** For a member with few friends. */
  guide_field: record({ des_1: text }),
  body_field: record({ change: number, friend_num: number }),
})

export interface WeeklyReport extends Shaped<typeof report>, Shaped<typeof feedEnvelope> {}

/**
 * The reply is read as a feed envelope first and then as a report, which gives one object with the
 * fields of both.
 */
const readReport = (reply: unknown): WeeklyReport => readAs(report)(readAs(feedEnvelope)(reply))

interface Options {
  /** Where the member came from. */
  tab?: string
  date?: string
  context: PageContextValue
}

/** What friends did in a week. */
export class WeeklyReportStore extends FeedListStore {
  result?: WeeklyReport = undefined
  context?: PageContextValue = undefined
  private readonly requests = new ListRequests()

  constructor() {
    super()
    // Observed by reference: a new reply is noticed, a change inside the current one is not.
    makeObservable(this, { result: observableRef })
  }

  initStore({ tab, date, context }: Options) {
    this.context = context
    this.setRequestExtra({ tab, date })
  }

  /** An expired report is an answer too. */
  override onRefreshData({ page }: FeedPageParams) {
    const query = { page, ...this.request_extra }
    return askWithFeedNews(() => n_fetch(serverPaths.weeklyReport, { query }, this.context).then(readReport))
  }

  /** Answers the whole reply. */
  override initDataIfNeed(): Promise<WeeklyReport | undefined> {
    // After a success the stored report is given without a new request, and an expired one counts
    // as a success too. A failed load resolves to undefined and does not reject.
    return this.loading_status === 'success' ? Promise.resolve(this.result) : this.load()
  }

  override async getData() {
    await this.load()
  }

  /** Whoever has left the page is told nothing more. */
  readonly close = () => this.requests.drop()

  private async load() {
    runInAction(() => (this.loading_status = 'loading'))
    try {
      // The reply is taken in through this queue, so that close can drop a request whose answer is
      // no longer wanted.
      return await this.requests.first(
        () => this.askReport(),
        reply => runInAction(() => this.take(reply)),
      )
    } catch (error) {
      // Also catches the refusal thrown by askReport, whose error_msg becomes the message. The
      // fixed text is the fallback.
      const error_msg = err_to_msg(error, '加载失败')
      runInAction(() => Object.assign(this, { loading_status: 'error', loading_error_msg: error_msg }))
      this.tellShow({ error: true, error_msg })
    }
  }

  private async askReport() {
    const reply = await this.onRefreshData({ page: 0 })
    // An expired report passes even if its result is not ok, because take has its own branch for
    // it. Any other result than ok ends as an error.
    if (reply.result !== 'ok' && reply.isvalid !== 0) throw { msg: reply.error_msg }
    return reply
  }

  private take(reply: WeeklyReport) {
    const { result, feeds = [], isvalid, toast_msg, guide_field, body_field } = reply
    // Kept for expired and empty replies as well, as the page reads title and isvalid from it.
    this.result = reply
    // Cards come first: an ok reply that has some is shown whatever its isvalid says.
    if (result === 'ok' && feeds.length > 0) {
      // The cards are in place before the status says success, and the page draws the list when
      // both hold.
      this.setFeedEnvelop(updateFeedEnvelopHash(reply))
      this.loading_status = 'success'
      const { change, friend_num } = body_field ?? {}
      this.tellShow({ isSingle: Boolean(guide_field?.des_1), change, friend_num })
    } else if (isvalid === 0) {
      // The server's own words win over the fixed ones. No envelope is set here, so the page finds
      // a success without cards and shows its notice.
      toast(toast_msg || '抱歉，该周报已经失效了哦～')
      this.loading_status = 'success'
      this.tellShow({ isvalid: false })
    } else {
      // An ok reply without cards that is not marked as expired. It is not tracked as a view.
      this.loading_error_msg = this.emptyText
      this.loading_status = 'empty'
    }
  }

  private tellShow(fields: object) {
    ping('network_friend_weekly_show', { req: this.context?.req, ...fields })
  }
}
