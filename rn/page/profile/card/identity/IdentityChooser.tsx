import type { BusinessCard } from '@/page/person/card/complete_business_card'
import type { IdentityAnswers } from '@/page/profile/card/identity/identityAnswers'

interface Props extends IdentityAnswers {
  visible: boolean
  /** As it is being edited. */
  card: BusinessCard
  onClose: () => void
}

/** The member's jobs and studies, of which one is the identity on the card. */
export function IdentityChooser(_props: Props) {
  return null
}
