/*
 * A title bar button that records the tap and then opens the schema delivered with the page's
 * second pay info.
 */
import { RightButton } from '@/components/bar/RightButton'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'

const route = record({ fr: text })

/** Beside the title of a page that sells one kind of membership: leads to the others. */
export function SinglePayMoreButton() {
  const { react_id } = usePageContext()
  const { fr = '' } = useRoute(route)
  // Until that info arrives the scene is undefined, so the label reads 更多会员; only the exact scene
  // "equity" changes it to 全部权益.
  const { more_member_schema = '', scene_type } = useIOSPay().single_pay_info_v2 ?? {}
  const open = useTapOnce(() => {
    ping('member_buy_vip_style_1', { target_type: 'click_to_uh_memlist', fr })
    openSchema(react_id, more_member_schema)
  })
  return <RightButton onPress={open}>{scene_type === 'equity' ? '全部权益' : '更多会员'}</RightButton>
}
