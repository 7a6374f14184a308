import { observable, runInAction } from 'mobx'
import { type ReactNode, useEffect, useState } from 'react'
import { directChatSent } from '@/core/events/directChatSent'
import { useBroadcast } from '@/core/events/useBroadcast'
import { toJson } from '@/core/host/Json'
import { changeRecord } from '@/core/store/sharedRecord'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { DirectChatLimitDialog } from '@/page/recruit/contact/DirectChatLimitDialog'
import { changeTalent } from '@/page/recruit/talent/followTalents'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import {
  type ChatAllowance,
  type ChatLimit,
  type TalentList,
  TalentListContext,
  type TalentListFacts,
} from '@/page/recruit/talent/TalentListContext'
import { askByHost, type PhoneQuestion } from '@/page/recruit/virtualPhone/askByHost'
import { VirtualPhoneDialog } from '@/page/recruit/virtualPhone/VirtualPhoneDialog'

interface Props extends TalentListFacts {
  /** The rows of the list, as they are when a card asks. */
  talents: () => readonly TalentItem[]
  /** What the latest page said of today's chats. */
  allowance?: ChatAllowance
  children: ReactNode
}

type Shown<Content> = Partial<Content> & { visible: boolean }

/** Of the facts, what cards look by. */
const lookOf = (facts: TalentListFacts) =>
  toJson([
    facts.showMatchTags,
    facts.talentBankFeature,
    facts.disableDCChat,
    facts.virPhoneConsultationForJobIndexRecommended,
  ])

/**
 * Lends the cards of a list what they share, and shows the dialogs that they open. No change of it draws a card, but for
 * switches by which cards look: the server may tell them after the list.
 */
export function TalentListProvider({ talents, allowance, children, ...facts }: Props) {
  // Their words stay while they sink away.
  const [limit, setLimit] = useState<Shown<ChatLimit>>({ visible: false })
  const [question, setQuestion] = useState<Shown<PhoneQuestion>>({ visible: false })
  const [today] = useState(() => ({ allowance: {} as ChatAllowance, begun: new Set<string>() }))
  useEffect(() => {
    if (allowance) today.allowance = allowance
  }, [allowance, today])
  useBroadcast(directChatSent, ({ uid, canSendDc = true, sendLimitTip = '' }) => {
    today.begun.add(String(uid))
    today.allowance = { canSend: Boolean(canSendDc), limitTip: sendLimitTip }
  })

  const isUidHasFromNewDC = (uid: TalentItem['uid']) => today.begun.has(String(uid))
  const getFacts = useEffectEvent((): TalentListFacts => ({ isUidHasFromNewDC, ...facts }))
  const getTalents = useEffectEvent(talents)
  const look = lookOf(facts)
  const [shownLook] = useState(() => observable.box(look))
  useEffect(() => runInAction(() => shownLook.set(look)), [look, shownLook])
  const [list] = useState(
    (): TalentList => ({
      facts() {
        // Whoever asks while drawing is drawn anew with another one.
        shownLook.get()
        return getFacts()
      },
      allowance: () => today.allowance,
      change(talent, fields) {
        changeRecord(talent, () => Object.assign(talent, fields))
        changeTalent(
          getTalents().filter(other => other !== talent),
          talent.uid,
          fields,
        )
      },
      showChatLimit: limit => setLimit({ ...limit, visible: true }),
      askPhoneQuestion: question => askByHost(question) || setQuestion({ ...question, visible: true }),
    }),
  )
  const closeLimit = () => setLimit({ ...limit, visible: false })
  const closeQuestion = () => setQuestion({ ...question, visible: false })
  return (
    <TalentListContext value={list}>
      {children}
      <DirectChatLimitDialog
        showDChatLimitDialog={limit.visible}
        limitDialogInfo={limit.info}
        onPress={limit.onPress}
        handleCloseIconClick={closeLimit}
      />
      <VirtualPhoneDialog
        show={question.visible}
        title={question.title}
        subTitle={question.subTitle}
        btnText={question.btnText}
        onBtnClick={() => {
          closeQuestion()
          question.onConfirm?.()
        }}
        onMaskClick={closeQuestion}
        onCloseIcon={closeQuestion}
      />
    </TalentListContext>
  )
}
