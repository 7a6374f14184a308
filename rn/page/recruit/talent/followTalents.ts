import { pick } from 'es-toolkit'
import { hearAll } from '@/core/events/broadcastOf'
import { directChatSent } from '@/core/events/directChatSent'
import type { Follow } from '@/core/list/Follow'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { type HandledResume, resumeHandled } from '@/page/recruit/talent/resumeHandled'
import { statusAfter } from '@/page/recruit/talent/resumeStatus'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { hearVirtualPhoneBtn } from '@/page/recruit/virtualPhone/virtualPhoneChanged'

type Id = number | string | undefined

/** Writes into every record of a person. Only the cards that show them are drawn again. */
export function changeTalent(talents: readonly TalentItem[], uid: Id, fields: Partial<TalentItem>) {
  for (const talent of talents) {
    if (isSameId(talent.uid, uid)) changeRecord(talent, () => Object.assign(talent, fields))
  }
}

/** A chat has begun: the next tap goes on with it. */
export const chatted = {
  contact_btn_type: 2,
  recent_dc_chat: 1,
  button_type: 'al_dc',
  has_direct_oppo: true,
} satisfies Partial<TalentItem>

/** The contact button that offers a first chat. */
const canBegin = 4

const phoneFields = ['call_state_new', 'call_state', 'reach_type', 'call_tip_new', 'verify_status', 'reach_id'] as const

/** The application that a message is about: the same person may have sent others. */
export const isApplication = (talent: TalentItem, { uid, ejid = '' }: Pick<HandledResume, 'uid' | 'ejid'>) =>
  isSameId(talent.uid, uid) && (talent.ejid ?? '') === ejid

function takeResume(talent: TalentItem, { ptype, group_name, no_chat, ...chat }: HandledResume) {
  const rstatus = statusAfter(ptype)
  if (rstatus !== undefined) Object.assign(talent, { rtype: Number(ptype), rstatus })
  if (chat.recent_dc_chat || chat.recent_dc_chat1) {
    Object.assign(talent, { has_direct_oppo: true, recent_dc_chat: 1 })
    if (talent.contact_btn_type === canBegin) Object.assign(talent, chatted)
  }
  if (group_name !== undefined) talent.group_name = group_name
  if (Number.isInteger(no_chat)) talent.no_chat = no_chat
}

/**
 * Keeps any list of talents in step with what the recruiter does on whatever page: a chat begins, a phone call is asked
 * for, a résumé is decided on. A list of applicants also hears `resumeHandled` itself, to let the card leave.
 */
export const followTalents: Follow<TalentItem> = change =>
  hearAll(
    directChatSent.hear(({ uid }) => change(talents => changeTalent(talents, uid, chatted))),
    hearVirtualPhoneBtn((uid, status) =>
      change(talents => {
        for (const talent of talents) {
          const known = talent.virtualPhonebtnStatus
          if (!known || !isSameId(talent.uid, uid)) continue
          const virtualPhonebtnStatus = { ...known, ...pick(status, phoneFields) }
          changeRecord(talent, () => Object.assign(talent, { virtualPhonebtnStatus }))
        }
      }),
    ),
    resumeHandled.hear(message =>
      change(talents => {
        for (const talent of talents) {
          if (isApplication(talent, message)) changeRecord(talent, () => takeResume(talent, message))
        }
      }),
    ),
  )
