import type { NicknameChatMessage } from '@/page/content/anonymous/chat/nicknameChatApi'

/** Messages have no ids. */
const isSame = (one: NicknameChatMessage, other?: NicknameChatMessage) =>
  one.crtime === other?.crtime && one.content === other?.content && one.is_me === other?.is_me

/** A list with its first page as it is now. Where they do not meet, that page alone: what lies between is not known. */
export function withNewest(list: readonly NicknameChatMessage[], newest: readonly NicknameChatMessage[]) {
  const added = newest.findIndex((_, index) => newest.slice(index).every((message, at) => isSame(message, list[at])))
  return added < 0 ? newest : [...newest, ...list.slice(newest.length - added)]
}
