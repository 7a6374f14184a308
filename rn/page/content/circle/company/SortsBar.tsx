/*
 * Shows the name of the current order and lets the member pick another from a menu. The choice is
 * kept locally together with the props it was made under, so the bar changes at once, yet gives
 * way when the parent passes another list or order.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { KTPopupMenu } from '@/core/device/KTPopupMenu'

export interface Sort {
  id: string
  name: string
}

export interface SortsBarHandle {
  /** Goes back to the first order without a word to the page. */
  resetSortsBar: () => void
}

interface Props {
  ref?: Ref<SortsBarHandle>
  sorts?: readonly Sort[]
  activeOrderBy?: string
  onSortChange?: (id: string, name: string) => void
}

const { Bar, Name } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 32,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-page'],
  }),
  Name: text({ fontSize: 12, color: tokens['common-primary'] }),
}))

// The same at each drawing: another list sets the order anew.
const none: readonly Sort[] = []

/** The order of a list. A tap opens the host's menu of all orders. */
export function SortsBar({ ref, sorts = none, activeOrderBy, onSortChange }: Props) {
  const { tokens } = useTheme()
  // An unknown order gives -1 from `findIndex`, which becomes 0, the first entry.
  const wanted = Math.max(
    0,
    sorts.findIndex(({ id }) => id === activeOrderBy),
  )
  const [chosen, setChosen] = useState({ sorts, activeOrderBy, index: wanted })
  // Lists are compared by identity: a new array with equal entries also drops the local choice.
  // Setting state while drawing makes React run the component again before anything outdated is
  // seen.
  const isOutdated = chosen.sorts !== sorts || chosen.activeOrderBy !== activeOrderBy
  if (isOutdated) setChosen({ sorts, activeOrderBy, index: wanted })
  const index = isOutdated ? wanted : chosen.index
  // Stores the present props with index 0, so the reset is not taken for outdated and holds until
  // the parent passes something else.
  useImperativeHandle(ref, () => ({ resetSortsBar: () => setChosen({ sorts, activeOrderBy, index: 0 }) }), [
    sorts,
    activeOrderBy,
  ])

  const shown = sorts[index] ?? sorts[0]
  if (!shown) return null
  const choose = (next: number) => {
    const sort = sorts[next]
    // Picking the current entry, or an index outside the list, reports nothing.
    if (!sort || next === index) return
    setChosen({ sorts, activeOrderBy, index: next })
    onSortChange?.(sort.id, sort.name)
  }
  // The menu is stretched over the whole bar, so a tap on the icon or the name opens it.
  return (
    <Bar>
      <IconPicture kind="exchange" size={12} color={tokens['common-primary']} />
      <Name>{shown.name}</Name>
      <KTPopupMenu
        menu={{ menuItemList: [...sorts], allow_selected: 1, selected_index: index }}
        onMenuSelected={choose}
        accessibilityLabel={`排序：${shown.name}`}
        style={StyleSheet.absoluteFill}
      />
    </Bar>
  )
}
