import { createContext } from 'react'

/** What the rows of a list know of the search that found them. */
export interface ResultList {
  sid: string
  word: string
  ptype?: string
  /** The source code of the page, which jobs take along. */
  from?: string
}

export const ResultListContext = createContext<ResultList>({ sid: '', word: '' })
