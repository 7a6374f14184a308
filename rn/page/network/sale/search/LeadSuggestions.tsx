/*
 * Lists the words a member may mean while typing. The trimmed text goes to useSuggestions, which
 * looks words up with findWords, and what it answers is drawn below the typed word itself. A tap
 * on a row hands its word to onSearch.
 */
import { useCallback, useEffect } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { useSuggestions } from '@/components/input/useSuggestions'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable } from '@/components/parts/Part'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'
import { useTheme } from '@/components/theme/useTheme'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { fetchLeadHome } from '@/page/network/sale/search/leadLists'

interface Props {
  text: string
  onSearch: (word: string) => void
}

const { Row, Word } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 48,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Word: part(KeywordHighlightText, { flexShrink: 1, fontSize: 15, lineHeight: 21 }),
}))

/**
 * Empty text is answered with an empty list and no request. A reply without recommended words
 * counts as an empty list too.
 */
const findWords = async (text: string) => (text ? ((await fetchLeadHome(text)).recommend ?? []) : [])
const keyOf = (word: string) => word

/** What could be meant while a word is typed: the word itself comes first. */
export function LeadSuggestions({ text, onSearch }: Props) {
  const { tokens } = useTheme()
  const typed = text.trim()
  const { list, type } = useSuggestions(findWords, typed)
  const tell = useEffectEvent(type)
  // Runs for a new trimmed word alone: going from 'ai' to 'ai ' asks nothing again. The effect
  // event calls the newest type without making it a dependency.
  useEffect(() => tell(typed), [typed])

  const search = useEffectEvent(onSearch)
  const renderWord = useCallback(
    ({ item: word }: { item: string }) => (
      <Row onPress={() => search(word)}>
        <IconPicture kind="search" size={14} color={tokens['common-tertiary']} />
        <Word text={word} keywords={typed} numberOfLines={1} />
      </Row>
    ),
    [typed, tokens],
  )
  // The words serve as keys, so repeats must go: typed 'ai' with 'ai' and 'ai chip' found gives
  // two rows. The filter drops the typed word while it is empty.
  return (
    <KTFlatList
      data={[...new Set([typed, ...list])].filter(Boolean)}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      renderItem={renderWord}
    />
  )
}
