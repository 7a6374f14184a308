/*
 * Shows a button to further memberships if the server sent a schema for them, and logs the tap
 * before it opens that schema.
 */
import { RightButton } from '@/components/bar/RightButton'
import { openSchema } from '@/core/navigation/openSchema'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  more_member_schema?: string
  fr?: string
  react_id: string
}

/** Leads to the memberships that this page does not sell. */
export function MoreMemberButton({ more_member_schema, fr, react_id }: Props) {
  const open = useTapOnce(() => {
    ping({ event_name: 'member_pay_v2', target_type: 'click_to_uh_memlist', fr })
    openSchema({ react_id }, more_member_schema)
  })
  // The hook above runs before this choice, so the order of hooks stays the same with or without a
  // schema.
  return more_member_schema ? <RightButton onPress={open}>更多会员</RightButton> : null
}
