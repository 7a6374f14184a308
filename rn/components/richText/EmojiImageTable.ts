import { getResourceUri } from '@/core/share/getResourceUri'
import { emojiPictures } from '@/resource/kit/emoji/emojiPictures'

/** The address of an emoji by its code in texts: "[微笑]". */
export const EmojiImageTable: Record<string, string | undefined> = Object.fromEntries(
  Object.entries(emojiPictures).map(([code, url]) => [code, getResourceUri({ url })]),
)
