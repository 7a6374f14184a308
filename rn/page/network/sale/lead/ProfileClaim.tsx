/*
 * Shows whether the open profile is in the viewer's pool, with a button to claim or release it. A
 * tap goes to `useClaim`, which either sends at once or first opens a question, and the sending
 * ends in `onProfileSaleFollow`. The label and the button follow `contact.is_follow`, so they turn
 * only when the parent passes a changed contact.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { Lead } from '@/page/network/sale/Lead'
import { FollowStateButton } from '@/page/network/sale/lead/FollowStateButton'
import { LeadPoolConfirmModal } from '@/page/network/sale/lead/LeadPoolConfirmModal'
import { OtherFollowerTag } from '@/page/network/sale/lead/OtherFollowerTag'
import { useClaim } from '@/page/network/sale/lead/useClaim'
import { getFollowInfo } from '@/page/network/sale/leadActions'
import onProfileSaleFollow from '@/page/network/sale/onProfileSaleFollow'

interface Props {
  contact: Lead
  from?: string
  is_ent_sale_member?: boolean
}

const { Row, Words, State } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Words: view({ flex: 1, flexDirection: 'row', alignItems: 'center' }),
  State: text({ flexShrink: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/** Claims the person whose profile is open, or releases him. */
export function ProfileClaim({ contact, from, is_ent_sale_member }: Props) {
  const { id: uid2 = 0, total_other_followers } = contact
  const is_follow = Boolean(contact.is_follow)
  // The inner `is_follow` is the state that `useClaim` hands over, for a question the one from
  // when it was asked, and not the value of the current render. `modal` is undefined until a
  // question is first needed.
  const { isSending, press, modal } = useClaim(contact, is_follow => onProfileSaleFollow({ is_follow, uid2 }))
  return (
    <Row nativeID={from}>
      <Words>
        <State numberOfLines={1}>{is_follow ? '已在你的线索池' : '还不是你的线索'}</State>
        <OtherFollowerTag
          uid2={uid2}
          total={Number(total_other_followers) || 0}
          viewer={is_ent_sale_member ? 'admin' : undefined}
        />
      </Words>
      <FollowStateButton
        is_follow={is_follow}
        title={getFollowInfo({ is_follow, cancel_text: '释放' }).title}
        sending={isSending}
        onClick={press}
      />
      {modal ? <LeadPoolConfirmModal {...modal} /> : null}
    </Row>
  )
}
