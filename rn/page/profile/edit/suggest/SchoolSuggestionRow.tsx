import { memo } from 'react'
import { SuggestionRow } from '@/page/profile/edit/suggest/SuggestionRow'

interface Props {
  schoolName: string
  isCurrentSelect?: boolean
}

/** For callers who name it: a school alone. Lists draw `SuggestionRow`. */
export const SchoolSuggestionRow = memo(({ schoolName, isCurrentSelect }: Props) => (
  <SuggestionRow keyword={schoolName} isCurrentSelect={isCurrentSelect} />
))
