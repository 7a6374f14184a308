import type { World } from '../createWorld'
import { worldPart } from '../worldPart'
import { gossips } from './gossips'
import { type Identity, identityOf, postWriter } from './identityOf'
import { nicknames } from './nicknames'

interface Message {
  /** Counted in its room, from 1. */
  id: number
  /** The identity that wrote it. */
  by: string
  at: number
  text: string
}

/** A chat between two identities. Who they are is not in it. */
export interface ChatRoom {
  id: number
  /** Their `guid`s. */
  sides: readonly [string, string]
  messages: Message[]
  /** Who has read how far. */
  read: Map<string, number>
  blockedBy: Set<string>
  hiddenBy: Set<string>
  /** Blocks whoever writes next. */
  leaving?: string
}

const smallTalk = [
  '你好，看到你在圈子里的帖子，想请教一下。',
  '你好呀，请说。',
  '你们组现在还缺人吗？',
  '缺，但是流程很慢，上一个人等了六周。',
  '六周也行，我这边交接也要一个月。',
  '那刚好。简历里多写项目，少写“熟悉”。',
  '哈哈，我那一页全是“熟悉”。[捂脸]',
  '改成“做过什么”就好了。',
]

const openings = [
  '请问你说的那个培训，外部的人可以报名吗？',
  '谢谢你昨天的回复，我去谈了，涨了一点点。',
  '你也在三楼吗？咖啡机修好了。',
  '面试问了你说的那道题！[庆祝]',
  '周会改到几点了？',
]

const replies = [
  '好的，我看看。',
  '太好了，请你喝咖啡。',
  '不在，我在五楼。',
  '恭喜恭喜！',
  '改到十点半，别说是我说的。',
]

const minute = 60_000

export const addMessage = (room: ChatRoom, by: string, text: string, at = Date.now()) => {
  const id = (room.messages.at(-1)?.id ?? 0) + 1
  room.messages.push({ id, by, at, text })
  room.read.set(by, id)
  room.hiddenBy.clear()
}

export function addRoom(rooms: ChatRoom[], one: string, other: string) {
  const id = 91001 + rooms.length
  const room: ChatRoom = {
    id,
    sides: [one, other],
    messages: [],
    read: new Map(),
    blockedBy: new Set(),
    hiddenBy: new Set(),
  }
  rooms.push(room)
  return room
}

const nicknamed = (world: World, member: number) => identityOf(world, nicknames[member] ?? '', member)

function partnersOf(world: World, { guid: own }: Identity) {
  const known = new Set([own])
  const writers = gossips(world).map(post => postWriter(world, post))
  return [nicknamed(world, 1003), ...writers].filter(({ guid }) => !known.has(guid) && known.add(guid)).slice(0, 25)
}

/** The main account has written with many: the longest chat is with somebody who can sign in too. */
export const nicknameChats = worldPart((world): ChatRoom[] => {
  const rooms: ChatRoom[] = []
  const own = nicknamed(world, 1001)
  for (const [index, { guid }] of partnersOf(world, own).entries()) {
    const room = addRoom(rooms, own.guid, guid)
    const last = world.start - (index * 26 * 60 + 7) * minute
    const texts =
      index === 0
        ? Array.from({ length: 40 }, (_, at) => smallTalk[at % smallTalk.length] ?? '')
        : [openings[index % openings.length] ?? '', replies[index % replies.length] ?? '']
    if (index === 0) texts[38] = '<dref t="b">重点</dref> 是不是这样写就能加粗？'
    for (const [at, text] of texts.entries()) {
      addMessage(room, at % 2 ? guid : own.guid, text, last - (texts.length - 1 - at) * (minute / 3))
    }
    // The newest ones wait to be read.
    if (index >= 3) room.read.set(own.guid, texts.length)
    if (index === 1) room.leaving = guid
    if (index === 2) room.blockedBy.add(guid)
  }
  return rooms
})
