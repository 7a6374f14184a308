import { jobMarket } from './jobMarket'
import { people } from './people'
import { worldPart } from './worldPart'

export interface PushDeal {
  id: number
  job: number
  /** Who refers the member, and who advises him. */
  staff: number
  expert: number
  /** 2 in progress, 3 completed, 4 closed. */
  status: number
  isSuspended?: boolean
  isLowMatch?: boolean
  isChanging?: boolean
  refund?: 'asked' | 'done'
}

type State = Omit<PushDeal, 'id' | 'job' | 'staff' | 'expert'> & { isAlone?: boolean; hasExpert?: boolean }

/** The newest first. The rest are of former days. */
const states: State[] = [
  { status: 2 },
  { status: 2, isAlone: true },
  { status: 2, isAlone: true, hasExpert: true },
  { status: 2, isSuspended: true },
  { status: 2, isLowMatch: true },
  { status: 3 },
  { status: 4, refund: 'done' },
  ...Array.from({ length: 7 }, (_, at) => ({ status: at % 3 ? 3 : 4 })),
]

/** Whoever asks has the same orders. */
export const jobPushDeals = worldPart(world => {
  const jobs = jobMarket(world).filter(({ company, state }) => company && state === 'open')
  return states.map(({ isAlone, hasExpert, ...state }, at): PushDeal => {
    const job = jobs[at * 3]
    const colleague = [...people(world).values()].find(({ company, id }) => company === job?.company && id !== job?.by)
    const staff = isAlone ? 0 : (colleague?.id ?? job?.by ?? 0)
    return { id: at + 1, job: job?.id ?? 0, staff, expert: hasExpert ? 1018 : 0, ...state }
  })
})
