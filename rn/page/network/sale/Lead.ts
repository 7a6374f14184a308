import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, number, text } from '@/core/record/values'
import { type ContactCardData, contactCardData } from '@/page/record/person/ContactCardData'

const invitation = record({ uid: id, status: number })
/** How far a phone invitation has come: `getCallInfo` has the words for each status. */
export interface InvitationInfo extends Shaped<typeof invitation> {}

const button = record({
  button_config: record({
    /** "follow", "unfollow", "phone_call" or "more". */
    type: text,
    mui_type: text,
    mui_style: asItCame<object>(),
    btn_style_type: text,
    /** The entries of "more". */
    sub_button_config: listOf(record({ type: text }, 'type')),
  }),
})
export interface LeadButton extends Shaped<typeof button> {}

const own = record({
  /** The member has claimed the lead. */
  is_follow: flag,
  total_other_followers: number,
  other_followers: record({ uid2: id, total: number, viewer: text, size: text }),
  invitation_info: invitation,
  buttons: listOf(button),
  dynamic_msg: text,
  /** Anything but a person, such as a company. */
  type: text,
  is_no_jump_profile: flag,
  is_anony: flag,
  lock: flag,
  loc: text,
})

/** A person to whom something might be sold. */
export interface Lead extends Omit<ContactCardData, keyof Shaped<typeof own>>, Shaped<typeof own> {}

export const lead: Shape<Lead> = value => own(contactCardData(value)) as Lead | undefined
export const invitationInfo = invitation
