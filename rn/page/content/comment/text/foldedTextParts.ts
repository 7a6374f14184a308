/*
 * Derives the styles of the bubble from the theme's tokens. Tip and body take the same
 * `tag-gray-bg`, so they have to change together to look like one piece, and the body's top left
 * corner stays square.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'

/** A bubble under a comment, for a text that is folded away. Its tip is the picture `bubbleTip`. */
export const foldedTextParts = makeParts(tokens => {
  // Shared by the three texts, so that they line up. The suffix adds `flex` and a `minWidth` of 0,
  // which let it shrink within its row.
  const words = { fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }
  return {
    Container: view({ marginTop: 2, marginLeft: 8 }),
    TriangleContainer: view({ height: 6 }),
    Triangle: image({ width: 10, height: 6, tintColor: tokens['tag-gray-bg'] }),
    Content: view({ padding: 8, borderRadius: 4, borderTopLeftRadius: 0, backgroundColor: tokens['tag-gray-bg'] }),
    FoldText: text(words),
    TextPartText: text(words),
    TextPartsRow: view({ flexDirection: 'row', alignItems: 'center' }),
    TextPartSuffix: text({ ...words, flex: 1, minWidth: 0 }),
    TextPartImageWrap: view({ transform: [{ translateY: isIOS() ? 0 : 1 }] }),
    TextPartImage: image({ width: 68, height: 20 }),
  }
})
