import { createContext, type Dispatch, type ReactNode, use, useMemo, useReducer } from 'react'
import {
  emptySection,
  type PaySection,
  type PaySectionAction,
  paySectionReducer,
} from '@/page/member/page/v2/paySection'

interface Seller {
  /** Where the member came from. */
  fr?: string
  /** The kind on sale. */
  mem_id?: number
}

interface Published extends PaySection, Seller {
  dispatch: Dispatch<PaySectionAction>
}

const PaySectionContext = createContext<Published>({ ...emptySection, dispatch: () => {} })

export const usePaySectionContext = () => use(PaySectionContext)

/** What the member has chosen on a page that sells memberships. */
export function PaySectionProvider({ fr, mem_id, children }: Seller & { children?: ReactNode }) {
  const [state, dispatch] = useReducer(paySectionReducer, emptySection)
  const published = useMemo(() => ({ ...state, dispatch, fr, mem_id }), [state, fr, mem_id])
  return <PaySectionContext value={published}>{children}</PaySectionContext>
}
