/*
 * Fetches recommended people and hands them to RecFriendsBlock inside a module frame. It
 * disappears when the list is empty or when the member closes it; closing hides it here at once
 * and also calls setSevenDaysTub.
 */
import { useState } from 'react'
import { useNetworkRequest } from '@/page/network/data/useNetworkRequest'
import { useArrival } from '@/page/network/module/ArriveTogether'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'
import { RecFriendsBlock } from '@/page/network/people/RecFriendsBlock'
import { recFriendsReply, setSevenDaysTub } from '@/page/network/people/recFriends'

const { ModuleBlock } = V7ModuleParts
const room = { paddingVertical: 12 }

/** People whom the member may know, until the member has had enough of them. */
export function RecFriendsModule() {
  const { data } = useNetworkRequest('contact/recommend/v5/get_rec_friend_card?page=1', recFriendsReply, {
    host: 'server',
    fallback: {},
  })
  // Lives as long as the component does, so a new mount starts open again and depends on what the
  // request then returns.
  const [isClosed, setClosed] = useState(false)
  useArrival(data === undefined)

  // A reply without style73 or without rec_friend is read as an empty list, which hides the
  // module.
  const { rec_friend: friends = [] } = data?.style73 ?? {}
  if (isClosed || friends.length === 0) return null
  const close = () => {
    setClosed(true)
    setSevenDaysTub()
  }
  return (
    <ModuleBlock style={room}>
      <RecFriendsBlock
        // Others begin anew.
        key={friends.map(({ rec_uid }) => rec_uid).join()}
        friends={friends}
        from="network_tab_rec_friend"
        onClose={close}
      />
    </ModuleBlock>
  )
}
