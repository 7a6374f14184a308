import { plainReq } from '@/core/config/routeFields'
import { ping } from '@/core/tracking/ping'
import type { CardEditor } from '@/page/profile/card/CardEditor'

/** A row was tapped. */
export const pingCell = ({ page }: CardEditor, cell: string, fields?: object) =>
  ping(`profile_edit_contact_card_${cell}_click`, { ...plainReq(page.req), scene: 'EditContactCard', ...fields })
