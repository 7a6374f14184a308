/*
 * Draws words as a wrapping row of chips that act as checkboxes. It keeps no state: a tap reports
 * the word, and the chip changes when the caller passes another `chosen`.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  words: readonly string[]
  chosen: readonly string[]
  /**
   * Called for checked and unchecked words alike, so the caller decides whether to add or remove.
   */
  onPress: (word: string) => void
}

/**
 * Chip and Name each get `checked`, because a React Native text does not inherit its colour from
 * the view around it.
 */
const { Flow, Chip, Name } = makeParts(tokens => ({
  Flow: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Chip: touchable(
    {
      maxWidth: '100%',
      paddingVertical: 8,
      paddingHorizontal: 12,
      borderRadius: 6,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { checked: { backgroundColor: tokens['common-blue-bg'] } },
  ),
  Name: text(
    { fontSize: 14, lineHeight: 20, color: tokens['common-primary'] },
    { checked: { color: tokens['common-blue'] } },
  ),
}))

/** Tags to choose from, several at once. */
export const TagWords = ({ words, chosen, onPress }: Props) => (
  <Flow>
    {words.map(word => {
      // Compared by exact text. The word is the key as well, so `words` must not hold duplicates.
      const isChecked = chosen.includes(word)
      return (
        <Chip
          key={word}
          checked={isChecked}
          accessibilityRole="checkbox"
          aria-checked={isChecked}
          onPress={() => onPress(word)}
        >
          <Name checked={isChecked}>{word}</Name>
        </Chip>
      )
    })}
  </Flow>
)
