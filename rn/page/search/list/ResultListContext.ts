import { createContext } from 'react'
import type { PeopleUnlocks } from '@/page/search/people/peopleUnlocks'

/** What the rows of a list know of the search that found them. */
export interface ResultList extends Partial<Pick<PeopleUnlocks, 'onHighTalentUnlock'>> {
  sid: string
  word: string
  ptype?: string
  /** The source code of the page, which jobs take along. */
  from?: string
  /** Jobs of graduates. */
  isSearchCollegeJob?: boolean
  /** Other words to search for, where people end. */
  related_query_rec?: readonly string[]
}

export const ResultListContext = createContext<ResultList>({ sid: '', word: '' })
