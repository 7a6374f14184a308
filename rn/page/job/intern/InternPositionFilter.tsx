/*
 * Offers positions in a popup, narrowed by a search word, with exactly one chosen. Word, selection
 * and visibility live in the store: a tap on a chip changes the selection there, and the button
 * hands over to `confirmFilter`. The names are worked out anew on each render.
 */
import { uniq } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { SearchField } from '@/components/input/SearchField'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView } from '@/components/parts/Part'
import { popupHeight } from '@/components/picker/popupHeight'
import type { InternshipZoneStore } from '@/page/job/intern/InternshipZoneStore'
import { DEFAULT_POSITION } from '@/page/job/intern/internApi'

const { Positions } = makeParts(() => ({ Positions: scrollView({ flex: 1 }) }))

interface Props {
  store: InternshipZoneStore
}

/** Narrows the internships to one position: one of those that are offered, or any word. */
export const InternPositionFilter = observer(function InternPositionFilter({ store }: Props) {
  const { options, filterKeyword, selectedPosition } = store
  // A word of spaces alone counts as none, while the field itself keeps what was typed.
  const keyword = filterKeyword.trim()
  // Entries without a label are dropped, and so are those that mean all, for which the default
  // position is put first below.
  const offered = options.interest_options?.flatMap(({ label, is_all }) => (label && !is_all ? label : [])) ?? []
  const found = [DEFAULT_POSITION, ...offered].filter(name => name.toLowerCase().includes(keyword.toLowerCase()))
  // The typed word can be chosen even if it is not offered; if it is, `uniq` drops the second.
  // Without a word each name passes the filter, and the selection is added so that a position
  // typed earlier still has its chip.
  const names = keyword ? uniq([...found, keyword]) : uniq([...found, selectedPosition])
  return (
    <PopupModal
      title="选择职位"
      visible={store.filterVisible}
      singleBtn
      onOk={store.confirmFilter}
      onClose={store.closeFilter}
      style={{ height: popupHeight }}
    >
      <SearchField value={filterKeyword} onChangeText={store.setFilterKeyword} placeholder="搜索职位" />
      <Positions keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 16 }}>
        <ChoiceChips
          isSingle
          options={names.map(name => ({ value: name, label: name }))}
          chosen={[selectedPosition]}
          onToggle={store.selectPosition}
        />
      </Positions>
    </PopupModal>
  )
})
