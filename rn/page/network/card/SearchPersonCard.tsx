import type { HighTalentUnlock } from '@/page/member/unlockHighTalentFactory'
import { AddFriendCard } from '@/page/network/card/AddFriendCard'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

interface Props {
  item?: ContactCardData
  data?: ContactCardData
  index?: number
  sid?: string
  searchText?: string
  searchValue?: string
  /** Where the search was made, as the records know it. */
  searchFr?: string
  /** The card records its taps itself. */
  useNewPing?: boolean
  hideSeparator?: boolean
  /** Searches for a word of the card. */
  onChangeKeyword?: (word: string) => void
  /** Somebody was opened: the list does the same for its record. */
  onHighTalentUnlock?: (unlock: HighTalentUnlock) => void
  onProfileUnlock?: (unlock: { id?: number | string }, trackable_token?: string) => void
}

/** One person of a people search. */
export const SearchPersonCard = ({ item, data, searchValue, searchText = searchValue, ...row }: Props) => (
  <AddFriendCard
    contact={item ?? data}
    position={row.index}
    pingback={{ sid: row.sid }}
    from={row.searchFr}
    searchKey={searchText}
    highlight_words={searchText}
    useNewBaseContactCard={row.useNewPing}
    hideSeparator={row.hideSeparator}
    hideVipIcon
    showGreenDotActivity
    onChangeKeyword={row.onChangeKeyword}
  />
)
