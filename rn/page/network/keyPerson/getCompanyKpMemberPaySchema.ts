import { MemId } from '@/components/member/MemId'
import { screenRoute } from '@/core/navigation/screenRoute'

/** Tells the purchase what the member was about to do. */
export const HIGH_TALENT_UNLOCK_MODAL_TYPE = 'high_talent_unlock'

interface Purchase {
  target_mem_id?: number
  fr?: string
  showModalType?: string
}

/** Where the membership is sold that opens key persons. */
export const getCompanyKpMemberPaySchema = ({ target_mem_id, ...purchase }: Purchase) =>
  screenRoute('MemberPayPop', {
    ...purchase,
    target_mem_id: target_mem_id || MemId.Vip,
    animation_disabled: 1,
    transparent: 1,
  })
