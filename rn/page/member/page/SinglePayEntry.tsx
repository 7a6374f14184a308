import { useState } from 'react'
import { MemId } from '@/components/member/MemId'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { PayCom } from '@/page/member/pay/kind/PayCom'
import { PayComType } from '@/page/member/pay/model/payTypes'
import { SectionCard } from '@/page/member/pay/part/SectionCard'

const route = record({ fr: text, target_mem_id: number })

const bare = { backgroundColor: 'transparent' }

/** The memberships of the kind that the page was opened for. Without any there is no card around them. */
export function SinglePayEntry() {
  const { fr = '', target_mem_id = MemId.Business } = useRoute(route)
  const { tokens } = useTheme()
  /** Nothing before the offers have said so. */
  const [isHidden, setHidden] = useState<boolean>()
  const hidden = { marginTop: isIOS() ? 0 : 12, ...bare }
  const main_style = isHidden === undefined ? bare : isHidden ? hidden : { backgroundColor: tokens['bg-card'] }
  return (
    <SectionCard main_style={main_style} no_padding={isHidden !== false}>
      <PayCom
        type={PayComType.Package}
        mem_id={target_mem_id}
        fr={fr}
        render_page="single_pay"
        onHideOfferList={setHidden}
      />
    </SectionCard>
  )
}
