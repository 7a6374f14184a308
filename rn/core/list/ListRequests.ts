/**
 * Runs the requests of a list in pages and keeps late answers out of it. Whoever asks gets nothing, neither answer nor
 * error, once the request has become void:
 *
 *     const page = await this.requests.next(() => getPeople(this.page + 1))
 *     if (page) this.take(page)
 *
 * `take` gets the answer at once: whoever awaits it is a moment later, and it may have become void by then.
 */
export class ListRequests {
  private readonly running: { first?: object; next?: object } = {}

  /** Of several first pages the latest counts. Once it is here, next pages that are still on their way are void. */
  first<Answer>(ask: () => Promise<Answer>, take?: (answer: Answer) => void) {
    return this.run('first', ask, take)
  }

  /** Asks nothing while another next page is on its way. */
  async next<Answer>(ask: () => Promise<Answer>, take?: (answer: Answer) => void) {
    if (!this.running.next) return this.run('next', ask, take)
  }

  get isAskingNext() {
    return this.running.next !== undefined
  }

  /** Makes void all that is on its way: the rows are of another kind now, or their page is closed. */
  drop() {
    this.running.first = undefined
    this.running.next = undefined
  }

  private async run<Answer>(kind: 'first' | 'next', ask: () => Promise<Answer>, take?: (answer: Answer) => void) {
    const request = {}
    const isVoid = () => this.running[kind] !== request
    this.running[kind] = request
    try {
      const answer = await ask()
      if (isVoid()) return
      if (kind === 'first') this.running.next = undefined
      take?.(answer)
      return answer
    } catch (error) {
      if (!isVoid()) throw error
    } finally {
      if (!isVoid()) this.running[kind] = undefined
    }
  }
}
