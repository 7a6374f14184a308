import { useEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { useClosePage } from '@/components/bar/useClosePage'
import { useSuggestions } from '@/components/input/useSuggestions'
import { useBackButton } from '@/core/navigation/useBackButton'
import { fetchSearchSugs } from '@/page/recruit/search/talentSearchApi'

/** As long as the page takes to come in. */
const focusTime = 600

/**
 * What is typed, and what the buttons around the field do. The results lie on another page: coming back, the recruiter
 * finds all as it was.
 */
export function useTalentSearchBar(first: string, search: (word: string) => void) {
  const close = useClosePage()
  const inputRef = useRef<TextInput>(null)
  const { text: searchValue, type, list: sugList } = useSuggestions(fetchSearchSugs, first)
  const [searchBarBtnStatus, setStatus] = useState<'cancel' | 'back'>('cancel')
  const currentView = searchValue.trim() ? 'sug' : 'home'

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    if (first) return search(first)
    const timer = setTimeout(() => inputRef.current?.focus(), focusTime)
    return () => clearTimeout(timer)
  }, [])

  const handleSearchSubmit = (word: string) => {
    inputRef.current?.blur()
    setStatus('back')
    search(word)
  }
  const handleSearchBack = () => {
    type('')
    setStatus('cancel')
    inputRef.current?.focus()
  }
  useBackButton(() => (currentView === 'home' ? false : type('')))

  return {
    searchValue,
    sugList,
    currentView,
    searchBarBtnStatus,
    handleSearchSubmit,
    handleSearchBack,
    handleSearchCancel: close,
    /** A suggestion was chosen. */
    clear() {
      type('')
      setTimeout(() => inputRef.current?.blur(), 200)
    },
    bar: {
      inputRef,
      value: searchValue,
      onChangeText: type,
      onFocus: () => setStatus('cancel'),
      onSearch: handleSearchSubmit,
    },
  }
}
