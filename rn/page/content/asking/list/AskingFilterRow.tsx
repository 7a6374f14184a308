/*
 * Offers the shortcuts of the store as pills and opens the dialog for other combinations. Pills
 * and dialog both end in the store's setFilterValue, which empties the feeds and asks again; the
 * observed values then come back as the active pill and the dialog's value. The visibility of the
 * dialog is the only state kept here.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { PillScrollTabBar } from '@/components/tab/PillScrollTabBar'
import { useTheme } from '@/components/theme/useTheme'
import { toJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import type { AskingChannelStore } from '@/page/content/asking/list/AskingChannelStore'
import { AskingFilterDialog } from '@/page/content/asking/list/AskingFilterDialog'
import { type FilterNames, filterText, noFilter } from '@/page/content/asking/list/askingFilter'

const { Row, Tags, Filter, Word } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center' }),
  Tags: view({ flex: 1 }),
  Filter: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, height: 44, paddingHorizontal: 14 }),
  Word: text({ fontSize: 13, color: tokens['common-secondary'] }),
}))

/** Filters that are offered at once, and the way to all others. */
export const AskingFilterRow = observer(function AskingFilterRow({ store }: { store: AskingChannelStore }) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  const [modalVisible, setModalVisible] = useState(false)
  const { shownTags, filter_text, filter_value, filter_option } = store
  // Same order as shownTags, so an index from the tab bar fits both. Without a filter filter_text
  // is empty, and indexOf gives -1 as long as no offered shortcut has an empty text.
  const texts = shownTags.map(filterText)
  const ping = (fields: object) => logV2(react_id, 'asking_filter', fields)

  const onFilterItemClick = (index: number) => {
    const value = shownTags[index]
    // Taps are ignored while a filter is loading, and so is an index without an entry.
    if (!value || store.filter_loading_status === 'loading') return
    // A tap on the one that is chosen takes it back.
    if (texts[index] === filter_text) return store.setFilterValue(noFilter)
    store.setFilterValue(value)
    ping({ type: 'tags', action: 'click', data: toJson(value) })
  }
  // Serves the dialog's cancel button: it closes the dialog and returns to all questions, rather
  // than only dropping the draft.
  const handleClear = () => {
    setModalVisible(false)
    store.setFilterValue(noFilter)
    ping({ type: 'modal', action: 'clear' })
  }
  // The choice need not be among the shortcuts. The store then puts it before them in shownTags,
  // so that an active pill can still show it.
  const handleOk = (value: FilterNames) => {
    setModalVisible(false)
    store.setFilterValue(value)
    ping({ type: 'modal', action: 'confirm', data: toJson(value) })
  }
  return (
    <Row>
      <Tags>
        <PillScrollTabBar tabs={texts} activeTab={texts.indexOf(filter_text)} goToPage={onFilterItemClick} />
      </Tags>
      <Filter accessibilityLabel="筛选" onPress={() => setModalVisible(true)}>
        <Word>筛选</Word>
        <IconPicture kind="down" size={10} color={tokens['common-secondary']} />
      </Filter>
      <AskingFilterDialog
        visible={modalVisible}
        options={filter_option}
        value={filter_value}
        handleOk={handleOk}
        handleClear={handleClear}
        onClose={() => setModalVisible(false)}
      />
    </Row>
  )
})
