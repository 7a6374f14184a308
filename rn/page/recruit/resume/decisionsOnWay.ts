import { forRun } from '@/core/storage/runMemory'

/** The decisions about applicants, for the `ShrinkingPages` that they leave. */
export const decisionsOnWay = forRun(() => ({ begun: 0, failed: 0, running: new Set<Promise<unknown>>() }))

/** Remembers a decision until all lists have heard of it. It answers whether it was done, and never rejects. */
export function noteDecision(decision: Promise<boolean>) {
  const decisions = decisionsOnWay()
  decisions.begun += 1
  decisions.running.add(decision)
  decision.then(isDone => {
    decisions.running.delete(decision)
    if (!isDone) decisions.failed += 1
  })
}
