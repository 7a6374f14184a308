import type { BusinessCard } from '@/page/person/card/complete_business_card'

/** What the choosers of an identity add to the card beside the experience. */
type IdentityExtra = Pick<BusinessCard, 'card_exp_updated' | 'card_exp_id' | 'selected_exp_id'>

/** Both choosers answer these. */
export interface IdentityAnswers {
  /** The kind of identity, company or school, position or subject, and the experience that they were taken from. */
  onConfirm: (
    identity_type: number,
    company: string,
    position: string,
    exp_id: number | string,
    extra?: IdentityExtra,
  ) => void
  onCancel?: (identity_type?: number, company?: string, position?: string) => void
}
