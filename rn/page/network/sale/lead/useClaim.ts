import { useState } from 'react'
import { useSending } from '@/core/form/useSending'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import type { Lead } from '@/page/network/sale/Lead'
import { hasOthers } from '@/page/network/sale/lead/poolQuestion'

interface Question {
  isOpen: boolean
  /** As it was when the member was asked: the lead may change hands meanwhile. */
  is_follow: boolean
  contact: Lead
}

/** Claims a lead at a tap, or releases it. The member is asked before somebody loses something. */
export function useClaim(contact: Lead, claim: (is_follow: boolean) => Promise<unknown>) {
  const is_follow = Boolean(contact.is_follow)
  const [question, setQuestion] = useState<Question>()
  const { isSending, send } = useSending(claim)

  const press = useDeliberateTap(is_follow, () => {
    if (is_follow || hasOthers(contact)) setQuestion({ isOpen: true, is_follow, contact })
    else send(false)
  })
  const changeShowModal = (isOpen: boolean) => setQuestion(question => question && { ...question, isOpen })
  const clickOK = () => {
    if (!question?.isOpen) return
    changeShowModal(false)
    send(question.is_follow)
  }
  return {
    isSending,
    press,
    /** For the `LeadPoolConfirmModal`. There is none before it is needed: rows of long lists do without. */
    modal: question && { ...question, show_modal: question.isOpen, changeShowModal, clickOK },
  }
}
