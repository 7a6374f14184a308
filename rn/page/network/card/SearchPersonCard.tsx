import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import type { HighTalentUnlock } from '@/page/member/unlockHighTalentFactory'
import { AddFriendCard } from '@/page/network/card/AddFriendCard'
import { HighTalentCard } from '@/page/network/card/HighTalentCard'
import { OutOfRelLockCard } from '@/page/network/card/OutOfRelLockCard'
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

/** What the search says of each person it has found. */
const search = record({ search_id: text, req_id: text })

/** One person of a people search. Who may not be seen yet has a lock. */
export function SearchPersonCard({ item, data, searchValue, searchText = searchValue, ...row }: Props) {
  const contact = item ?? data
  if (!contact) return null
  const { index, sid, onHighTalentUnlock, onProfileUnlock } = row
  const card = {
    contact,
    position: index,
    from: row.searchFr,
    searchKey: searchText,
    highlight_words: searchText,
    useNewBaseContactCard: Boolean(row.useNewPing),
    hideSeparator: row.hideSeparator,
    hideVipIcon: true,
    showGreenDotActivity: true,
    onChangeKeyword: row.onChangeKeyword,
  }
  if (contact.outofrel) {
    const { search_id, req_id } = search(contact.listData) ?? {}
    const pingback = { sid, search_id, req_id, position: index, searchKey: searchText }
    return <OutOfRelLockCard {...card} pingback={pingback} onProfileUnlock={onProfileUnlock} />
  }
  if (contact.show_high_talent_block === 1) {
    return <HighTalentCard {...card} pingback={{ sid }} onHighTalentUnlock={onHighTalentUnlock} />
  }
  return <AddFriendCard {...card} pingback={{ sid }} />
}
