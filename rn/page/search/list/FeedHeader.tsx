/*
 * Shows the sort and filter buttons over found posts and opens one shared sheet with the options
 * of the button that was tapped. The options and the choice live in a store that belongs to this
 * header, and being an observer it draws again when they change. A new headerKey resets the
 * choice, or loads the options if none have arrived yet. A choice goes into the store first and
 * from there to the list as query fields.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { FilterTabRow } from '@/components/picker/FilterTabRow'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { type FeedFilterKind, FeedSearchSortStore } from '@/page/search/list/FeedSearchSortStore'
import type { ResultHeaderProps } from '@/page/search/list/ResultHeaderProps'

const { Options, Option, Title } = makeParts((tokens, isDark) => ({
  Options: view({ paddingBottom: 16 }),
  Option: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 16,
  }),
  Title: text(
    { flexShrink: 1, fontSize: 12, color: isDark ? tokens['common-secondary'] : '#6E727A' },
    { chosen: { color: isDark ? tokens['common-blue'] : '#0052FF' } },
  ),
}))

/**
 * Fixes the order of the buttons, and each value is also a key of titleMap.
 */
const kinds = ['sortby', 'filterby'] as const

/** What posts that were found are sorted and filtered by, as the server offers it. */
export const FeedHeader = observer(function FeedHeader({ headerKey, onQueryChange }: ResultHeaderProps) {
  const { auth_info } = usePageContext()
  const { tokens } = useTheme()
  // The initializer runs once per mount, so the loaded options outlive a change of word.
  const [filter] = useState(() => new FeedSearchSortStore())
  // Closing the sheet leaves this as it was, so the title and options stay in place while the
  // sheet goes.
  const [asked, ask] = useState<FeedFilterKind>('sortby')
  const [isOpen, setOpen] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each word
  useEffect(() => {
    // Must come before setOptions, which reads version and u from it for the request.
    filter.setAuthInfo(auth_info)
    // Options are asked for until a load succeeds. After a failure isLoaded is still false, so the
    // next headerKey tries again.
    if (filter.isLoaded) filter.clearAll()
    else filter.setOptions()
  }, [filter, headerKey])

  const choose = (value: string) => {
    // The second tap of a double tap, while the sheet leaves.
    if (!isOpen) return
    // The store has to take the value before onQueryChange reads it. Both fields are sent, also
    // the one that did not change.
    setOpen(false)
    filter.setSortItem(asked, value)
    onQueryChange({ sortby: filter.sortby, filterby: filter.filterby })
  }
  const { titleMap, sortOptions, typeOptions } = filter
  const options = asked === 'sortby' ? sortOptions : typeOptions
  // A button has no text until the server has named it, and without text it is left out of the
  // row.
  const tabs = kinds.flatMap(value => {
    const { text: name, isActive: active } = titleMap[value]
    return name ? { value, name, active } : []
  })
  return (
    <>
      <FilterTabRow
        tabs={tabs}
        onPress={({ value }) => {
          ask(value)
          setOpen(true)
        }}
      />
      <PopupModal
        visible={isOpen}
        title={asked === 'sortby' ? filter.sortby_title : filter.filterby_title}
        footer={null}
        onClose={() => setOpen(false)}
      >
        <Options accessibilityRole="radiogroup">
          {options.map(({ title, value, selected }) => (
            <Option key={value} accessibilityRole="radio" aria-checked={selected} onPress={() => choose(value)}>
              <Title chosen={selected}>{title}</Title>
              {selected ? <IconPicture kind="tick" size={12} color={tokens['common-blue']} /> : null}
            </Option>
          ))}
        </Options>
      </PopupModal>
    </>
  )
})
