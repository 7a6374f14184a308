import { membershipBought } from '@/core/events/membershipBought'
import { readAs, record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { HOST } from '@/core/request/HOST'
import { kel_get } from '@/core/request/kel_get'
import { forRun } from '@/core/storage/runMemory'
import { Api } from '@/page/member/pay/model/payTypes'

type DealId = number | string

const dealStatus = record({ memdeal: record({ st: number }) })

/** Whether the server knows of the payment: `st` is 1 then. */
export const getMemdealData = ({ uh_memdeal_id }: { uh_memdeal_id: DealId }) =>
  // The page that asked may be closed: that is no reason to keep quiet about others.
  kel_get(Api.MemdealData, { memdeal_id: uh_memdeal_id }, HOST, { outlivesPage: true }).then(readAs(dealStatus))

/** Tells every page that a membership was bought. */
export const buyVipSuccessBroadcast = (payload: Record<string, unknown> = {}) => membershipBought.send(payload)

/** Whether it is confirmed by now. Never fails: who cannot be asked has not said so. */
export const isDealDone = (id: DealId) =>
  getMemdealData({ uh_memdeal_id: id }).then(
    ({ memdeal }) => memdeal?.st === 1,
    () => false,
  )

interface Deal {
  /** When it is given up, in milliseconds. */
  until: number
  onEnd: ((isDone: boolean) => void)[]
}

/** One timer asks for all that are not confirmed yet. */
const polling = forRun(() => ({
  deals: new Map<DealId, Deal>(),
  round: 0,
  timer: undefined as ReturnType<typeof setTimeout> | undefined,
}))

const interval = 3000

async function ask(id: DealId, deal: Deal, deals: Map<DealId, Deal>) {
  const isDone = await isDealDone(id)
  if (!isDone && Date.now() < deal.until) return
  // Of two rounds that asked for it, one tells.
  if (!deals.delete(id)) return
  if (isDone) buyVipSuccessBroadcast({ st: 1 })
  for (const end of deal.onEnd) end(isDone)
}

async function askForAll(state = polling()) {
  const { deals } = state
  clearTimeout(state.timer)
  state.round += 1
  const { round } = state
  await Promise.all([...deals].map(([id, deal]) => ask(id, deal, deals)))
  // Where another round has begun, that one goes on.
  if (round === state.round && deals.size > 0) state.timer = setTimeout(() => askForAll(state), interval)
}

/**
 * Asks for the deal until the server has confirmed it, which every page then hears, or until so many milliseconds are
 * over. Answers whether it was confirmed.
 */
export const watchDeal = (id: DealId, lasts = Number.POSITIVE_INFINITY) =>
  new Promise<boolean>(onEnd => {
    const { deals } = polling()
    // A question that is on its way answers all who wait by then.
    const deal = deals.get(id) ?? { until: 0, onEnd: [] }
    deal.until = Math.max(deal.until, Date.now() + lasts)
    deal.onEnd.push(onEnd)
    deals.set(id, deal)
    askForAll()
  })

/** Waits for what was paid, however long that takes. It goes on when the page is closed. */
export const loopCheckMemSt = (id: DealId) => void watchDeal(id)
