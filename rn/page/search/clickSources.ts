import { TimedEventBuffer } from '@/core/tracking/TimedEventBuffer'

/** Where a word was tapped. The records of the search that follows name it. */
export const SearchClickSource = {
  history: 'search_history_item',
  recommended: 'search_rec_item',
  rank: 'search_rank_item',
  suggestion: 'search_sug_item',
} as const

export type ClickSource = (typeof SearchClickSource)[keyof typeof SearchClickSource]

/** Requests look back no further: what was tapped earlier led to another search. */
const window = 50

/** Called right before the search starts, in the same task. */
export const noteClickSource = (source: ClickSource) => TimedEventBuffer.push(source)

/** Called when a request goes out: the tap that led to it, for its record. */
export function clickSourceNow(): { src?: string } {
  const tapped = TimedEventBuffer.findOne(Object.values(SearchClickSource), window)
  return tapped ? { src: tapped.name } : {}
}
