import type { CirclePing } from '@/page/network/circle/circlePings'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** What the cards of the circle share. */
export interface CircleCardProps {
  contact: ContactCardData
  /** The channel of the tab. */
  from: string
  pingback: { position: number; fr2: string }
  pingHandler: CirclePing
  /** The list that the card stands in: it does not load anew for its own changes. */
  source?: string
  /** Taken out of the circle here. */
  hasClickNotCare?: boolean
  notCareCallback?: (id?: number | string) => void
}
