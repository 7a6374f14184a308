import { debounce } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { type RecFriend, recFriendsReply } from '@/page/network/people/recFriends'

const mostShown = 10

/** Ten people at most; whoever is closed makes room for the next one. The starting people are the first page. */
export function useRecFriendCards(starting: readonly RecFriend[]) {
  const [shown, show] = useState(starting)
  const held = useRef(starting)
  const hold = (people: readonly RecFriend[]) => {
    held.current = people
    show(people)
  }

  const [load] = useState(() => {
    let page = 2
    let isBusy = false
    return debounce(async () => {
      if (isBusy) return
      isBusy = true
      const answer = await kel_get('/contact/recommend/v5/get_rec_friend_card', { page }).catch(() => undefined)
      // After a failure nobody else is asked for.
      if (!answer) return
      page += 1
      isBusy = false
      hold([...held.current, ...(readAs(recFriendsReply)(answer).style73?.rec_friend ?? [])])
    }, 500)
  })
  useEffect(() => load.cancel, [load])

  const onCloseItem = (uid: RecFriend['rec_uid']) => {
    if (held.current.length <= mostShown) load()
    hold(held.current.filter(({ rec_uid }) => rec_uid !== uid))
  }
  return { recFriendFeedsTop10: shown.slice(0, mostShown), onCloseItem }
}
