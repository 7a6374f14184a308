import { readHostJson } from '@/core/host/askHost'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'

const chat = record({ mid: id, uid: id, name: text, avatar: text, text })

/** A message, or a chat, on the member's phone. */
export interface FoundChat extends Shaped<typeof chat> {}

const found = record({ data: listOf(chat), remain: number })
const answer = record({ messages: found, dialogs: found })

const most = { maxMsg: 3, maxDlg: 3, maxContact: 3 }

/** Looks through the chats on the phone. It never fails: a host that cannot do so finds nothing. */
export async function searchMessages(keyword: string) {
  const asked = toJson({ keyword, ...most })
  const known = await readHostJson({}, KeltoNative.native_local_search_with_message, asked)
  const { messages = {}, dialogs = {} } = answer(known) ?? {}
  return {
    messages: messages.data ?? [],
    messagesRemain: messages.remain ?? 0,
    dialogs: dialogs.data ?? [],
    dialogsRemain: dialogs.remain ?? 0,
  }
}

const openAll = (type: 1 | 2) => (keyword: string) =>
  void KeltoNative.message_search_more?.(toJson({ keyword, type, mid: -1, title: keyword }))

export const navigateToMoreDialogs = openAll(1)
export const navigateToMoreMessages = openAll(2)
