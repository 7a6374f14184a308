import { useState } from 'react'
import { useMyCard } from '@/core/member/useMyCard'
import { BlurPlaceholder } from '@/page/member/BlurPlaceholder'
import { ContactSearchLimitModal } from '@/page/member/ContactSearchLimitModal'
import type { HighTalentUnlock } from '@/page/member/unlockHighTalentFactory'
import { CardButton } from '@/page/network/card/CardButton'
import { CardFrame } from '@/page/network/card/CardFrame'
import { AbstractLine, companyPositionAndJudgeLine, NameAndLoginTimeLine } from '@/page/network/card/contactLines'
import { CardProvider } from '@/page/network/card/context/CardContext'
import { LockStyleBadge } from '@/page/network/card/LockStyleBadge'
import { ContactCardAvatar } from '@/page/network/card/parts/ContactCardAvatar'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

interface Props {
  contact: ContactCardData
  index?: number
  from?: string
  pingback?: object
  highlight_words?: string
  onHighTalentUnlock?: (unlock: HighTalentUnlock) => void
}

/** Somebody much sought after, of whom only a part may be seen. A tap says what opens him. */
export function HighTalentCard({ contact, index, from, pingback, highlight_words, onHighTalentUnlock }: Props) {
  const [isAsked, setAsked] = useState<boolean>()
  const line = { contact, highlight_words }
  const unlock = (unlock?: HighTalentUnlock) => {
    setAsked(false)
    if (unlock) onHighTalentUnlock?.(unlock)
  }
  return (
    <>
      <CardProvider
        card={contact}
        index={index}
        from={from}
        pingback={{ ...pingback, ui_component: 'hightalentcard' }}
        needBlur={Boolean(contact.blur_avatar)}
        onItemPress={() => setAsked(true)}
        getOperationView={<LockStyleBadge type="lock" config={contact.lock_style} />}
      >
        <CardFrame
          avatar={<ContactCardAvatar />}
          name={
            <>
              <BlurPlaceholder type="name" isBlur={contact.blur_name} index={index}>
                <NameAndLoginTimeLine {...line} />
              </BlurPlaceholder>
              <BlurPlaceholder type="position" isBlur={contact.blur_position} index={index}>
                {companyPositionAndJudgeLine(line)}
              </BlurPlaceholder>
            </>
          }
          right={<CardButton />}
        >
          <BlurPlaceholder type="base" isBlur={contact.blur_base} index={index}>
            {contact.abstract ? <AbstractLine {...line} /> : null}
          </BlurPlaceholder>
        </CardFrame>
      </CardProvider>
      {isAsked === undefined ? null : (
        <Limit visible={isAsked} contact={contact} onConfirm={unlock} onCancel={() => setAsked(false)} />
      )}
    </>
  )
}

interface LimitProps {
  contact: ContactCardData
  visible: boolean
  onConfirm: (unlock?: HighTalentUnlock) => void
  onCancel: () => void
}

/** Only who taps needs the own card. */
const Limit = ({ contact, ...modal }: LimitProps) => (
  <ContactSearchLimitModal {...modal} my_card={useMyCard().data} highTalentContact={contact} />
)
