/** When the recommendation bubble was shown last on this phone, and how often. */
export interface BubbleRecord {
  lastTime: number
  count: number
}

const week = 7 * 24 * 60 * 60 * 1000
/** After so many it is not shown again. */
export const mostBubbles = 3

/** What to remember when the bubble is shown now; nothing where it is not. */
export function nextBubble(last: Partial<BubbleRecord> | undefined, now: number): BubbleRecord | undefined {
  if (!last) return { lastTime: now, count: 1 }
  const { lastTime = 0, count = 0 } = last
  return count < mostBubbles && now - lastTime > week ? { lastTime: now, count: count + 1 } : undefined
}
