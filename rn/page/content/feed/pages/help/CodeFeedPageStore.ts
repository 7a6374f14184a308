import { makeObservable, observable } from 'mobx'
import { FeedPageStore } from '@/page/content/feed/pages/help/FeedPageStore'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'

export interface CodeFeedEnvelope extends FeedEnvelope {
  /** The answer is out of date: a newer request is on its way. */
  invalidData?: unknown
  /** The time of the server. */
  now?: number
  error?: unknown
}

/** The same for a list that belongs to a code. Without one, nothing loads. */
export class CodeFeedPageStore extends FeedPageStore<CodeFeedEnvelope> {
  code: number | string = ''
  /** When the server gave the last answer that counted. */
  timestamp?: number = undefined
  protected override readonly pageParams = () => ({ code: this.code })

  constructor() {
    super()
    makeObservable(this, { code: observable, timestamp: observable })
  }

  override async loadPage(page?: number) {
    if (this.code) await super.loadPage(page)
  }

  /** A next page that is out of date says nothing of what follows: it has to be asked for again. */
  override appendFeedEnvelop(envelope: CodeFeedEnvelope) {
    if (envelope.invalidData) throw new TypeError('The page is out of date')
    super.appendFeedEnvelop(envelope)
  }

  protected override takePage(page: number, reply?: CodeFeedEnvelope) {
    if (reply?.invalidData) return
    if (reply) this.timestamp = reply.now
    if (reply?.error) throw reply.error
    super.takePage(page, reply)
  }
}
