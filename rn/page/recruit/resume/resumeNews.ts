import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import type { CONTINUE_CHAT } from '@/page/recruit/recruiterConstants'
import type { ResumeAction } from '@/page/recruit/resume/processResume'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

// What the host's own pages of résumés and chats hear of a decision.

const readAction = 'resume.has.read'

/** The recruiter has read it, whatever comes of the action. */
export const tellRead = ({ uid }: TalentItem, type: ResumeAction | typeof CONTINUE_CHAT) =>
  sendNativeBroadcast(readAction, {
    action: readAction,
    ios_notification: 'Notification_ResumeHasRead',
    ios_userinfo: { resumeId: uid, isread: 2 },
    android_action: readAction,
    android_userinfo: { type, mobile: '', ktid: uid, expand: true },
  })

export const tellProcessed = (
  { uid, ejid, jid, recent_dc_chat: recent_dc_chat1, group_name }: TalentItem,
  ptype: ResumeAction,
  /** Where the résumé stands in the list that has opened this page. */
  index?: number,
) => sendNativeBroadcast('broadcast_process_resume', { uid, ptype, ejid, index, jid, recent_dc_chat1, group_name })
