import { useState } from 'react'
import { View } from 'react-native'
import { useMyCard } from '@/core/member/useMyCard'
import { ContactSearchLimitModal } from '@/page/member/ContactSearchLimitModal'
import type { HighTalentUnlock } from '@/page/member/unlockHighTalentFactory'
import { type BaseCardProps, BaseContactCard } from '@/page/network/card/BaseContactCard'
import { LockStyleBadge } from '@/page/network/card/LockStyleBadge'
import { besideName } from '@/page/network/card/parts/CardActionButton'

interface Props extends BaseCardProps {
  /** The person was opened: the list does the same for its record. */
  onHighTalentUnlock?: (unlock: HighTalentUnlock) => void
}

/** Somebody much sought after, of whom only a part may be seen. A tap says what opens him. */
export function HighTalentCard({ onHighTalentUnlock, ...card }: Props) {
  const { contact } = card
  const [isAsked, setAsked] = useState<boolean>()
  const confirm = (unlock?: HighTalentUnlock) => {
    setAsked(false)
    if (unlock) onHighTalentUnlock?.(unlock)
  }
  return (
    <>
      <BaseContactCard
        {...card}
        parentComponent="hightalentcard"
        onClickCard={() => setAsked(true)}
        getOperationView={
          <View style={besideName}>
            <LockStyleBadge type="lock" config={contact.lock_style} />
          </View>
        }
      />
      {isAsked === undefined ? null : (
        <Limit visible={isAsked} highTalentContact={contact} onConfirm={confirm} onCancel={() => setAsked(false)} />
      )}
    </>
  )
}

/** Only who taps needs the own card. */
const Limit = (modal: Parameters<typeof ContactSearchLimitModal>[0]) => (
  <ContactSearchLimitModal {...modal} my_card={useMyCard().data} />
)
