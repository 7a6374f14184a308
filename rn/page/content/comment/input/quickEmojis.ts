import { EmojiImageTable } from '@/components/richText/EmojiImageTable'
import { currentPage } from '@/core/page/currentPage'
import { getJson, saveJson } from '@/core/storage/hostStorage'
import { type EmojiCode, emojiCodes } from '@/core/util/emoji'

const key = () => `rn_comment_quick_emojinames_${currentPage.auth_info.u ?? ''}`

export const saveQuickEmojisCache = (names: readonly string[]) => saveJson(key(), names)
export const getQuickEmojisCache = () => getJson<string[]>(key())

/** As many as stand beside one another on a small phone. */
const room = 8

const usual: readonly EmojiCode[] = ['[赞]', '[笑哭]', '[捂脸]', '[思考]', '[奋斗]', '[玫瑰]', '[流泪]', '[庆祝]']

export interface QuickEmoji {
  /** Its code in texts. */
  id: EmojiCode
  /** The address of its picture. */
  file: string
}

export const quickEmojiOf = (id: EmojiCode): QuickEmoji => ({ id, file: EmojiImageTable[id] ?? '' })

/** Those that the member used last, and then the usual ones. */
export function chooseQuickEmojis(used: unknown): EmojiCode[] {
  const known = (Array.isArray(used) ? used : []).filter(name => emojiCodes.includes(name))
  return [...new Set([...known, ...usual])].slice(0, room)
}
