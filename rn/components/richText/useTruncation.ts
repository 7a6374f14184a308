import { useState } from 'react'
import { PixelRatio, type TextLayoutEvent, type TextProps, type TextStyle } from 'react-native'

interface Cut {
  text: string
  numberOfLines: number
  shown: string
}

interface Truncation {
  /** How many characters there is room for; nothing when there is for all. */
  length?: number
  /** What the text needs to be measured. */
  measured?: Pick<TextProps, 'numberOfLines' | 'onTextLayout'> & { style: TextStyle }
}

/**
 * Finds out how much of a text has room before the words that end it. The platform tells of no more lines than a text may
 * have, so this one may have one more, which nobody sees.
 */
export function useTruncation(text: string, numberOfLines: number, lineHeight: number, ending = ''): Truncation {
  const [last, setCut] = useState<Cut>()
  if (!ending || !numberOfLines) return {}

  const cut = last?.text === text && last.numberOfLines === numberOfLines ? last : undefined
  const onTextLayout = ({ nativeEvent: { lines } }: TextLayoutEvent) => {
    if (lines.length <= numberOfLines) return
    const drawn = (of: typeof lines) => of.map(line => line.text.replaceAll(picture, '')).join('')

    if (!cut) {
      const visible = drawn(lines.slice(0, numberOfLines))
      // After the end of a paragraph there mostly is room. If not, the text is measured once more.
      const shown = visible.endsWith('\n') ? visible.trimEnd() : makeRoom(visible, ending)
      setCut({ text, numberOfLines, shown })
    } else if (drawn(lines).endsWith(ending)) {
      setCut({ ...cut, shown: makeRoom(cut.shown, ending) })
    }
  }
  // Lines grow with the letters that the member has chosen for the whole phone.
  const style: TextStyle = { maxHeight: numberOfLines * lineHeight * PixelRatio.getFontScale(), overflow: 'hidden' }
  return { length: cut?.shown.length, measured: { numberOfLines: numberOfLines + 1, style, onTextLayout } }
}

/** Stands for a picture in the lines that the platform reports. */
const picture = '\ufffc'

/** The text without its last characters, as many as are as wide as the ending. */
function makeRoom(text: string, ending: string) {
  const characters = [...text]
  let missing = widthOf(ending)
  while (missing > 0 && characters.length > 0) missing -= widthOf(characters.pop() as string)
  return characters.join('').trimEnd()
}

/** In font sizes, about. */
const widthOf = (text: string) =>
  Array.from(text, character => (character > '\u00ff' ? 1 : /\w/.test(character) ? 0.55 : 0.3)).reduce(
    (sum, width) => sum + width,
    0,
  )
