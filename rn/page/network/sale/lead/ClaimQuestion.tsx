/*
 * Puts the question whether to claim or release a lead into a sheet that is already open, and acts
 * on the answer.
 */
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { useTapOnce } from '@/core/util/useTapOnce'
import { LeadConfirmContent } from '@/page/member/piece/LeadConfirmContent'
import type { Lead } from '@/page/network/sale/Lead'
import { poolQuestion } from '@/page/network/sale/lead/poolQuestion'
import { onFollowAction } from '@/page/network/sale/leadActions'

interface Props {
  contact: Lead
  from?: string
  changeShowModal?: (isShown: boolean) => void
}

/** The same question as `LeadPoolConfirmModal` has, in the sheet where "more" was. */
export function ClaimQuestion({ contact, from, changeShowModal }: Props) {
  const is_follow = Boolean(contact.is_follow)
  // Closes the sheet first and does not wait for the server. Nobody awaits the promise, so its
  // failure has to be caught here and shown as a toast.
  const claim = useTapOnce(() => {
    changeShowModal?.(false)
    onFollowAction({ uid2: contact.id, is_follow, from }).catch(toast_error_handler)
  })
  return (
    <LeadConfirmContent
      {...poolQuestion(is_follow, contact)}
      button_length={2}
      clickOK={claim}
      changeIsShow={changeShowModal}
    />
  )
}
