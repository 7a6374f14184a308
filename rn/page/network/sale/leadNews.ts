import { broadcastOf, hearAll } from '@/core/events/broadcastOf'
import { readRecord } from '@/core/events/formatData'
import { inOrder } from '@/core/events/inOrder'
import { scriptEventOf } from '@/core/events/scriptEventOf'
import type { Json } from '@/core/host/Json'
import type { Follow } from '@/core/list/Follow'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { flag, id, number } from '@/core/record/values'
import { changeRecord } from '@/core/store/sharedRecord'
import { handleActionToWebview } from '@/page/member/handleActionToWebview'
import { followContacts } from '@/page/network/followContacts'
import type { Lead } from '@/page/network/sale/Lead'
import { isPerson } from '@/page/record/person/ContactCardData'

const yesOrNo: Shape<boolean> = value => {
  const isSet = flag(value)
  return isSet === undefined ? undefined : Boolean(isSet)
}

const claim = record({ is_follow: yesOrNo, uid2: id }, 'is_follow', 'uid2')
const invited = record({ uid: id, status: number }, 'uid')

/** The member has claimed a lead, or released it: on a page of ours or a web page. */
export const leadClaimed = inOrder('uid2', broadcastOf({ action: 'member_sale_follow', packed: true, data: claim }))

/** A phone invitation is on its way to a lead. */
export const leadInvited = inOrder(
  'uid',
  broadcastOf({ action: 'member_sale_send_invitation_success', packed: true, data: invited }),
)

/** What the server has just said of an invitation, for this script's own pages: web pages hear of sent ones alone. */
export const invitationChanged = scriptEventOf<{ uid: number | string; status?: number }>('lead_invitation_changed')

/** Keeps any list of leads in step. */
export const followLeads: Follow<Lead> = change => {
  const tell = (id: unknown, fieldsOf: (lead: Lead) => Partial<Lead>) =>
    change(leads => {
      for (const lead of leads) if (isPerson(lead, id)) changeRecord(lead, () => Object.assign(lead, fieldsOf(lead)))
    })
  const takeInvitation = (info: { uid: number | string; status?: number }) =>
    tell(info.uid, lead => ({ invitation_info: { ...lead.invitation_info, ...info } }))
  return hearAll(
    followContacts(change),
    leadClaimed.hear(({ uid2, is_follow }) => tell(uid2, () => ({ is_follow }))),
    leadInvited.hear(takeInvitation),
    invitationChanged.hear(takeInvitation),
  )
}

/** For callers who hear the host's events themselves, such as a card outside of a list. */
interface HostEvent {
  data?: Json<unknown>
}

export function handleFollowBroadcast(
  event: HostEvent = {},
  uid2?: number | string,
  callback: (is_follow: boolean, uid2: number | string) => void = () => {},
) {
  const { action, data } = handleActionToWebview(event)
  const told = action === 'member_sale_follow' ? claim(readRecord(data)) : undefined
  if (uid2 && told && Number(told.uid2) === Number(uid2)) callback(told.is_follow, told.uid2)
}

export function handlePhoneCallBroadcast(
  event: HostEvent = {},
  uid?: number | string,
  callback: (info: { uid: number | string; status?: number }, uid: number | string) => void = () => {},
) {
  const { action, data } = handleActionToWebview(event)
  const told = action === 'member_sale_send_invitation_success' ? invited(readRecord(data)) : undefined
  if (uid && told && Number(told.uid) === Number(uid)) callback(told, told.uid)
}
