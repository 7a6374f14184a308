import { debounce, uniqBy } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { type RecFriend, recFriendsReply } from '@/page/network/people/recFriends'

const mostShown = 10

const onlyOnce = (people: readonly RecFriend[]) => uniqBy(people, ({ rec_uid }) => String(rec_uid))

/** Ten people at most; whoever is closed makes room for the next one. The starting people are the first page. */
export function useRecFriendCards(starting: readonly RecFriend[]) {
  const [shown, show] = useState<readonly RecFriend[]>(() => onlyOnce(starting))
  const held = useRef(shown)
  const hold = (people: readonly RecFriend[]) => {
    held.current = people
    show(people)
  }

  const [load] = useState(() => {
    let page = 2
    let isBusy = false
    let everybody = shown
    return debounce(async () => {
      if (isBusy) return
      isBusy = true
      const answer = await kel_get('/contact/recommend/v5/get_rec_friend_card', { page }).catch(() => undefined)
      // After a failure nobody else is asked for.
      if (!answer) return
      page += 1
      isBusy = false
      const { rec_friend: more = [] } = readAs(recFriendsReply)(answer).style73 ?? {}
      // Whoever has moved down since the last page comes again, and may have been closed.
      const before = everybody.length
      everybody = onlyOnce([...everybody, ...more])
      hold([...held.current, ...everybody.slice(before)])
    }, 500)
  })
  useEffect(() => load.cancel, [load])

  const onCloseItem = (uid: RecFriend['rec_uid']) => {
    if (held.current.length <= mostShown) load()
    hold(held.current.filter(({ rec_uid }) => rec_uid !== uid))
  }
  return { recFriendFeedsTop10: shown.slice(0, mostShown), onCloseItem }
}
