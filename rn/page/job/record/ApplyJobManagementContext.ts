import { createContext } from 'react'

/** What the job tab tells the page that it opens: how much there is of each kind, and whether some of it is new. */
export interface ManagementEntrance {
  deliveryRecordSum?: number
  communicateSum?: number
  deliveryRecordDot?: boolean
  communicateDot?: boolean
}

export const ApplyJobManagementContext = createContext<ManagementEntrance>({})
