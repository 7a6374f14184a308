import { scriptEventOf } from '@/core/events/scriptEventOf'

interface RoomChange {
  room_id: number
  last_msg?: string
  time?: number | string
}

/** The member has read a room, or written there. What was said is for no web page: it stays in the script. */
export const chatRoomChanged = scriptEventOf<RoomChange>('nickname_chat_changed')

/** The member has taken this room out of the list. */
export const chatRoomHidden = scriptEventOf<number>('nickname_chat_hidden')
