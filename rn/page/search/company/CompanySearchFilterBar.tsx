/*
 * Shows the filter tabs over a list of companies, keeps their store and tells the owner the
 * resulting query. A tap on a tab records it, opens it in the store and shows the popup. A choice
 * comes back through `choose`, which writes it to the store, closes the popup and hands the new
 * query to `onChange`. A new `headerKey` clears the choices without calling `onChange`, so the
 * owner has to begin a new word with an unfiltered query itself.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FilterTabRow } from '@/components/picker/FilterTabRow'
import { usePageContext } from '@/core/page/PageContext'
import { ping_by_key } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { CompanyFilterModal } from '@/page/search/company/CompanyFilterModal'
import {
  type CompanyFilterChoice,
  type CompanyFilterKind,
  CompanySearchFilterStore,
} from '@/page/search/company/CompanySearchFilterStore'

interface CompanySearchFilterBarProps {
  /** Another one with each word: then nothing is chosen any more. */
  headerKey: string
  sid: string
  searchText: string
  frm?: string
  /**
   * Gets the query once after mounting, before anything is chosen.
   */
  onInit?: (query: object) => void
  /**
   * Gets the whole query after each choice, not just the field that changed.
   */
  onChange?: (query: object) => void
}

const { Row } = makeParts(tokens => ({ Row: view({ flexDirection: 'row', backgroundColor: tokens['bg-card'] }) }))

/** What the records call the tabs. */
const MODAL_PING_MAPS: Record<CompanyFilterKind, string> = {
  sortby: 'sort',
  locals: 'local',
  profession: 'profession',
  compsize: 'company_scale',
}

/** The tabs of filters over a list of companies. */
export const CompanySearchFilterBar = observer(function CompanySearchFilterBar({
  headerKey,
  sid,
  searchText,
  frm,
  onInit,
  onChange,
}: CompanySearchFilterBarProps) {
  const { auth_info = {} } = usePageContext()
  const [store] = useState(() => new CompanySearchFilterStore())
  const [isOpen, setOpen] = useState(false)
  // The action is 0 when a tab is shown and 1 when it is tapped.
  const record = (kind: CompanyFilterKind, action: number) =>
    ping_by_key('search_filter_click', { sid, query: searchText, frm, type: MODAL_PING_MAPS[kind], action })

  // The store needs the user's data first, because asking for the options reads it. The query is
  // handed on without waiting for the options.
  const begin = useEffectEvent(() => {
    store.setAuthInfo(auth_info)
    store.setOptions()
    onInit?.(store.getSearchQuery())
  })
  // Runs once: later changes of the user's data or of `onInit` do not load the options again.
  useEffect(() => begin(), [])
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each new word
  useEffect(() => {
    // An open popup belongs to the former word, so it closes along with the choices. This also
    // runs on mounting, where there is nothing to clear yet.
    setOpen(false)
    store.clearAll()
  }, [store, headerKey])

  /** A bar that waits for a word is recorded with the first one. */
  const waits = useRef(false)
  // Lives as long as the bar, so the tabs are recorded as shown at most once, whatever words
  // follow.
  const isRecorded = useRef(false)
  const recordShow = useEffectEvent(() => {
    // Mounted with an empty word, the bar waits; the first word then records each tab with action
    // 0. Mounted with a word, it has not waited and records nothing here.
    if (searchText && waits.current && !isRecorded.current) {
      isRecorded.current = true
      for (const { value } of store.tab_data) record(value, 0)
    }
    // Set after the check, which needs to know how it was at the previous word.
    waits.current = !searchText
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each word
  useEffect(() => recordShow(), [searchText])

  // Shared by closing without a choice and by `choose`; the store has to hear of it as well as the
  // local state.
  const close = () => {
    setOpen(false)
    store.dismiss()
  }
  const choose = (kind: CompanyFilterKind, choice: CompanyFilterChoice) => {
    // Written before the query is read, or `onChange` would get the one from before the choice.
    store.updateModalResSource(kind, choice)
    close()
    onChange?.(store.getSearchQuery())
  }
  return (
    <Row>
      <FilterTabRow
        tabs={store.tab_data}
        onPress={({ value }) => {
          Keyboard.dismiss()
          record(value, 1)
          // The store learns which tab is asked before the popup becomes visible, so title and
          // options match the tap.
          store.openModal(value)
          setOpen(true)
        }}
      />
      <CompanyFilterModal store={store} visible={isOpen} onChoose={choose} onClose={close} />
    </Row>
  )
})
