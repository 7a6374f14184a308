import { forRun } from '@/core/storage/runMemory'
import { resumeHandled } from '@/page/recruit/talent/resumeHandled'

const onWay = forRun(() => ({ begun: 0, failed: 0, running: new Set<Promise<unknown>>() }))

/** Remembers a decision until all lists have heard of it. It answers whether it was done, and never rejects. */
export function noteDecision(decision: Promise<boolean>) {
  const decisions = onWay()
  decisions.begun += 1
  decisions.running.add(decision)
  decision.then(isDone => {
    decisions.running.delete(decision)
    if (!isDone) decisions.failed += 1
  })
}

const mostTries = 3

/**
 * Pages of a list that people leave while it is read. Whoever leaves moves the later rows up on the server, so that a page
 * may begin behind somebody who was never shown. That is why no page is asked for while a decision is on its way, and why
 * the next one is found by the rows that are left.
 */
export class ApplicantPages {
  private failed = onWay().failed

  constructor(private readonly size: number) {}

  /** `rowsBefore` says how many rows lie before the page, once nobody is on their way out. */
  async ask<Answer extends { total?: number }>(rowsBefore: () => number, fetch: (page: number) => Promise<Answer>) {
    const decisions = onWay()
    let doubts = 0
    for (let tries = 1; ; tries++) {
      while (decisions.running.size > 0) await Promise.all(decisions.running)
      // One that failed may have reached the server all the same.
      doubts += decisions.failed - this.failed
      this.failed = decisions.failed
      const page = Math.floor(Math.max(0, rowsBefore() - doubts) / this.size)
      const { begun } = decisions
      let isMoved = false
      const stop = resumeHandled.hear(() => {
        isMoved = true
      })
      const answer = await fetch(page).finally(stop)
      if ((isMoved || decisions.begun !== begun) && tries < mostTries) continue
      const rows = (page + 1) * this.size
      return [{ ...answer, remain: (answer.total ?? 0) - rows }, rows] as const
    }
  }
}
