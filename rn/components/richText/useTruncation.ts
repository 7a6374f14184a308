import { useState } from 'react'
import type { TextLayoutEvent } from 'react-native'

interface Cut {
  text: string
  numberOfLines: number
  shown: string
}

/**
 * Finds out how much of a text has room before the words that end it. `length` is that number of characters, once the
 * platform has told that the text needs more lines than it may have.
 */
export function useTruncation(text: string, numberOfLines: number, ending = '') {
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
  return { length: cut?.shown.length, onTextLayout }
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
  Array.from(text, character => (character > '\u00ff' ? 1 : /[\w]/.test(character) ? 0.55 : 0.3)).reduce(
    (sum, width) => sum + width,
    0,
  )
