/*
 * Draws one row for each suggestion and hands a tapped one back with its place in the list. A text
 * is split into characters, and each that occurs in `searchValue` is marked: "店长" marks the last
 * two of "储备店长". Capitals matter, so "j" does not mark "J". The text is also the row's key, so no
 * two suggestions should share one.
 */
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable } from '@/components/parts/Part'
import type { SearchSuggestion } from '@/page/recruit/search/talentSearchApi'

interface Props {
  sugList: readonly SearchSuggestion[]
  searchValue: string
  /**
   * `position` is the index from 0, which the caller passes on to tracking.
   */
  handleSugSearch: (suggestion: SearchSuggestion, position: number) => void
}

/**
 * `Marked` sets only the colour, as it stands inside `Words` and inherits size and line height
 * from there.
 */
const { List, Row, Words, Marked } = makeParts(tokens => ({
  List: scrollView({ flex: 1, paddingTop: 8 }),
  Row: touchable({
    marginHorizontal: 16,
    paddingVertical: 13,
    borderBottomWidth: 0.5,
    borderBottomColor: tokens['common-border'],
  }),
  Words: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Marked: text({ color: tokens['common-blue'] }),
}))

/** Words that the server suggests. Each letter that was typed is marked, wherever it stands. */
export const TalentSuggestions = ({ sugList, searchValue, handleSugSearch }: Props) => (
  <List keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
    {sugList.map((suggestion, position) => (
      <Row
        key={suggestion.text}
        accessibilityRole="button"
        accessibilityLabel={suggestion.text}
        onPress={() => handleSugSearch(suggestion, position)}
      >
        <Words numberOfLines={1}>
          {[...suggestion.text].map((letter, at) =>
            // biome-ignore lint/suspicious/noArrayIndexKey: a letter may come twice
            searchValue.includes(letter) ? <Marked key={at}>{letter}</Marked> : letter,
          )}
        </Words>
      </Row>
    ))}
  </List>
)
