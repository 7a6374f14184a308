import { scriptEventOf } from '@/core/events/scriptEventOf'

interface RoomChange {
  room_id: number
  last_msg?: string
  time?: number | string
}

/** The member has read a room, or written there. What was said is for no web page: it stays in the script. */
export const chatRoomChanged = scriptEventOf<RoomChange>('nickname_chat_changed')
