/*
 * Keeps the ticked friends and the wish, and sends it through each friend's own card. The cards'
 * `sendMap` decides what succeeded, so it is read both before and after sending.
 */
import { useState } from 'react'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import type { BirthdayFriend } from '@/page/content/feed/pages/birthday/birthdays'

type Chosen = Readonly<Record<string, boolean>>

/**
 * Any wish counts here, not just the one now picked.
 */
const hasWish = ({ card }: BirthdayFriend) => Object.keys(card.sendMap).length > 0

const all = (friends: readonly BirthdayFriend[]): Chosen => Object.fromEntries(friends.map(({ key }) => [key, true]))

/** One wish for several friends: who gets which, and whether it is on its way. */
export function useWishes(receivers: readonly BirthdayFriend[]) {
  const context = usePageContext()
  const [isOpen, setOpen] = useState(false)
  const [chosen, setChosen] = useState<Chosen>({})
  const [wish, setWish] = useState<string>()
  // Taken from `receivers`, so a ticked key whose friend has left the list is ignored.
  const chosenFriends = receivers.filter(({ key }) => chosen[key])

  const { isSending, send } = useSending(async () => {
    if (wish === undefined) return
    // Reads `sendMap` anew on each call. Of three ticked friends, one who has the wish is skipped
    // and two are asked; if one of them fails, only that one stays ticked and the sheet stays
    // open.
    const lacksWish = ({ card }: BirthdayFriend) => !card.sendMap[wish]
    const asked = chosenFriends.filter(lacksWish)
    await Promise.all(asked.map(({ card }) => card.sendQuickComment({ context, text: wish })))
    // Why one has failed has been told by then.
    const failed = asked.filter(lacksWish)
    setChosen(all(failed))
    if (failed.length > 0) return
    setOpen(false)
    toast(asked.length > 0 ? `已为 ${asked.length} 位好友送上祝福` : '这句祝福已经送过了')
  })

  return {
    isOpen,
    chosen,
    wish,
    isSending,
    canSend: chosenFriends.length > 0 && wish !== undefined && !isSending,
    open() {
      // Reopened during sending, the choices are kept.
      if (isSending) return setOpen(true)
      setChosen(all(receivers.filter(friend => !hasWish(friend))))
      setWish(undefined)
      setOpen(true)
    },
    close: () => setOpen(false),
    toggle: (key: string) => setChosen(known => ({ ...known, [key]: !known[key] })),
    setWish,
    send,
  }
}

export type Wishes = ReturnType<typeof useWishes>
