import type { LoadStatus } from '@/core/list/LoadStatus'
import type { PayComType } from '@/page/member/pay/model/payTypes'
import type { CloseTarget } from '@/page/member/pay/part/useCloseAnimation'

/** What callers hand to `PayCom`. All but `type` reach the component of that kind. */
export interface PayComProps {
  type?: PayComType
  /** The kind of membership on sale. */
  mem_id?: number
  fr?: string
  /** The page that holds it, such as "single_pay". */
  render_page?: string
  /** Whether an inline list has no offers to show. */
  onHideOfferList?: (isHidden: boolean) => void
  /** A purchase was confirmed. */
  onPaySuccess?: () => void
  /** The kind of right that is on sale. */
  equityType?: string
  subtitle?: string
  /** By which `ChangePayComVisible` opens and closes it. */
  modal_id?: string
  /** A sheet that is open from the beginning. */
  isOpen?: boolean
  /** Where the sheet of a single right flies to when it closes. */
  closeAnimationTarget?: CloseTarget
  /** The sheet has gone. */
  onDismiss?: () => void
}

/** What a kind of component is drawn with: the store's wrapper has seen to the id. */
export interface KindProps extends Omit<PayComProps, 'type'> {
  modal_id: string
  /** How the offers stand. */
  status: LoadStatus
  /** The same of the packs that are sold beside them. */
  packStatus?: LoadStatus
  reload: () => void
}
