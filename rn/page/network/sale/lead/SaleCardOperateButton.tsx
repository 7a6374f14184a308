/*
 * Maps the type of a configured button to the control that carries it out, and hands on the lead
 * and the settings that this control takes. A missing configuration or an unknown type renders
 * nothing, so a new type needs its own case here before it appears.
 */
import type { ButtonType } from '@/components/button/ButtonType'
import type { MyCard } from '@/core/member/MyCard'
import type { Lead, LeadButton } from '@/page/network/sale/Lead'
import { CallControl } from '@/page/network/sale/lead/CallControl'
import { ClaimControl } from '@/page/network/sale/lead/ClaimControl'
import { MoreControl } from '@/page/network/sale/lead/MoreControl'

interface Props {
  button?: LeadButton
  contact?: Lead
  my_card?: Partial<MyCard>
  from?: string
  pingback?: object
}

/** A button that the server has chosen for a lead. */
export function SaleCardOperateButton({
  button = {},
  contact = {},
  my_card = {},
  from = 'operate_button_rn',
  pingback = {},
}: Props) {
  // Without a `button_config` every field is undefined, and the switch falls through to its
  // default.
  const { type, mui_type, mui_style, btn_style_type, sub_button_config } = button.button_config ?? {}
  switch (type) {
    case 'follow':
    case 'unfollow':
      // `||` and not `??`: an empty string counts as not set here too.
      return (
        <ClaimControl
          mui_type={(mui_type || undefined) as ButtonType | undefined}
          mui_style={mui_style}
          btn_type={btn_style_type || 'text'}
          contact={contact}
          from={from}
        />
      )
    case 'phone_call':
      return <CallControl contact={contact} from={from} pingback={pingback} />
    case 'more':
      return <MoreControl cells={sub_button_config} contact={contact} my_card={my_card} from={from} />
    default:
      return null
  }
}
