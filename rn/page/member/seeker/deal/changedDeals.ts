import { forRun } from '@/core/storage/runMemory'

/** Orders that the server has changed since the lists were asked for. */
const changedDeals = forRun(() => new Set<string>())

export const noteChanged = (deal_id: number | string) => void changedDeals().add(String(deal_id))

/** What can be tapped on such an order may have been done already. */
export const isOutdated = (deal_id: number | string) => changedDeals().has(String(deal_id))

/** Asks for orders. The answer knows of all changes before. */
export async function askForDeals<Answer>(ask: () => Promise<Answer>) {
  const before = [...changedDeals()]
  const answer = await ask()
  for (const id of before) changedDeals().delete(id)
  return answer
}
