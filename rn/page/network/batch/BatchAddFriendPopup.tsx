/*
 * Shows proposed people with everybody ticked and sends one request for those who remain. The
 * caller loads the people and owns the visibility; only the ticks live here. After an 'ok' each
 * person asked is announced through `tellAsked`, a toast gives the number, and the sheet closes.
 */
import { xor } from 'es-toolkit'
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { CheckMark } from '@/components/choice/CheckMark'
import { PersonRow } from '@/components/layout/PersonRow'
import { PopupModal } from '@/components/overlay/PopupModal'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, touchable, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { type BatchAddList, batchAddFriend } from '@/page/network/batch/batchAddFriend'
import { tellAsked } from '@/page/network/relations'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

const route = record({ from: text })

interface Props extends BatchAddList {
  /** The people have come, or could not be asked for. */
  init: boolean
  onRetry: () => void
  visible: boolean
  onClose: () => void
  /** It has gone down. */
  onDismiss: () => void
}

const { People, Choice, Foot } = makeParts(() => ({
  People: scrollView({ flexGrow: 0 }),
  Choice: touchable({}),
  Foot: view({ paddingTop: 12, paddingHorizontal: 16 }),
}))

// Taps are the choice's.
const inert = { pointerEvents: 'none' } as const

/**
 * Falls back from `id` to `ktid` and then to an empty string: `{ ktid: 'a' }` gives 'a', while `{
 * id: 7, ktid: 'a' }` gives 7.
 */
const idOf = ({ ktid = '', id = ktid }: ContactCardData) => id

/** Proposes people to ask all at once. Each of them can be left out. */
export function BatchAddFriendPopup({ contacts, jtk, init, onRetry, ...sheet }: Props) {
  const { from } = useRoute(route)
  // Holds who is left out, not who is chosen, so people who arrive after mounting start out
  // ticked. They are compared as objects: a reload that brings new objects ticks everybody again.
  const [leftOut, leaveOut] = useState<readonly ContactCardData[]>([])
  const chosen = (contacts ?? []).filter(person => !leftOut.includes(person))
  // `xor` with a single person works as a switch: it adds them when absent and removes them when
  // present.
  const toggle = (person: ContactCardData) => leaveOut(xor(leftOut, [person]))

  const { isSending, send } = useSending(async () => {
    // Fixed before the request, so a tick changed while it runs alters neither who is announced
    // nor the number in the toast.
    const ids = chosen.map(idOf)
    const { result } = await batchAddFriend(ids, from || 'batch_add_friend', jtk)
    // Any other result leaves the sheet open with its ticks, and nobody is marked as asked.
    if (result !== 'ok') return
    ids.forEach(tellAsked)
    toast(`已向${ids.length}人发送好友申请`)
    sheet.onClose()
  })

  // With no people to show, `init` and `contacts` together pick the state: 'loading' while `init`
  // is false, then 'empty' for an empty list and 'error' when there is no list at all.
  return (
    <PopupModal {...sheet} title="你可能认识的人" footer={null}>
      {contacts?.length ? (
        <>
          <People>
            {contacts.map(person => {
              // Follows from `leftOut` through `chosen`, so the check marks, the number on the
              // button and the ids sent agree.
              const isChosen = chosen.includes(person)
              return (
                <Choice
                  key={idOf(person)}
                  accessibilityRole="checkbox"
                  accessibilityLabel={person.name}
                  aria-checked={isChosen}
                  onPress={() => toggle(person)}
                >
                  <PersonRow
                    person={person}
                    note={person.relations}
                    right={<CheckMark checked={isChosen} />}
                    style={inert}
                  />
                </Choice>
              )
            })}
          </People>
          <Foot>
            <Button
              type="button_xl_block_blue_round"
              disabled={chosen.length === 0}
              sending={isSending}
              onClick={send}
            >{`添加${chosen.length}人为好友`}</Button>
          </Foot>
        </>
      ) : (
        <BlockLoader
          status={init ? (contacts ? 'empty' : 'error') : 'loading'}
          emptyText="暂时没有可以添加的人"
          onErrorClick={onRetry}
        />
      )}
    </PopupModal>
  )
}
