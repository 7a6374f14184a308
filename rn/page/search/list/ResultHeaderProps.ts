/** Filters over a list of results. */
export interface ResultHeaderProps {
  /** Another one with each word: then nothing is chosen any more. */
  headerKey: string
  /** Something was chosen: these fields narrow the search from now on. */
  onQueryChange: (query: object) => void
}
