/*
 * Chooses between the owner's wall and the one visitors see, and asks for the gifts again when the
 * app returns to the front.
 */
import { useRef } from 'react'
import { useAppState } from '@/core/page/useAppState'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchGiftWall } from '@/page/person/data/useFetchGiftWall'
import { MyGiftWall } from '@/page/profile/gift/MyGiftWall'
import { OtherGiftWall } from '@/page/profile/gift/OtherGiftWall'

/** The gifts that the member has got. */
export function GiftWallSection() {
  const { isMe, mycard, uinfo } = useFetchBasic().data ?? {}
  const { show_gift_wall = -1, total = 0, gifts_on_wall = [] } = useFetchGiftWall().data ?? {}
  // -1 stands for a setting that has not arrived. Until it and `isMe` are known nothing is drawn,
  // so an owner never sees the visitor's wall first.
  if (show_gift_wall === -1 || isMe === undefined) return null

  const wall = { is_open: show_gift_wall === 1, total, gifts_on_wall }
  return (
    <>
      <AskOnReturn />
      {isMe ? <MyGiftWall {...wall} uid={mycard?.id} /> : <OtherGiftWall {...wall} uid2={uinfo?.id} />}
    </>
  )
}

/** Gifts may have come or gone on other pages. */
function AskOnReturn() {
  const { mutate } = useFetchGiftWall()
  // Coming to the front counts only after a time in the background.
  const wasAway = useRef(false)
  return useAppState({
    onBackground: () => {
      wasAway.current = true
    },
    onForeground: () => {
      if (wasAway.current) mutate()
    },
  })
}
