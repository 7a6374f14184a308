/*
 * Fits the claim question into a confirm sheet with two buttons, leaving it to the caller whether
 * the sheet is shown and what confirming does.
 */
import { ConfirmSheet } from '@/page/member/piece/ConfirmSheet'
import type { Lead } from '@/page/network/sale/Lead'
import { poolQuestion } from '@/page/network/sale/lead/poolQuestion'

interface Props {
  is_follow?: boolean
  contact?: Pick<Lead, 'total_other_followers'>
  show_modal?: boolean
  changeShowModal?: (isShown: boolean) => void
  clickOK?: () => void
}

export const LeadPoolConfirmModal = ({
  is_follow,
  contact,
  show_modal,
  changeShowModal,
  clickOK = () => {},
}: Props) => (
  <ConfirmSheet
    is_show={show_modal}
    {...poolQuestion(is_follow, contact)}
    button_length={2}
    clickOK={clickOK}
    changeIsShow={changeShowModal}
  />
)
