/*
 * Shows the school row in its two states, plain and chosen, with one invented school.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { SchoolSuggestionRow } from '@/page/profile/edit/suggest/SchoolSuggestionRow'

const samples: Samples[] = [
  samplesOf(SchoolSuggestionRow, {
    平常: { schoolName: '东滩大学' },
    已选: { schoolName: '东滩大学', isCurrentSelect: true },
  }),
]
export default samples
