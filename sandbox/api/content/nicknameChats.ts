/*
 * Runs private chats between two nicknames, from the list of rooms to reading, blocking and
 * sending. Every handler goes through ownIdentity, so a member without a nickname is turned away
 * first. A room is then found by its number or by the other one's empid, and sidesOf tells which
 * side is the member's own. Hiding, blocking and read marks are kept in the room by guid, so each
 * side has its own state.
 */
import { type Context, Hono } from 'hono'
import { identities } from '../../world/gossip/identities'
import { findIdentity, identityOf } from '../../world/gossip/identityOf'
import { addMessage, addRoom, type ChatRoom, nicknameChats } from '../../world/gossip/nicknameChats'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'

/** Chats in which both are known by nicknames. No reply tells more of them. */
export const nicknameChatRooms = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2/nickname_chat')

function ownIdentity({ var: { world, member } }: Context<ApiEnv>) {
  const nickname = identities(world).get(member.id)?.nickname
  if (!nickname) throw new ApiError(30601, '先起一个社区昵称，才能写小纸条')
  return identityOf(world, nickname, member.id)
}

/** A room as the member sees it. */
function sidesOf(c: Context<ApiEnv>, room: ChatRoom) {
  const own = ownIdentity(c)
  const [one, two] = room.sides
  const guid = one === own.guid ? two : one
  // When the other identity can no longer be found, the room stays usable under a placeholder
  // name.
  return { own, other: findIdentity(c.var.world, guid) ?? { guid, name: '匿名用户', avatar: '' } }
}

const isIn = ({ sides }: ChatRoom, ...guids: string[]) => guids.every(guid => sides.includes(guid))

function findRoom(c: Context<ApiEnv>) {
  const { guid } = ownIdentity(c)
  const room = nicknameChats(c.var.world).find(({ id }) => id === Number(c.var.params.room_id))
  // A room of other people gives the same error as one that does not exist.
  if (!room || !isIn(room, guid)) throw new ApiError(30602, '该会话不存在')
  return room
}

/** The other one as the menu of a post or a comment names them, and the room with them, if there is one. */
function findTarget(c: Context<ApiEnv>) {
  const own = ownIdentity(c)
  const other = findIdentity(c.var.world, c.var.params.empid)
  // Writing to oneself is refused with the same error as an unknown receiver.
  if (!other || other.guid === own.guid) throw new ApiError(30603, '对方暂时收不到小纸条')
  return { own, other, room: nicknameChats(c.var.world).find(room => isIn(room, own.guid, other.guid)) }
}

function timeText(at: number) {
  const date = new Date(at)
  const [hours, minutes] = [date.getHours(), date.getMinutes()].map(part => String(part).padStart(2, '0'))
  return `${date.getMonth() + 1}月${date.getDate()}日 ${hours}:${minutes}`
}

nicknameChatRooms.get('/get_chat_list', c => {
  const { guid } = ownIdentity(c)
  // The newest message decides the order; a room without messages counts as time 0 and goes last.
  const rooms = nicknameChats(c.var.world)
    .filter(room => isIn(room, guid) && !room.hiddenBy.has(guid))
    .sort((one, other) => (other.messages.at(-1)?.at ?? 0) - (one.messages.at(-1)?.at ?? 0))
  // The cursor is the last room that the phone has.
  const rest = rooms.slice(rooms.findIndex(({ id }) => id === Number(c.var.params.start_id)) + 1)
  // A start_id that matches no room gives index -1, so the list begins with the first room.
  const { items, remain } = pageOf(c, rest)
  const list = items.map(room => {
    const { own, other } = sidesOf(c, room)
    const newest = room.messages.at(-1)
    // The unread count is the difference of two message ids: newest 7 and last read 4 give 3. It
    // is right only while ids in a room rise by one.
    return {
      room_id: room.id,
      name: other.name,
      avatar: other.avatar,
      last_msg: newest?.text,
      time: newest && timeText(newest.at),
      unread_cnt: (newest?.id ?? 0) - (room.read.get(own.guid) ?? 0),
    }
  })
  return ok(c, { data: { list, next_start_id: remain ? items.at(-1)?.id : -1 } })
})

