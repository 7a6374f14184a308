/*
 * Shows the popup for the kind the store is at, in one of two frames. In a list, a tap goes
 * through `choose`, which writes to the cache and confirms at once. In a form, the chips write to
 * the cache and the button confirms. Both end in `handleOk`, which closes, confirms and hands the
 * new query to `onChange`; `handleClose` dismisses and reports nothing.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, type Ref, useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { type OverlayHandle, useOpen } from '@/components/overlay/useOpen'
import { BlockLoader } from '@/components/page/BlockLoader'
import { listPopup, popupHeight } from '@/components/picker/popupHeight'
import type { Entry } from '@/components/picker/readLevels'
import { SingleChoiceList } from '@/components/picker/SingleChoiceList'
import { TwoLevelListPicker } from '@/components/picker/TwoLevelListPicker'
import { CompanyFilter } from '@/page/job/filter/CompanyFilter'
import type { JobFilterKind, JobFilterModalStore } from '@/page/job/filter/JobFilterModalStore'
import type { JobFilterValues } from '@/page/job/filter/JobFilterValues'
import { PositionFilter } from '@/page/job/filter/PositionFilter'

interface Props {
  /** Opens it with what the store says. */
  ref?: Ref<OverlayHandle>
  dataStore: JobFilterModalStore
  onChange: (query: ReturnType<JobFilterModalStore['getSearchQuery']>) => void
}

/**
 * `l1` and `l2` name the keys under which the picker hands back its two entries, so they must
 * match the type given to it and what its `onL2Change` takes apart.
 */
const industryKeys = { name: 'name', value: 'value', l1: 'profession', l2: 'major' }
const tall = { maxHeight: popupHeight }

/** Asks by what a list of jobs is filtered. A choice counts once it is confirmed; one entry of a list confirms itself. */
export const JobFilterOptionModal = observer(function JobFilterOptionModal({ ref, dataStore, onChange }: Props) {
  const [visible, setVisible] = useOpen(ref)
  // A count, not a time: the chips need a different value at each reset, and adding one gives
  // that.
  const [resetTs, setReset] = useState(0)
  const { modal_type, modal_title, option_data, modal_res_source: chosen } = dataStore

  const handleClose = () => {
    setVisible(false)
    dataStore.dismiss()
  }
  const handleOk = () => {
    // The second tap of a double tap, while it leaves.
    if (!visible) return
    // The order matters: `getSearchQuery` reads the confirmed values, so asked before `confirm` it
    // would give the former query.
    setVisible(false)
    dataStore.confirm()
    onChange(dataStore.getSearchQuery())
  }
  // Clearing counts at once, without a further tap: the values go back, the chips follow by the
  // new count, and `handleOk` closes and reports the query.
  const handleOptionReset = (kind: JobFilterKind) => {
    dataStore.resetModalResSource(kind)
    setReset(count => count + 1)
    handleOk()
  }
  // The cache must hold the values before `handleOk` confirms it.
  const choose = (values: Partial<JobFilterValues>) => {
    dataStore.updateModalCache(dataStore.modal_cache_key, values)
    handleOk()
  }

  // Has no footer, as a tap on an entry confirms. Closing it otherwise drops the choice.
  const list = (content: ReactNode) => (
    <PopupModal visible={visible} title={modal_title} footer={null} style={listPopup} onClose={handleClose}>
      {content}
    </PopupModal>
  )
  // The cancel button clears the conditions and confirms that; leaving without a change goes
  // through `onClose`.
  const form = (kind: JobFilterKind, content: ReactNode) => (
    <PopupModal
      visible={visible}
      title={modal_title}
      cancelText="清空条件"
      style={tall}
      onCancel={() => handleOptionReset(kind)}
      onOk={handleOk}
      onClose={handleClose}
    >
      {content}
    </PopupModal>
  )
  // Comes before the kinds, so the pickers are not built without options. The list frame has no
  // button, so nothing can be confirmed while loading.
  if (!dataStore.isLoaded)
    return list(<BlockLoader status={dataStore.loaderStatus} onErrorClick={dataStore.setOptions} />)
  switch (modal_type) {
    case 'locals':
      return list(
        <TwoLevelListPicker
          dataStore={option_data.locals ?? []}
          defaultActiveValue={{ l1: chosen.province, l2: chosen.city }}
          onL2Change={choose}
        />,
      )
    // Names and values are both kept: `pf` and `mj` mark the chosen entries here, `profession` and
    // `major` give the tab its words. Values become text, whatever type the entry has.
    case 'profession':
      return list(
        <TwoLevelListPicker<{ profession: Entry; major: Entry }>
          isCbItem
          dataStore={option_data.profession ?? []}
          queryKeys={industryKeys}
          defaultActiveValue={{ l1: chosen.pf, l2: chosen.mj }}
          onL2Change={({ profession, major }) =>
            choose({
              profession: profession.name,
              pf: String(profession.value),
              major: major.name,
              mj: String(major.value),
            })
          }
        />,
      )
    case 'sortby':
      return list(
        <SingleChoiceList
          dataStore={option_data.sortby ?? []}
          defaultActiveValue={chosen.sortby}
          onChange={value => choose({ sortby: String(value) })}
        />,
      )
    // The forms get the store itself, since several choices gather in the cache before they are
    // confirmed.
    case 'compsize':
      return form(modal_type, <CompanyFilter dataStore={dataStore} resetTs={resetTs} />)
    case 'position':
    case 'new_position':
      return form(modal_type, <PositionFilter dataStore={dataStore} resetTs={resetTs} />)
    default:
      return null
  }
})
