/*
 * Joins a keyword search, a paged result list and the row of chosen options. The keyword filters
 * what the pager fetches, while the choice belongs to the parent: presses and removals compute a
 * new list and hand it to onChange. Chosen options therefore stay chosen when a new keyword no
 * longer finds them.
 */
import { useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import type { Option } from '@/components/choice/RadioOptionGroup'
import { EmptyDataView } from '@/components/empty/EmptyDataView'
import { SearchField } from '@/components/input/SearchField'
import { useKeyword } from '@/components/input/useKeyword'
import { StatusFlatList } from '@/components/list/StatusFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ChosenOptions } from '@/components/picker/ChosenOptions'
import type { FetchOptions } from '@/components/picker/FetchOptions'
import { OptionLine } from '@/components/picker/OptionLine'
import { usePagedList } from '@/core/list/usePagedList'
import { toastThrottle } from '@/core/message/toast'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Props {
  choice: readonly Option[]
  fetcher: FetchOptions
  placeholder: string
  searchPlaceholder: string
  single: boolean
  /** Leaves the room of the chosen options to the found ones. */
  fold: boolean
  /** How many may be chosen together. */
  max: number
  /** The chosen options; in single mode the one that was picked. */
  onChange: (choice: Option[]) => void
}

const { Found } = makeParts(() => ({ Found: view({ flex: 1 }) }))

const keyOf = ({ value }: Option) => String(value)

/**
 * Translates the pager's status into the list's own words; the empty text is the pager at rest.
 */
const listStatus = { '': 'idle', loading: 'fetching', error: 'error', empty: 'empty', full: 'full' } as const

/**
 * Compared by value, because a fetched option need not be the same object as the one in the
 * choice.
 */
const isAmong = (choice: readonly Option[], { value }: Option) => choice.some(chosen => chosen.value === value)

/** A search field over the options that fit, and those that are chosen. */
export function SearchSelectList({
  choice,
  fetcher,
  placeholder,
  searchPlaceholder,
  single,
  fold,
  max,
  onChange,
}: Props) {
  const { text, type, keyword } = useKeyword()
  const { list, loaderStatus, fetchMore } = usePagedList({ fetcher, filter: { keyword } })

  const remove = ({ value }: Option) => onChange(choice.filter(chosen => chosen.value !== value))
  // The order matters. Single mode answers first and ignores max. A chosen option is removed
  // before the limit is looked at, so with ten of ten chosen a press on one of them still leaves
  // nine, while a press on an eleventh just shows the message.
  const press = useEffectEvent((option: Option) => {
    if (single) onChange([option])
    else if (isAmong(choice, option)) remove(option)
    else if (choice.length < max) onChange([...choice, option])
    else toastThrottle(`最多可选${max}个`)
  })
  // Rows are drawn anew when the choice or the mode changes. press is left out of the
  // dependencies, which relies on useEffectEvent running its latest body.
  const renderOption = useCallback(
    ({ item }: ListRenderItemInfo<Option>) => (
      <OptionLine option={item} active={isAmong(choice, item)} multi={!single} onPress={() => press(item)} />
    ),
    [choice, single],
  )
  // Folding hides the chosen options without touching the choice. In single mode they get no
  // onRemove, as a pick there replaces the former one.
  return (
    <>
      {fold ? null : <ChosenOptions choice={choice} placeholder={placeholder} onRemove={single ? undefined : remove} />}
      <SearchField value={text} onChangeText={type} placeholder={searchPlaceholder} />
      <Found>
        <StatusFlatList
          data={list}
          extraData={choice}
          keyExtractor={keyOf}
          renderItem={renderOption}
          status={listStatus[loaderStatus]}
          textFull=""
          EmptyNode={<EmptyDataView text="没有找到相关选项" />}
          onClickError={fetchMore}
          onEndReached={fetchMore}
          keyboardShouldPersistTaps="handled"
        />
      </Found>
    </>
  )
}
