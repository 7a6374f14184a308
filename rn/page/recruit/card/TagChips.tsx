/*
 * Draws a wrapping row of grey chips, one for each distinct word. Repeats go first because the
 * word is also the React key: ['a', 'b', 'a'] gives two chips. A long word is cut at the row's
 * width.
 */
import { uniq } from 'es-toolkit'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const { Chips, Chip } = makeParts(tokens => ({
  Chips: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 6 }),
  Chip: text({
    maxWidth: '100%',
    height: 20,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    color: tokens['common-secondary'],
    backgroundColor: tokens['tag-gray-bg'],
  }),
}))

/** Words in grey chips, as many lines of them as it takes. */
export const TagChips = ({ words }: { words: readonly string[] }) => (
  <Chips>
    {uniq(words).map(word => (
      <Chip key={word} numberOfLines={1}>
        {word}
      </Chip>
    ))}
  </Chips>
)
