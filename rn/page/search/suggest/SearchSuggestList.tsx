import type { SuggestionStore } from '@/page/search/suggest/SuggestionStore'

export interface SearchSuggestListProps {
  sugStore: SuggestionStore
  /** Keeps the words that were searched for. */
  homeStore?: { addHistory: (word: string) => void }
  searchValue?: string
  /** Go into every record. */
  actionPingParams?: object
  onSugSearch?: (word: string) => void
  type?: string
}

/** Suggestions of a small search page. */
export const SearchSuggestList = (_props: SearchSuggestListProps) => null
