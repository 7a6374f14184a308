/*
 * Shows one key person in the common person card and adds a lock button if the person is locked. A
 * tap on the button goes to interceptAddFriend, which can call back to open the unlock dialog
 * here. A confirmed unlock is handed up to the list, and the card opens when the list passes it
 * down changed.
 */
import { useState } from 'react'
import { useMyCard } from '@/core/member/useMyCard'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ContactSearchLimitModal } from '@/page/member/ContactSearchLimitModal'
import { LockBtnV1 } from '@/page/member/LockBtnV1'
import type { HighTalentUnlock } from '@/page/member/unlockHighTalentFactory'
import { PersonCard } from '@/page/network/card/PersonCard'
import { idOfKeyPerson, isLocked, type KPUserCard } from '@/page/network/keyPerson/KPUserCard'
import { interceptAddFriend, keyPersonSource, openKeyPerson } from '@/page/network/keyPerson/keyPersonSteps'

interface Props {
  card: KPUserCard
  /** The company. */
  cid?: number | string
  index: number
  /** By which position the list is narrowed. */
  kp_position?: string
  /**
   * Goes only to interceptAddFriend; the person card is given keyPersonSource.
   */
  fr?: string
  interceptHighValuePaidAddFriend?: boolean | number
  /** The person was opened: the list does the same for its records. */
  onUnlock: (card: KPUserCard, unlock: HighTalentUnlock) => void
}

/** Who decides something in a company. An unlock opens who is locked. */
export function KeyPersonCard({ card, cid, index, kp_position, fr, onUnlock, ...wishes }: Props) {
  const { react_id } = usePageContext()
  // Has three states: undefined until the dialog is first asked for, then true or false. While it
  // is undefined the dialog is not mounted, so a long list does not run useMyCard for each row.
  const [isAsked, setAsked] = useState<boolean>()
  // Read from the card in each render and not kept as state, so a changed card is enough to remove
  // the button.
  const locked = isLocked(card)
  const open = useTapOnce(() => openKeyPerson(card, { cid, index, kp_position }))
  const intercept = useTapOnce(() =>
    interceptAddFriend({ card, fr, react_id, ...wishes, showUnlock: () => setAsked(true) }),
  )
  // Without an unlock this only closes the dialog, and the list is left alone.
  const confirm = (unlock?: HighTalentUnlock) => {
    setAsked(false)
    if (unlock) onUnlock(card, unlock)
  }
  // The blur needs both a lock and a blur_name. A locked person without one is shown unblurred,
  // but still with the lock button.
  return (
    <>
      <PersonCard
        card={card}
        index={index}
        from={keyPersonSource}
        exposure_key={String(idOfKeyPerson(card))}
        needBlur={locked && Boolean(card.blur_name)}
        onItemPress={open}
        getOperationView={locked ? <LockBtnV1 onClick={intercept} /> : undefined}
      />
      {isAsked === undefined ? null : (
        <UnlockModal
          visible={isAsked}
          highTalentContact={{
            id: idOfKeyPerson(card),
            avatar: card.avatar,
            blur_avatar: card.blur_avatar,
            show_high_talent_block: 1,
            high_talent_equity: card.lock_resource?.high_talent_equity,
          }}
          onConfirm={confirm}
          onCancel={() => setAsked(false)}
        />
      )}
    </>
  )
}

/** Only who taps needs the own card. */
const UnlockModal = (modal: Parameters<typeof ContactSearchLimitModal>[0]) => (
  <ContactSearchLimitModal {...modal} my_card={useMyCard().data} />
)
