import { getResourceUri } from '@/core/share/getResourceUri'
import { emojiCodes } from '@/core/util/emoji'
import { emojiPictures } from '@/resource/kit/emoji/emojiPictures'

/** The address of an emoji by its code in texts: "[微笑]". Other words in brackets load no pictures. */
export const EmojiImageTable: Record<string, string | undefined> = {}

for (const code of emojiCodes) {
  Object.defineProperty(EmojiImageTable, code, {
    enumerable: true,
    get: () => getResourceUri({ url: emojiPictures[code] }),
  })
}
