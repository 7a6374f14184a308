import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'

/** The member has written to somebody for the first time, on a web page. */
export const directChatSent = broadcastOf({
  action: 'new_direct_chat_send_success',
  data: record({ uid: id }, 'uid'),
})
