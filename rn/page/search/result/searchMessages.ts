import { readJson, toJson } from '@/core/host/Json'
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

const resultOf = (text?: string) => {
  const { messages = {}, dialogs = {} } = answer(readJson<object>(text, {})) ?? {}
  return {
    messages: messages.data ?? [],
    messagesRemain: messages.remain ?? 0,
    dialogs: dialogs.data ?? [],
    dialogsRemain: dialogs.remain ?? 0,
  }
}

/** Looks through the chats on the phone. It never fails: an older host finds nothing. */
export const searchMessages = (keyword: string) =>
  new Promise<ReturnType<typeof resultOf>>(resolve => {
    const search = KeltoNative.native_local_search_with_message
    if (search) search(toJson({ keyword, ...most }), text => resolve(resultOf(text)))
    else resolve(resultOf())
  })

const openAll = (type: 1 | 2) => (keyword: string) =>
  void KeltoNative.message_search_more?.(toJson({ keyword, type, mid: -1, title: keyword }))

export const navigateToMoreDialogs = openAll(1)
export const navigateToMoreMessages = openAll(2)
