export interface CompanySearchFilterBarProps {
  /** Another one with each word: then nothing is chosen any more. */
  headerKey: string
  sid: string
  searchText: string
  frm?: string
  onInit?: (query: object) => void
  onChange?: (query: object) => void
}

/** The tabs of filters over a list of companies. */
export const CompanySearchFilterBar = (_props: CompanySearchFilterBarProps) => null
