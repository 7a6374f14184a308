/*
 * Shows the options of the open tab in a popup, or a loader until they have arrived. Order, place
 * and industry are chosen with one tap, which calls `onChoose` at once. Sizes are collected as a
 * draft in the store's modal cache and handed on only by the OK button, so only their tab has a
 * footer. The parent applies the choice and closes the popup; nothing here writes to the filters
 * that hold.
 */
import { observer } from 'mobx-react-lite'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { PopupModal } from '@/components/overlay/PopupModal'
import { BlockLoader } from '@/components/page/BlockLoader'
import { LevelColumns } from '@/components/picker/LevelColumns'
import { listPopup } from '@/components/picker/popupHeight'
import { everything, readLevels } from '@/components/picker/readLevels'
import type {
  CompanyFilterChoice,
  CompanyFilterKind,
  CompanySearchFilterStore,
} from '@/page/search/company/CompanySearchFilterStore'
import { FilterOptionList } from '@/page/search/company/FilterOptionList'

interface Props {
  store: CompanySearchFilterStore
  visible: boolean
  onChoose: (kind: CompanyFilterKind, choice: CompanyFilterChoice) => void
  onClose: () => void
}

/** Sizes are the only ones of which several may be chosen. */
const sizes = 'compsize'

/** What the open tab asks. */
export const CompanyFilterModal = observer(function CompanyFilterModal({ store, visible, onChoose, onClose }: Props) {
  const { modal_type, modal_title: title, modal_cache_data, modal_res_source, loaderStatus } = store
  // The draft wins over the sizes that hold. With one size in force and a second one added to the
  // draft, both chips are lit; without a draft the sizes in force are shown.
  const asked = modal_cache_data[sizes]?.company_scales ?? modal_res_source.company_scales
  const buttons = {
    cancelText: '重置',
    closeAfterCancel: false,
    // Resets only the draft, and `closeAfterCancel` keeps the popup open. The sizes in force stay
    // until OK is tapped.
    onCancel: () => store.updateModalCache(sizes, { company_scales: [everything] }),
    // The second tap of a double tap comes while it leaves.
    onOk: () => visible && onChoose(sizes, { company_scales: asked }),
  }
  return (
    <PopupModal
      title={title}
      visible={visible}
      {...(modal_type === sizes ? buttons : { footer: null, style: listPopup })}
      onClose={onClose}
    >
      {loaderStatus === 'success' ? (
        <Question
          store={store}
          sizes={asked}
          onChoose={choice => visible && modal_type && onChoose(modal_type, choice)}
        />
      ) : (
        <BlockLoader status={loaderStatus} onErrorClick={store.setOptions} />
      )}
    </PopupModal>
  )
})

interface QuestionProps {
  store: CompanySearchFilterStore
  sizes: readonly string[]
  onChoose: (choice: CompanyFilterChoice) => void
}

/**
 * Put before the loaded entries. Its single child of the same name gives the second column
 * something to choose too, so one choice lifts the restriction on both levels.
 */
const anywhere = { name: everything, items: [{ name: everything }] }

const Question = observer(function Question({ store, sizes: asked, onChoose }: QuestionProps) {
  // What is marked as chosen comes from the values in force, except for sizes, which come in as
  // `asked` with the draft already considered.
  const { modal_type, modal_res_source: chosen, option_data } = store
  // A list that the reply lacks becomes empty, so its tab shows no options of its own instead of
  // failing.
  const { sortby = [], locals = [], profession = [], company_scales = [] } = option_data
  switch (modal_type) {
    case 'sortby':
      return (
        <FilterOptionList
          type={modal_type}
          list={sortby}
          selected={sortby.find(({ value }) => value === chosen.sortby)}
          onChange={option => onChoose({ sortby: option })}
        />
      )
    // Places are known by name on both levels, and the names are all that is handed on.
    case 'locals':
      return (
        <LevelColumns
          levels={readLevels([anywhere, ...locals])}
          active={{ l1: chosen.province, l2: chosen.city }}
          onChoose={(province, city) => onChoose({ province: province.name, city: city.name })}
        />
      )
    // Industries are known by id, which `byId` tells `readLevels` to take as the value. Name and
    // id travel together because the tab needs the one and the request the other. The casts
    // convert nothing: a numeric id stays a number.
    case 'profession':
      return (
        <LevelColumns
          levels={readLevels([anywhere, ...profession], byId)}
          active={{ l1: chosen.profession_id, l2: chosen.major_id }}
          onChoose={(industry, branch) =>
            onChoose({
              profession: industry.name,
              profession_id: industry.value as string,
              major: branch.name,
              major_id: branch.value as string,
            })
          }
        />
      )
    // A toggle replaces the draft with a whole new list and leaves the popup open for the next
    // one.
    case 'compsize':
      return (
        <ChoiceChips
          style={inside}
          accessibilityLabel={store.modal_title}
          options={company_scales.map(({ name: label, value }) => ({ label, value }))}
          chosen={asked}
          onToggle={value => store.updateModalCache(sizes, { company_scales: toggled(asked, value) })}
        />
      )
    // No tab has been opened yet.
    default:
      return null
  }
})

/** No size, or all of them, restricts nothing. */
function toggled(chosen: readonly string[], value: string) {
  // `everything` never stands beside a size. From [everything], tapping A gives [A], and then B
  // gives [A, B]. Tapping A and B again empties the list, which becomes [everything]; tapping
  // `everything` itself drops all sizes at once.
  const others = chosen.filter(size => size !== everything && size !== value)
  const next = chosen.includes(value) ? others : [...others, value]
  return next.length === 0 || value === everything ? [everything] : next
}

const byId = { value: 'id' }
const inside = { padding: 16 }
