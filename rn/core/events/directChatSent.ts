import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { flag, id, text } from '@/core/record/values'

/** The member has written to somebody for the first time, on a web page. */
export const directChatSent = broadcastOf({
  action: 'new_direct_chat_send_success',
  data: record(
    {
      uid: id,
      /** Whether more can be written today. */
      canSendDc: flag,
      /** Why not. */
      sendLimitTip: text,
    },
    'uid',
  ),
})
