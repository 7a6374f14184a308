/*
 * Lays out a back button, a search field and the buttons at the end in a `BarFrame`. It holds no
 * state: the text comes in as `value` and goes out through `onChangeText`, and the owner decides
 * which buttons show. Submitting the field is the one step with logic of its own, in `search`.
 */
import type { ReactNode, Ref } from 'react'
import type { TextInput } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { BarFrame } from '@/components/bar/BarFrame'
import { SearchField } from '@/components/input/SearchField'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable } from '@/components/parts/Part'

export interface SearchBarProps {
  inputRef?: Ref<TextInput>
  value: string
  placeholder?: string
  /** An empty field is searched for its placeholder. */
  noValueSubmitPlaceholder?: boolean
  /**
   * Gets the text as typed; trimming happens only on submitting.
   */
  onChangeText: (text: string) => void
  onFocus?: () => void
  /**
   * Never called with an empty word.
   */
  onSearch: (word: string) => void
  showBack?: boolean
  onBack?: () => void
  showCancel?: boolean
  onCancel?: () => void
  /** A button at the end of the bar. */
  renderSearchBtn?: () => ReactNode
}

/**
 * `BarFrame` and `SearchField` are wrapped as parts to give them styles from the theme.
 */
const { Bar, Field, Cancel, CancelText } = makeParts(tokens => ({
  Bar: part(BarFrame, { backgroundColor: tokens['bg-card'] }),
  Field: part(SearchField, { flex: 1, paddingVertical: 4, paddingHorizontal: 6 }),
  Cancel: touchable({ justifyContent: 'center', height: 44, paddingHorizontal: 6 }),
  CancelText: text({ fontSize: 15, color: tokens['common-primary'] }),
}))

/** The head of a search page, which `useSearchSteps` leads through its views. */
export function SearchBar({ inputRef, value, placeholder = '搜索', noValueSubmitPlaceholder, ...bar }: SearchBarProps) {
  const { onChangeText, onFocus, onSearch, showBack, onBack, showCancel, onCancel, renderSearchBtn } = bar
  // Serves the field's submit alone; a button from `renderSearchBtn` has to start its own search.
  const search = () => {
    // Typing ' abc ' searches for 'abc'. Spaces alone count as empty: then the placeholder is the
    // word if `noValueSubmitPlaceholder` is set, and otherwise nothing happens.
    const word = value.trim() || (noValueSubmitPlaceholder ? placeholder : '')
    if (word) onSearch(word)
  }
  return (
    <Bar
      left={showBack ? <BackButton onPress={onBack} /> : null}
      middle={
        <Field
          ref={inputRef}
          value={value}
          placeholder={placeholder}
          onChangeText={onChangeText}
          onFocus={onFocus}
          onSubmitEditing={search}
        />
      }
      right={
        <>
          {showCancel ? (
            <Cancel onPress={onCancel}>
              <CancelText>取消</CancelText>
            </Cancel>
          ) : null}
          {renderSearchBtn?.()}
        </>
      }
    />
  )
}
