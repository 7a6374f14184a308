import { useRef, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { ListRequests } from '@/core/list/ListRequests'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { getMemberSearchHistory } from '@/page/search/history/getMemberSearchHistory'
import { SearchHistoryLadyGentlemenGroup } from '@/page/search/history/SearchHistoryLadyGentlemenGroup'
import { withoutPerson } from '@/page/search/history/withoutPerson'

interface MemberSearchHistoryBlockProps {
  memberCardList?: readonly ContactCardData[]
  changeMemberHistory?: (cards: readonly ContactCardData[]) => void
  /** No words follow. */
  hasHistoryEmpty?: boolean
}

const { Block } = makeParts(() => ({
  Block: view({ marginTop: -12 }, { isFollowed: { marginBottom: scaleSize(24) } }),
}))

const nothing = () => ({})

/** Whoever the member has looked at from a search, on a home that holds the list itself. */
export function MemberSearchHistoryBlock({
  memberCardList = [],
  changeMemberHistory,
  hasHistoryEmpty = false,
}: MemberSearchHistoryBlockProps) {
  const [requests] = useState(() => new ListRequests())
  // Of two people who are taken out at once, the second answer finds the first one gone.
  const people = useRef(memberCardList)
  people.current = memberCardList
  if (memberCardList.length === 0) return null

  const $store = {
    getMemberSearchHistory() {
      requests.first(getMemberSearchHistory, ({ history_card_list = [] }) => changeMemberHistory?.(history_card_list))
      return {}
    },
    deleteMemberSearchHistory(id?: number | string) {
      // An answer from before would bring the person back.
      requests.drop()
      people.current = withoutPerson(people.current, id)
      changeMemberHistory?.(people.current)
      return {}
    },
    loadData: nothing,
  }
  return (
    <Block isFollowed={!hasHistoryEmpty}>
      <SearchHistoryLadyGentlemenGroup member_search_history={memberCardList} $store={$store} />
    </Block>
  )
}
