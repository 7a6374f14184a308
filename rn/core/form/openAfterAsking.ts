import { forRun } from '@/core/storage/runMemory'

/** A host takes about so long to show what it was told to open. */
const openingTime = 500

/** Until when each way is busy. */
const busy = forRun(() => new Map<string, number>())

/**
 * For what a tap opens only after a question to the server: an editor, a call, a dialog. From the tap until that is there,
 * further taps on the way to the same do nothing, whichever button they hit. `what` names it.
 */
export async function openAfterAsking<Answer>(what: string, ask: () => Promise<Answer>): Promise<Answer | undefined> {
  const ways = busy()
  const left = (ways.get(what) ?? 0) - Date.now()
  // The clock of a phone may be set back.
  if (left === Number.POSITIVE_INFINITY || (left > 0 && left <= openingTime)) return undefined
  ways.set(what, Number.POSITIVE_INFINITY)
  try {
    const answer = await ask()
    ways.set(what, Date.now() + openingTime)
    return answer
  } catch (error) {
    ways.delete(what)
    throw error
  }
}
