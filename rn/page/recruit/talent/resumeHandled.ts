import { broadcastOf } from '@/core/events/broadcastOf'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, number, text } from '@/core/record/values'

const handled = record(
  {
    uid: id,
    /** What was done, by its number, or "phone". */
    ptype: asItCame<number | string>(),
    ejid: text,
    jid: id,
    index: number,
    /** Web pages write it so, our own pages with a 1 at its end. */
    recent_dc_chat: number,
    recent_dc_chat1: number,
    group_name: text,
    no_chat: number,
  },
  'uid',
)
export interface HandledResume extends Shaped<typeof handled> {}

const action = 'broadcast_process_resume_detail'
const { hear, send } = broadcastOf({ action, data: handled })

/** A recruiter has decided about a résumé on a page of its own, or has reached its owner from there. */
export const resumeHandled = {
  hear,
  /** By the name of its own, as the host's pages expect it. Some hosts hand the message on alone. */
  send: (data: HandledResume) => sendNativeBroadcast(action, { action, ...data }),
  /** As all other news, for hosts that hand on no name but theirs. */
  sendToPages: send,
}
