import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'

/** The member has read a room, or written there. */
export const chatRoomChanged = broadcastOf({
  action: 'nickname_chat_changed',
  data: record({ room_id: number, last_msg: text, time: text }, 'room_id'),
})
