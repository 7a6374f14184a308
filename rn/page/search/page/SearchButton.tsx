import { SearchButtonStyles } from '@/styles/search/SearchButtonStyles'

interface Props {
  /** What a press searches for. */
  word: string
  onPress: () => void
}

const { SearchBtnWrapper, SearchBtnText } = SearchButtonStyles

/** At the end of a search bar, which has a margin already. */
export function SearchButton({ word, onPress }: Props) {
  const disabled = !word.trim()
  return (
    <SearchBtnWrapper disabled={disabled} hitSlop={8} pressThrottle={500} onPress={onPress} style={inBar}>
      <SearchBtnText disabled={disabled}>搜索</SearchBtnText>
    </SearchBtnWrapper>
  )
}

const inBar = { marginRight: 0 }
