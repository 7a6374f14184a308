/*
 * Turns the unlocking of a person into a change of a paged list. Either handler builds a change
 * for people, which updatePeople widens so that cards among the rows are passed over, and
 * findAndUpdate then applies it.
 */
import type { PagedListState } from '@/core/list/usePagedList'
import type { ListUpdate } from '@/core/util/lists'
import { type HighTalentUnlock, unlockHighTalentFactory } from '@/page/member/unlockHighTalentFactory'
import { unlockProfile } from '@/page/member/unlockProfile'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { type PeopleRow, updatePeople } from '@/page/search/people/peopleRows'

/** What a list of people does once somebody in it was opened. */
export interface PeopleUnlocks {
  onHighTalentUnlock: (unlock?: HighTalentUnlock) => void
  onProfileUnlock: (unlock?: { id?: number | string }, trackable_token?: string) => void
}

/** For a list in pages. */
export function unlocksIn(findAndUpdate: PagedListState<PeopleRow>['findAndUpdate']): PeopleUnlocks {
  const apply = (change: ListUpdate<ContactCardData>, extra?: string) => {
    const { predict, update } = updatePeople(change)
    findAndUpdate(predict, update, extra)
  }
  return {
    onHighTalentUnlock: (unlock = {}) => apply(unlockHighTalentFactory(unlock)),
    // The token travels as extra through findAndUpdate to the update of unlockProfile. The other
    // handler passes none.
    onProfileUnlock: (unlock = {}, trackable_token = '') => apply(unlockProfile(unlock), trackable_token),
  }
}
