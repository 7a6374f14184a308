import type { Json } from '@/core/host/Json'

interface AddressBookEntry {
  name: string
  title: string
  company: string
  career: string
  avartar: string
  phone: string
  email: string
}

export interface FriendLevelEntry {
  /** The label. */
  t: string
  /** What choosing it does; -1 does nothing. */
  type: number
  lv?: number
  id?: string | number
}

interface MessageSearch {
  keyword: string
  /** 1 for chats, 2 for messages. */
  type: 1 | 2
  mid: number
  title: string
}

interface Found {
  data: object[]
  /** How many more there are. */
  remain: number
}

export interface ContactMethods {
  chat: (
    mid: string | number | null | undefined,
    uid: string,
    isAnonymous: boolean,
    data: null | undefined,
    isFromPhonebook: boolean,
  ) => void
  call_phone: (number: string) => void
  message_search_more: (search: Json<MessageSearch>) => void
  native_local_search_with_message: (
    search: Json<{ keyword: string; maxMsg: number; maxDlg: number; maxContact: number }>,
    answer: (text: Json<{ messages?: Found; dialogs?: Found }>) => void,
  ) => void

  /** The member's own card, for the host to keep. */
  store_contactcard: (card: Json<object>) => void
  contact_add_address: (person: Json<AddressBookEntry>) => void
  contact_block_setting: (card: Json<object>, options: Json<{ is_show_blackbtn: number }>) => void
  change_friend_level: (person: Json<object>, level: number, menu: Json<Record<string, FriendLevelEntry>>) => void
  /** Sorts the given members, or with none given all of the member's friends. */
  sortFriends: (uids: string[], rank: string | number | undefined, answer: (uids: string[]) => void) => void
}
