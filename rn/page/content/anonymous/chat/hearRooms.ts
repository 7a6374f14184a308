/*
 * Turns the two room events into functions that take the current list and give the next one, so
 * that whoever holds the list applies each change to its newest state.
 */
import { hearAll } from '@/core/events/broadcastOf'
import { chatRoomChanged, chatRoomHidden } from '@/page/content/anonymous/chat/chatRoomChanged'
import type { ListedRoom } from '@/page/content/anonymous/chat/nicknameChatApi'

type Rooms = readonly ListedRoom[]

/** Tells what the member does in the rooms as changes of their list. Answers how to stop. */
export const hearRooms = (onChange: (change: (rooms: Rooms) => Rooms) => void) =>
  hearAll(
    chatRoomChanged.hear(({ room_id, ...news }) =>
      onChange(rooms => {
        const room = rooms.find(room => room.room_id === room_id)
        // A room that the list does not hold is not added.
        if (!room) return rooms
        // The room keeps its place only if both values equal the listed ones.
        const isNew = news.last_msg !== room.last_msg || news.time !== room.time
        const changed = { ...room, ...news, unread_cnt: 0 }
        return isNew
          ? [changed, ...rooms.filter(other => other !== room)]
          : rooms.map(other => (other === room ? changed : other))
      }),
    ),
    chatRoomHidden.hear(hidden => onChange(rooms => rooms.filter(({ room_id }) => room_id !== hidden))),
  )
