/*
 * Draws words as chips in wrapping rows, folded to two rows on request, with a button to open and
 * close the rest. Whether there is anything to fold is known only after layout, when the measured
 * height of all rows is compared with that of two. Chips that can be deleted send their taps and
 * long presses through the delete marks, so a tap may be dealt with there before it reaches
 * onPress.
 */
import { useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { Removable } from '@/components/touch/Removable'
import { useDeleteMarks } from '@/page/search/history/useDeleteMarks'

interface Props {
  words: readonly string[]
  /** Many words fold to the first rows. */
  isFolding?: boolean
  onPress?: (word: string) => void
  /** Words of a history can be taken out. */
  onDelete?: (word: string) => void
}

/**
 * A chip is 32 high with a margin of 10 above it, which makes 42 for a row. The chip's height is
 * derived from this number, so both change together.
 */
const rowHeight = 42
/**
 * 84, the limit for the folded frame and also the height above which words count as long.
 */
const foldedHeight = 2 * rowHeight

const { Frame, Words, Chip, Word, Remove, Unfold } = makeParts(tokens => ({
  Frame: view({ overflow: 'hidden' }, { isFolded: { maxHeight: foldedHeight } }),
  Words: view({ flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 }),
  Chip: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '100%',
    height: rowHeight - 10,
    marginTop: 10,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Word: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  Remove: touchable({}),
  Unfold: touchable(
    { alignItems: 'center', paddingTop: 10 },
    { isOpen: { transform: [{ rotate: '180deg' }], paddingTop: 0, paddingBottom: 10 } },
  ),
}))

/** Words to search for, in rows. */
export function WordChips({ words, isFolding = false, onPress, onDelete }: Props) {
  const { tokens } = useTheme()
  // One set of marks serves the whole list: areMarksShown is read by all chips, so their delete
  // buttons come and go together. Without onDelete the marks are left aside and a tap goes
  // straight to onPress.
  const marks = useDeleteMarks('words')
  // Measured on the rows inside the frame, not on the frame, whose height is cut while folded. It
  // is 0 until the first layout, so at first nothing is folded and no button shows.
  const [height, setHeight] = useState(0)
  const [isOpen, setOpen] = useState(false)
  // Exactly two rows, 84, are not long; a third makes 126 and folds. isOpen plays no part here, so
  // the button stays to close the words again.
  const isLong = isFolding && height > foldedHeight
  return (
    <>
      <Frame isFolded={isLong && !isOpen}>
        <Removable items={words}>
          <Words onLayout={({ nativeEvent: { layout } }) => setHeight(layout.height)}>
            {words.map((word, index) => (
              <Chip
                // biome-ignore lint/suspicious/noArrayIndexKey: the same word may stand there twice
                key={index}
                accessibilityRole={onDelete ? 'none' : 'button'}
                onPress={onDelete ? marks.beforePress(() => onPress?.(word)) : () => onPress?.(word)}
                onLongPress={onDelete && marks.onLongPress}
              >
                <Word numberOfLines={1}>{word}</Word>
                {onDelete && marks.areMarksShown ? (
                  <Remove accessibilityLabel={`删除${word}`} hitSlop={10} onPress={() => onDelete(word)}>
                    <IconPicture kind="close" size={8} color={tokens['common-tertiary']} />
                  </Remove>
                ) : null}
              </Chip>
            ))}
          </Words>
        </Removable>
      </Frame>
      {isLong ? (
        <Unfold accessibilityLabel={isOpen ? '收起' : '展开全部'} isOpen={isOpen} onPress={() => setOpen(!isOpen)}>
          <IconPicture kind="down" size={12} color={tokens['common-tertiary']} />
        </Unfold>
      ) : null}
    </>
  )
}