nicknameChatRooms.post('/hide_chat_room', c => {
  findRoom(c).hiddenBy.add(ownIdentity(c).guid)
  return ok(c)
})

nicknameChatRooms.get('/get_chat_detail', c => {
  const room = findRoom(c)
  const { own, other } = sidesOf(c, room)
  const { start_id = 0, count = 10 } = c.var.params
  // The filter copies the messages, so reverse does not turn round the room's own list. Unlike the
  // list of rooms, start_id here is the first message still wanted, not the last one received.
  const older = room.messages.filter(({ id }) => !Number(start_id) || id <= Number(start_id)).reverse()
  // Opening any page marks the whole room as read, even when only older messages are fetched.
  room.read.set(own.guid, room.messages.at(-1)?.id ?? 0)
  const isRefused = room.blockedBy.has(other.guid)
  // The member's own block takes precedence: if both have blocked, room_status is 1. With messages
  // 1 to 12 and count 10, the reply holds 12 down to 3 and next_start_id is 2; -1 means nothing
  // older is left.
  return ok(c, {
    data: {
      name: own.name,
      avatar: own.avatar,
      receiver_name: other.name,
      receiver_guid: other.guid,
      room_status: room.blockedBy.has(own.guid) ? 1 : isRefused ? 2 : 0,
      can_renewal: isRefused ? 0 : 1,
      msg_list: older.slice(0, Number(count)).map(({ id, by, at, text }) => {
        const { name, avatar } = by === own.guid ? own : other
        // Messages from the other side always count as read; the member's own do once the other's
        // read mark has reached their id.
        const isRead = by !== own.guid || id <= (room.read.get(other.guid) ?? 0)
        return {
          name,
          avatar,
          crtime: timeText(at),
          content: text,
          is_me: by === own.guid ? 1 : 0,
          read: isRead ? 1 : 0,
        }
      }),
      next_start_id: older[Number(count)]?.id ?? -1,
    },
  })
})

nicknameChatRooms.post('/update_block_status', c => {
  const { blockedBy } = findRoom(c)
  const { guid } = ownIdentity(c)
  if (c.var.params.status === '1') blockedBy.add(guid)
  else blockedBy.delete(guid)
  return ok(c, { data: { ret: 1 } })
})

function send(c: Context<ApiEnv>, room: ChatRoom) {
  const { own, other } = sidesOf(c, room)
  const { content = '' } = c.var.params
  if (!content.trim()) throw new ApiError(30604, '写点什么吧')
  // If the other one is marked as leaving, their block is set just before the check below, so this
  // very message is already refused.
  if (room.leaving === other.guid) room.blockedBy.add(other.guid)
  // A block by either side stops the message. The reply is still ok, with ret 2 in place of 1, and
  // nothing is stored.
  if (room.blockedBy.size > 0) return ok(c, { data: { ret: 2, room_id: room.id } })
  addMessage(room, own.guid, content)
  return ok(c, { data: { ret: 1, room_id: room.id, cr_time: timeText(Date.now()) } })
}

nicknameChatRooms.post('/send_msg_with_roomid', c => send(c, findRoom(c)))

nicknameChatRooms.post('/send_msg_without_roomid', c => {
  const { own, other, room } = findTarget(c)
  // The first message to somebody opens the room; later ones find it, whichever side began.
  return send(c, room ?? addRoom(nicknameChats(c.var.world), own.guid, other.guid))
})

nicknameChatRooms.get('/check_user_auth', c => {
  const { own, other, room } = findTarget(c)
  return ok(c, {
    data: {
      room_id: room?.id,
      name: own.name,
      avatar: own.avatar,
      receiver_name: other.name,
      receiver_guid: other.guid,
    },
  })
})
