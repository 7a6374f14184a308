/*
 * Keeps the typed text to itself and hands it on when the field is submitted. Focus and blur go to
 * the parent, which lays its cover over the list in between.
 */
import { useState } from 'react'
import { SearchField } from '@/components/input/SearchField'
import { ping } from '@/core/tracking/ping'

interface Props {
  /** Whether the field has the keyboard. */
  handleSearchLayer: (isFocused: boolean) => void
  /**
   * Gets the word trimmed: ' 算法 ' arrives as '算法', and blanks alone as an empty word.
   */
  handleInputValue: (word: string) => void
}

/** The list follows a submitted word, not each letter. */
export function IntelligentPositionSearchBar({ handleSearchLayer, handleInputValue }: Props) {
  const [text, setText] = useState('')
  const focus = () => {
    ping('intelligence_issue_job_page_search_click')
    handleSearchLayer(true)
  }
  const blur = () => {
    ping('intelligence_issue_job_page_search_use')
    handleSearchLayer(false)
  }
  return (
    <SearchField
      placeholder="搜索职位"
      value={text}
      onChangeText={setText}
      onFocus={focus}
      onBlur={blur}
      onSubmitEditing={() => handleInputValue(text.trim())}
    />
  )
}
