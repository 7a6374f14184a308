/** What a search for people is narrowed by: values by the keys of the tabs, those of the panel with "more." before them. */
export type ContactFilter = Readonly<Record<string, string | number | undefined>>

export interface ContactFilterBarProps {
  filter: ContactFilter
  onChange: (filter: ContactFilter) => void
  /** An active member: has other tabs, and may use the panel. */
  isMember?: boolean
  /** Names another table of tabs. */
  table?: string
}

/** The tabs of filters over a list of people, and their panel. */
export const ContactFilterBar = (_props: ContactFilterBarProps) => null
