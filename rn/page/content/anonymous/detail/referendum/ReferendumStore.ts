import { action, makeObservable, observable, observableRef } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import {
  castReferendumVote,
  doubleReferendumVotes,
  getReferendum,
  type PostOfCircle,
  type ReferendumReply,
  vetoReferendum,
} from '@/page/content/gossip/api/referendumApi'
import type { ReferendumRecord } from '@/page/record/gossip/ReferendumRecord'

/** The vote on whether the post of a page is deleted. */
export class ReferendumStore {
  referendumGossip?: ReferendumRecord = undefined
  referendumLoaderStatus: LoadStatus = 'loading'
  /** An answer that was asked for before the member voted is late. */
  private version = 0

  constructor() {
    makeObservable<this, 'take'>(this, {
      referendumGossip: observableRef,
      referendumLoaderStatus: observable,
      take: action,
    })
  }

  /** Nobody misses it where it fails. */
  async getReferendumGossip(post: PostOfCircle) {
    this.version += 1
    const { version } = this
    const reply = await getReferendum(post).catch(() => undefined)
    if (version === this.version) this.take(reply)
    return reply
  }

  readonly vote = this.changeBy(castReferendumVote)
  readonly voteDouble = this.changeBy(doubleReferendumVotes)
  readonly voteAgainst = this.changeBy(vetoReferendum)

  /** A failure is told to the member. The answer alone may be lost, and a refusal means that the page is behind. */
  private changeBy<Params extends PostOfCircle>(ask: (params: Params) => Promise<ReferendumReply>) {
    return async (params: Params) => {
      const reply = (await ask(params).catch(toast_error_handler)) ?? undefined
      // Some answers only say that it counts.
      if (!reply?.delete_gossip_vote)
        return (await this.getReferendumGossip({ gid: params.gid, circles: params.circles })) ?? reply
      this.version += 1
      this.take(reply)
      return reply
    }
  }

  private take(reply?: ReferendumReply) {
    if (reply) this.referendumGossip = reply.delete_gossip_vote
    this.referendumLoaderStatus = reply || this.referendumGossip ? 'success' : 'error'
  }
}
