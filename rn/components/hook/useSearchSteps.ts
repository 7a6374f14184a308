import { useEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { useClosePage } from '@/components/bar/useClosePage'
import { useBackButton } from '@/core/navigation/useBackButton'

/** What lies under the bar of a search page. */
export type SearchView = 'home' | 'sug' | 'result'

interface Options {
  /** A word whose results the page opens with. */
  first?: string
  /** When the field takes the focus, in a page that opens without results. Not set to a time: at a tap alone. */
  focusAfter?: number | false
  /** The page is there for results alone: it has no home, and leaving them closes it. */
  isResultPage?: boolean
}

/**
 * The steps of a search page: what is typed, which of its views is in front, and what the buttons around the field do.
 * What was typed over results and is given up leads back to them.
 *
 *     const { bar, currentView, arrival, searchValue, word, handleSearchSubmit } = useSearchSteps()
 *     <SearchBar placeholder="找公司" {...bar} />
 *     <TabPane isActive={currentView === 'home'} arrival={arrival}><Home onSearch={handleSearchSubmit} /></TabPane>
 *     <TabPane isActive={currentView === 'sug'}><Suggestions text={searchValue} onSearch={handleSearchSubmit} /></TabPane>
 *     <TabPane isActive={currentView === 'result'} arrival={arrival}><Results word={word} /></TabPane>
 */
export function useSearchSteps({ first = '', focusAfter = 600, isResultPage = false }: Options = {}) {
  const close = useClosePage()
  const ground = isResultPage ? 'result' : 'home'
  const inputRef = useRef<TextInput>(null)
  const [steps, setSteps] = useState<Step & { word: string }>(() => ({
    ...(first || isResultPage ? shown(first) : atHome),
    word: first,
  }))
  const { searchValue, word, currentView, searchBarBtnStatus, behind, arrival } = steps

  const go = (next: Partial<typeof steps>) => {
    const isTyping = next.searchBarBtnStatus !== 'back'
    if (!isTyping) inputRef.current?.blur()
    setSteps(steps => ({ ...steps, ...next, arrival: isTyping ? undefined : {} }))
  }
  const handleSearchChange = (text: string) =>
    go({ searchValue: text, currentView: text.trim() ? 'sug' : ground, searchBarBtnStatus: 'cancel' })
  const handleSearchFocus = () => go({ searchBarBtnStatus: 'cancel' })
  const handleSearchSubmit = (word: string) => go({ ...shown(word), word })
  const handleSearchCancel = () => go(behind === 'result' ? shown(word) : atHome)
  const handleSearchBack = () => (currentView === 'result' && !isResultPage ? go(atHome) : close())

  useBackButton(() => {
    if (currentView === ground && behind === ground) return false
    if (currentView === 'result') return go(atHome)
    handleSearchCancel()
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    if (first || focusAfter === false) return
    const timer = setTimeout(() => inputRef.current?.focus(), focusAfter)
    return () => clearTimeout(timer)
  }, [])

  return {
    searchValue,
    /** Whose results are shown, or were shown last. */
    word,
    currentView,
    /** For the panes. */
    arrival,
    searchBarBtnStatus,
    handleSearchChange,
    handleSearchFocus,
    handleSearchSubmit,
    handleSearchCancel,
    handleSearchBack,
    /** For the `SearchBar`. */
    bar: {
      inputRef,
      value: searchValue,
      onChangeText: handleSearchChange,
      onFocus: handleSearchFocus,
      onSearch: handleSearchSubmit,
      showBack: searchBarBtnStatus === 'back',
      onBack: handleSearchBack,
      showCancel: searchBarBtnStatus === 'cancel',
      onCancel: handleSearchCancel,
    },
  }
}

interface Step {
  searchValue: string
  currentView: SearchView
  searchBarBtnStatus: 'back' | 'cancel'
  /** Where it leads to give up what is typed. */
  behind: SearchView
  /** What is in front has come by a choice, and not while a text is typed. */
  arrival?: object
}

const atHome: Step = { searchValue: '', currentView: 'home', searchBarBtnStatus: 'back', behind: 'home' }
const shown = (word: string): Step => ({
  searchValue: word,
  currentView: 'result',
  searchBarBtnStatus: 'back',
  behind: 'result',
})
