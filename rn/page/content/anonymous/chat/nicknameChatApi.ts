import { KTNet } from '@/core/bridge/KTNet'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { filledText, id, listOf, number, text } from '@/core/record/values'
import { answered } from '@/core/request/answered'

const { ktGet, ktPost } = KTNet
const service = 'go_gossip_zephrin/external/v2/nickname_chat/'

/** The server writes it out; callers get it as it came. */
const time = id

const message = record(
  {
    name: text,
    avatar: text,
    crtime: time,
    /** Plain words: nothing in it is a mark. */
    content: filledText,
    is_me: number,
    read: number,
  },
  'content',
)
export interface NicknameChatMessage extends Shaped<typeof message> {}

const room = record({
  // The member's own.
  avatar: text,
  name: text,
  receiver_name: text,
  receiver_guid: text,
  room_status: number,
  can_renewal: number,
  msg_list: listOf(message),
  next_start_id: number,
})
/** With one page of its messages. */
export interface ChatRoom extends Shaped<typeof room> {}

const listedRoom = record(
  { room_id: number, name: text, avatar: text, last_msg: text, time, unread_cnt: number },
  'room_id',
)
/** As the list of all chats shows it. */
export interface ListedRoom extends Shaped<typeof listedRoom> {}

/** Whom the member has tapped, and where. */
export interface ChatTarget {
  empid?: string
  mpid?: string
  fr?: string
  room_origin?: string
}

/** Callers get the whole reply. */
const replyWith = <Data>(data: Shape<Data>) => {
  const read = readAs(record({ data }))
  return (reply: unknown) => read(answered(reply))
}

export const getChatListData = (start_id: number) =>
  ktGet(`${service}get_chat_list`, { start_id, count: 10 }).then(
    replyWith(record({ list: listOf(listedRoom), next_start_id: number })),
  )

/** What the member wrote, hid or blocked. */
const lasting = { outlivesPage: true }

/** Takes the room out of the member's own list. */
export const deleteChat = (room_id: number) =>
  ktPost(`${service}hide_chat_room`, { room_id }, undefined, lasting).then(answered)

export const getChatData = (params: { room_id: number; start_id: number }) =>
  ktGet(`${service}get_chat_detail`, { ...params, count: 10 }).then(replyWith(room))

export const updateBlockStatus = (params: { room_id: number; status: number }) =>
  ktPost(`${service}update_block_status`, params, undefined, lasting).then(replyWith(record({ ret: number })))

const sent = record({ ret: number, cr_time: time, room_id: number })

export const sendMsg = (params: { room_id: number; content: string }) =>
  ktPost(`${service}send_msg_with_roomid`, params, undefined, lasting).then(replyWith(sent))

/** The first message to somebody makes the room. */
export const sendMsgWithoutRoomid = (params: ChatTarget & { content: string }) =>
  ktPost(`${service}send_msg_without_roomid`, params, undefined, lasting).then(replyWith(sent))

/** Whether the member may write to somebody, and the room that both have already. */
export const getPageData = (params: ChatTarget) =>
  ktGet(`${service}check_user_auth`, params).then(
    replyWith(record({ room_id: number, name: text, avatar: text, receiver_name: text, receiver_guid: text })),
  )
