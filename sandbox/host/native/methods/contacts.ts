/*
 * Builds the table of chat and contact calls that a page can make of the host. Arguments come
 * mostly as JSON text and are read with a default beside them. They then open a native screen,
 * draw a sheet or toast on the shared overlays, or go to the dialog, message and friend level
 * helpers. Results return through `answer`.
 */
import { readJson, toJson } from '@/core/host/Json'
import type { ContactMethods, FriendLevelEntry } from '@/core/host/methods/ContactMethods'
import { findDialogs, findMessages } from '../chats'
import { changeFriendLevel, sortFriends } from '../friendLevels'
import type { HostParts } from '../HostParts'
import { openNative } from '../openTarget'
import { showOutcomes } from '../showOutcomes'

export function contactMethods(host: HostParts): ContactMethods {
  const { overlays } = host
  const say = (text: string) => overlays.set({ toast: { text } })

  return {
    // `|| undefined` turns false into undefined, so the screen gets either true or no value for
    // the flag.
    chat: (mid, id, isAnonymous) => openNative(host, 'messagebox', { id, mid, isAnonymous: isAnonymous || undefined }),
    call_phone: number => showOutcomes(overlays, '拨打电话', number),
    message_search_more: search => openNative(host, 'messagesearch', readJson<object>(search, {})),
    native_local_search_with_message(search, answer) {
      const { keyword, maxMsg, maxDlg } = readJson(search, { keyword: '', maxMsg: 0, maxDlg: 0, maxContact: 0 })
      // With a count of 3, five finds give three in `data` and `remain` 2. Two finds would give
      // -1, which Math.max lifts to 0.
      const first = (count: number, found: object[]) => ({
        data: found.slice(0, count),
        remain: Math.max(0, found.length - count),
      })
      answer(toJson({ messages: first(maxMsg, findMessages(keyword)), dialogs: first(maxDlg, findDialogs(keyword)) }))
    },

    // The card of the sample world is always at hand.
    store_contactcard() {},
    contact_add_address(person) {
      const { name, phone } = readJson<{ name?: string; phone?: string }>(person, {})
      overlays.show({
        kind: 'sheet',
        title: '存到手机通讯录',
        message: [name, phone].filter(Boolean).join(' '),
        options: [{ text: '新建联系人', onPress: () => say('已存到通讯录') }],
      })
    },
    contact_block_setting: card => openNative(host, 'permission', readJson(card, {})),
    change_friend_level(person, _level, menu) {
      // Object.values lists integer-like keys in ascending order first, whatever their order in
      // the JSON text, and the sheet keeps that order.
      const entries = Object.values(readJson<Record<string, FriendLevelEntry>>(menu, {}))
      overlays.show({
        kind: 'sheet',
        title: '好友级别',
        options: entries.map(entry => ({
          text: entry.lv ? `${entry.lv} 级 · ${entry.t}` : entry.t,
          onPress: () => void changeFriendLevel(host, readJson(person, {}), entry),
        })),
      })
    },
    // A null rank becomes '' here, as String(null) would send the word 'null'.
    sortFriends: (uids, rank, answer) => void sortFriends(host, uids, String(rank ?? '')).then(answer),
  }
}
