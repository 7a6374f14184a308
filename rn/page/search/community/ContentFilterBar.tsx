/*
 * Shows one tab for each question about the posts and a single popup that all of them share. A tap
 * on a tab stores the index of its question and opens the popup; a choice there closes it and
 * hands a whole new filter to `onChange`. The filter itself belongs to the caller, so the tabs
 * change only when the caller passes another one.
 */
import { omit } from 'es-toolkit'
import { useState } from 'react'
import type { Option } from '@/components/choice/RadioOptionGroup'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FilterTabRow } from '@/components/picker/FilterTabRow'
import { OptionPickerPopup } from '@/components/picker/OptionPickerPopup'
import { CONTENT_OPTIONS_EXP, PUBLISH_TIME_OPTIONS, SORT_OPTIONS } from '@/page/search/list/contentFilters'

type Field = 'sortby' | 'publish_time' | 'content_type'
export type ContentFilter = Partial<Record<Field, string>>

interface Props {
  filter: ContentFilter
  onChange: (filter: ContentFilter, chosen: Option) => void
}

const { Row } = makeParts(tokens => ({ Row: view({ flexDirection: 'row', backgroundColor: tokens['bg-card'] }) }))

/** The first option of each restricts nothing. */
const questions: readonly { field: Field; title: string; options: readonly Option[] }[] = [
  { field: 'sortby', title: '排序', options: SORT_OPTIONS },
  { field: 'publish_time', title: '发布时间', options: PUBLISH_TIME_OPTIONS },
  { field: 'content_type', title: '内容类型', options: CONTENT_OPTIONS_EXP },
]

/** What narrows the posts that were found. */
export function ContentFilterBar({ filter, onChange }: Props) {
  // The index of the question last asked. It stays after closing, so that the popup keeps its
  // title and options while it leaves.
  const [place, ask] = useState(0)
  const [isOpen, setOpen] = useState(false)
  // The first option is skipped in the search, so a filter that holds it, or holds nothing, leaves
  // the tab inactive under its title. With `publish_time` at '1day' the tab is active and bears
  // that option's label.
  const tabs = questions.map(({ field: value, title, options }) => {
    const chosen = options.slice(1).find(option => option.value === filter[value])
    return { value, name: chosen?.label ?? title, active: Boolean(chosen) }
  })
  const { field = 'sortby', title, options = [] } = questions[place] ?? {}
  // A field that the filter lacks counts as its first option, so choosing that option again
  // changes nothing.
  const value = filter[field] ?? options[0]?.value

  const choose = (option: Option) => {
    // The second tap of a double tap comes while it leaves.
    if (!isOpen) return
    setOpen(false)
    // Comes after closing: the option that already holds only closes the popup and starts no new
    // search.
    if (option.value === value) return
    const next = { ...filter, [field]: String(option.value) }
    // Any time is said by leaving the field out: 'all' turns { sortby, publish_time: '1day' } into
    // { sortby }. The other two fields keep the value of their first option.
    onChange(option.value === 'all' && field === 'publish_time' ? omit(next, ['publish_time']) : next, option)
  }
  return (
    <Row>
      <FilterTabRow
        tabs={tabs}
        onPress={(_, pressed) => {
          ask(pressed)
          setOpen(true)
        }}
      />
      <OptionPickerPopup
        title={title}
        options={options}
        value={value}
        visible={isOpen}
        onChange={choose}
        onCancel={() => setOpen(false)}
      />
    </Row>
  )
}
