import { MemId } from '@/components/member/MemId'
import { PayComType } from '@/page/member/pay/model/payTypes'
import { isHighMember, isLowMember } from '@/page/member/unlock/memberKinds'

interface Banner {
  desc?: string
  btn_text?: string
  is_low_member?: boolean
  is_high_member?: boolean
}

/** What a member reads who has few unlocks left. An empty record offers nothing. */
export function getBannerInfo(mem_id = 0): Banner {
  if (isLowMember(mem_id)) {
    return { desc: '您的人脉解锁权益余额不多，升级会员持续畅览人脉', btn_text: '升级', is_low_member: true }
  }
  if (isHighMember(mem_id)) {
    return { desc: '您的人脉解锁权益余额不多，购买加油包持续畅览人脉', btn_text: '购买', is_high_member: true }
  }
  return {}
}

/** What is left, above what is on sale. A brief one invites to nothing. */
function getLeftSubtitle(kind: 'package' | 'equity', left: number, isBrief = false, label = '人脉解锁') {
  const words = `${label}剩余${left}次`
  if (isBrief) return words
  return `${words}，${kind === 'package' ? '升级会员' : '购买加油包'}持续畅览人脉`
}

interface Modal {
  type?: PayComType
  mem_id?: number
  equityType?: string
  subtitle?: string
}

/** What `PayCom` is to sell to such a member: a better membership, or more unlocks. An empty record offers nothing. */
export function getModalConfig(mem_id = 0, left = 0, isBrief = false): Modal {
  if (isLowMember(mem_id)) {
    return { type: PayComType.ModalWithPackage, mem_id: MemId.Vip, subtitle: getLeftSubtitle('package', left) }
  }
  if (isHighMember(mem_id)) {
    const subtitle = getLeftSubtitle('equity', left, isBrief, '人脉查看')
    return { type: PayComType.ModalWithEquity, equityType: 'search_unlock', mem_id, subtitle }
  }
  return {}
}

/** Above the packs of a right, or the memberships that bring it. */
export const getModalSubtitle = (equity_type?: string, planName = '') =>
  equity_type === 'search_unlock' ? '购买人脉解锁券加油包，持续畅览人脉！' : `为您推荐${planName}方案`
