interface Props {
  /** Of the occasion. Without it the card never shows. */
  satisfaction_key?: string
  fr?: string
  event_name?: string
  ping_params?: object
}

/** Asks how content the member is with the companies that were found. */
export const SatisfactionCard = (_props: Props) => null
