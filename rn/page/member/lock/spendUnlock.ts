import { showProgressWhenSlow } from '@/core/message/progress'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { forRun } from '@/core/storage/runMemory'

/** On whom an unlock is being spent. Several cards and pages may show the same person. */
const underWay = forRun(() => new Set<string>())

/**
 * Spends an unlock on a person. Who asks again before the answer spends none, and gets nothing; nor does who is refused,
 * with the reason as a toast.
 */
export async function spendUnlock<Answer>(person: unknown, ask: () => Promise<Answer>) {
  const people = underWay()
  const key = String(person)
  if (people.has(key)) return undefined
  people.add(key)
  try {
    return await showProgressWhenSlow(ask())
  } catch (error) {
    toast_error_handler(error)
    return undefined
  } finally {
    people.delete(key)
  }
}
