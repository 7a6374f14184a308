/*
 * Shows the sort orders as chips of which one is chosen, and passes a new choice on as a query.
 * The choice lives in the component, so a fresh mount begins at the default.
 */
import { useState } from 'react'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { DEFAULT_FILTER, SORT_OPTIONS } from '@/page/search/list/contentFilters'
import type { ResultHeaderProps } from '@/page/search/list/ResultHeaderProps'

/** The order of what was found. */
export function SortHeader({ onQueryChange }: ResultHeaderProps) {
  const [sortby, setOrder] = useState<string | number>(DEFAULT_FILTER.sortby)
  const choose = (order: string | number) => {
    // Tapping the chosen chip again neither clears it nor loads anew.
    if (order === sortby) return
    setOrder(order)
    onQueryChange({ sortby: order })
  }
  return (
    <ChoiceChips
      isSingle
      size="s"
      accessibilityLabel="排序"
      options={SORT_OPTIONS}
      chosen={[sortby]}
      onToggle={choose}
      style={room}
    />
  )
}

const room = { paddingVertical: 8, paddingHorizontal: 16 }
