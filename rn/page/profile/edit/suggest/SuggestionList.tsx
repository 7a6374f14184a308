import { memo } from 'react'
import type { Suggestion } from '@/page/profile/edit/suggest/fetchSuggestions'
import { SuggestionRow } from '@/page/profile/edit/suggest/SuggestionRow'

interface Props {
  list: readonly Suggestion[]
  /** What they were found for. */
  typed?: string
  /** The name that the member has by now. */
  current?: string
  onPick: (entry: Suggestion) => void
}

/** A letter that is typed draws none of them. */
export const SuggestionList = memo(({ list, typed, current, onPick }: Props) =>
  list.map((entry, place) => (
    <SuggestionRow
      // biome-ignore lint/suspicious/noArrayIndexKey: two companies may have one name
      key={place}
      keyword={entry.text}
      thumbnail={entry.avatar}
      typed={typed}
      isCurrentSelect={entry.text === current}
      onPress={() => onPick(entry)}
    />
  )),
)
