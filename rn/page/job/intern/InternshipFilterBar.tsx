/*
 * Lets the member narrow the internship list by position, place, working time and salary. A tab
 * changes the position directly, everything else through a popup, of which one at most is open.
 * Each choice is written to the store as a whole new value and followed by a refresh, and the
 * labels are then drawn from what the store holds.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { FilterRowParts } from '@/components/picker/FilterRowParts'
import { OptionPickerPopup } from '@/components/picker/OptionPickerPopup'
import { listPopup } from '@/components/picker/popupHeight'
import { SearchSelectPopup } from '@/components/picker/SearchSelectPopup'
import { TwoLevelListPicker } from '@/components/picker/TwoLevelListPicker'
import { ScrollTextTabs } from '@/components/tab/ScrollTextTabs'
import { useTheme } from '@/components/theme/useTheme'
import type { InternshipJobListStore } from '@/page/job/intern/InternshipJobListStore'
import {
  DEFAULT_FIILTER,
  type FilterGroups,
  type FilterKey,
  handleSetLocals,
  type PositionOption,
  selectionOf,
  withChoice,
} from '@/page/job/intern/internshipFilters'
import { fetchPositions } from '@/page/job/intern/internshipRequests'

interface Props {
  store: InternshipJobListStore
}

const { FiltersRow, FilterButton, FilterText } = FilterRowParts
const { Head, Tabs, More, MoreText } = makeParts(tokens => ({
  Head: view({ backgroundColor: tokens['bg-card'] }),
  Tabs: view({ flexDirection: 'row', alignItems: 'center' }),
  More: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, height: 47, paddingHorizontal: 16 }),
  MoreText: text({ fontSize: 14, color: tokens['common-secondary'] }),
}))

const spaced = { gap: 3 }

/** Which internships are shown. */
export const InternshipFilterBar = observer(function InternshipFilterBar({ store }: Props) {
  const { tokens } = useTheme()
  const { selectPosition, selectData } = store
  // One value for all the popups, so opening one closes another. Undefined means that none is
  // open.
  const [modalType, openModal] = useState<FilterKey | 'position'>()
  const close = () => openModal(undefined)

  // Every choice made in a popup goes through here. The change comes before the refresh, so that
  // the list is asked for with the new choice and not the old one.
  const take = (change: () => void) => {
    // The second tap of a double tap finds the sheet on its way out.
    if (!modalType) return
    change()
    close()
    store.refresh()
  }
  // The tabs are built anew around the option: "运营" is among them and becomes active at 3, while
  // "后端开发" is not and takes the first place, at 0.
  const choosePosition = (option: PositionOption) => take(() => store.setSelectPosition(selectionOf(option)))
  // Takes all the groups, not just the changed one, so callers start from `selectData` and replace
  // a single key by `withChoice`.
  const choose = (groups: FilterGroups) => take(() => store.setSelectData(groups))
  const { locals } = selectData
  // For the two filters with a flat list; places have two levels and their own popup. It is called
  // as a function, because a component defined in here would be a new type on each render and lose
  // its state.
  const listOf = (key: 'worktimes' | 'salaries') => (
    <OptionPickerPopup
      title={selectData[key].title}
      visible={modalType === key}
      options={selectData[key].list}
      value={selectData[key].value}
      onChange={({ value }) => choose(withChoice(selectData, key, { value }))}
      onCancel={close}
    />
  )
  return (
    <Head>
      <Tabs>
        <ScrollTextTabs
          tabs={selectPosition.positionTabs.map(({ value, label }) => ({ id: value, name: label }))}
          activeTabIndex={selectPosition.activePositionTabIndex}
          clickItem={(_tab, index) => {
            // The tab handed over has just an id and a name, so the full option is looked up by
            // its index in the list that the tabs were made from.
            const position = selectPosition.positionTabs[index]
            // A tap on the active tab would load the same list again.
            if (!position || index === selectPosition.activePositionTabIndex) return
            // Unlike a choice from the popup this keeps the tabs as they are: with "后端开发" in the
            // first place, a tap on "AI" leaves it there to return to. It does not go through
            // `take`, which does nothing while no popup is open.
            store.setSelectPosition({ ...selectPosition, position, activePositionTabIndex: index })
            store.refresh()
          }}
          style={{ flex: 1 }}
        />
        <More onPress={() => openModal('position')}>
          <MoreText>更多</MoreText>
          <IconPicture kind="down" size={10} color={tokens['common-secondary']} />
        </More>
      </Tabs>
      <FiltersRow>
        {DEFAULT_FIILTER.map(({ name, key }) => {
          const { value, active } = selectData[key]
          // Once something is chosen the button shows that instead of the filter's name, such as
          // "杭州" for "城市".
          const label = active ? value : name
          return (
            <FilterButton key={key} hitSlop={6} style={spaced} onPress={() => openModal(key)}>
              <FilterText active={active}>{label}</FilterText>
              <IconPicture kind="down" size={10} color={tokens[active ? 'common-blue' : 'common-tertiary']} />
            </FilterButton>
          )
        })}
      </FiltersRow>
      <SearchSelectPopup
        single
        title="选择职位"
        searchPlaceholder="搜索职位"
        visible={modalType === 'position'}
        fetcher={fetchPositions}
        value={[selectPosition.position]}
        onSubmit={({ label }) => choosePosition({ value: label, label })}
        onCancel={close}
      />
      <PopupModal title={locals.title} visible={modalType === 'locals'} footer={null} style={listPopup} onClose={close}>
        <TwoLevelListPicker
          dataStore={locals.list}
          defaultActiveValue={{ l1: locals.province, l2: locals.city }}
          onL2Change={({ province, city }) =>
            choose(withChoice(selectData, 'locals', { province, city, value: handleSetLocals(province, city) }))
          }
        />
      </PopupModal>
      {listOf('worktimes')}
      {listOf('salaries')}
    </Head>
  )
})
