/*
 * Draws the bar above the talents: the title of the current entry, the filter button, the tabs and
 * the number of matches. The parent supplies the total and JdListStore the rest; the bar's own
 * state is only whether the filter sheet is open. The tabs call changeListType and the sheet calls
 * setSubscripeFilterSearch, so a choice changes the store and the observer draws the bar again.
 * FilterSheet works on a draft of the labels that the store does not see before confirmation.
 */
import { xor } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { IconPicture } from '@/components/icon/IconPicture'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useIsNewLook } from '@/page/recruit/card/TalentCardFrame'
import type { JdListStore } from '@/page/recruit/home/JdListStore'
import { LatestTabTip } from '@/page/recruit/home/tabTips'
import { openRecruiterPage } from '@/page/recruit/openRecruiterPage'
import { RecommendTabs } from '@/page/recruit/recommend/RecommendTabs'
import { getChosenLabels, jobFilterLabels } from '@/page/recruit/recommend/recommendFilters'
import { handleFormatCompanysToShort } from '@/page/recruit/talent/companyGroups'

interface Props {
  jds: JdListStore
  /** How many talents match. */
  total: number
  onOpenList: () => void
}

const { Ground, Line, Jd, Name, Action, Words, Tabs, Total, Sheet } = makeParts(tokens => ({
  Ground: view({ backgroundColor: tokens['bg-card'] }, { isNew: { backgroundColor: tokens['bg-page'] } }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 16, paddingTop: 12, paddingHorizontal: 16 }),
  Jd: touchable({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Name: text({ flexShrink: 1, fontSize: 17, fontWeight: '600', lineHeight: 24, color: tokens['common-primary'] }),
  Action: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2 }),
  Words: text(
    { fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] },
    { isOn: { color: tokens['common-blue'] } },
  ),
  Tabs: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingRight: 16 }),
  Total: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Sheet: view({ paddingTop: 8, paddingHorizontal: 20, paddingBottom: 20 }),
}))

/** Of the tab of those who have moved. */
const middleOfMoves = 130

/** What the talents below are for, and which of them are shown. It stays at the top. */
export const JdStickySection = observer(function JdStickySection({ jds, total, onOpenList }: Props) {
  const { tokens } = useTheme()
  const [isFiltering, setFiltering] = useState(false)
  // Without a current entry the defaults give an empty title and no tsid, so the edit button is
  // left out.
  const { currentJdInfo = {}, currentListType, subscripeFilter, showLatestTabTip, latestTabTip } = jds
  const { title = '', tsid } = currentJdInfo
  // Worked out from the store's filters at each draw, not kept as state here. Three chosen labels
  // make the button read 筛选 3 and turn it blue.
  const labels = getChosenLabels(subscripeFilter)
  const filterColor = labels.length > 0 ? tokens['common-blue'] : tokens['common-secondary']
  // Its button is drawn only when tsid is set, so the edit page gets the id of an existing choice.
  const handleEditSubscribe = () =>
    openRecruiterPage('jobs/b/job_talent_subscribe_edit', { fr: 'tab3', id: tsid }, { title: '编辑订阅' })
  return (
    <Ground isNew={useIsNewLook()}>
      <Line>
        <Jd accessibilityRole="button" hitSlop={8} onPress={onOpenList}>
          <Name numberOfLines={1}>{handleFormatCompanysToShort(title)}</Name>
          <IconPicture kind="down" size={12} color={tokens['common-secondary']} />
        </Jd>
        {tsid ? (
          <Action accessibilityRole="button" hitSlop={8} pressThrottle={500} onPress={handleEditSubscribe}>
            <Words>编辑</Words>
          </Action>
        ) : null}
        <Action accessibilityRole="button" hitSlop={8} onPress={() => setFiltering(true)}>
          <Words isOn={labels.length > 0}>{labels.length > 0 ? `筛选 ${labels.length}` : '筛选'}</Words>
          <IconPicture kind="down" size={10} color={filterColor} />
        </Action>
      </Line>
      <Tabs>
        <RecommendTabs
          tab={currentListType === 1 ? 'talentTrend' : 'talentList'}
          onTabClicked={tab => jds.changeListType(tab === 'talentTrend' ? 1 : 0)}
        />
        {total > 0 ? <Total>{total} 位匹配</Total> : null}
        {showLatestTabTip ? (
          <LatestTabTip tips={latestTabTip} middle={middleOfMoves} onClose={jds.closeLatestTabTip} />
        ) : null}
      </Tabs>
      <FilterSheet
        visible={isFiltering}
        labels={labels}
        onClose={() => setFiltering(false)}
        onChoose={jds.setSubscripeFilterSearch}
      />
    </Ground>
  )
})

interface SheetProps {
  visible: boolean
  /**
   * The filters in force, from which the draft starts.
   */
  labels: readonly string[]
  onClose: () => void
  /**
   * Gets the whole new selection, not just the labels that were toggled.
   */
  onChoose: (labels: readonly string[]) => void
}

/** It changes the list only when the recruiter confirms. */
function FilterSheet({ visible, labels, onClose, onChoose }: SheetProps) {
  // useState takes labels only at the first draw, and this component stays mounted while the sheet
  // is hidden. modalShow therefore copies the current labels in when the sheet is shown, which
  // also drops a draft that was closed without confirming. The reset button empties the draft
  // alone.
  const [chosen, choose] = useState(labels)
  // xor adds a label that is missing and removes one that is present: ['a', 'b'] with 'b' gives
  // ['a'], and with 'c' gives ['a', 'b', 'c'].
  const toggle = (label: string) => choose(xor(chosen, [label]))
  return (
    <PopupModal
      visible={visible}
      title="筛选人才"
      showTitleLine={false}
      cancelText="重置"
      okText="确定"
      modalShow={() => choose(labels)}
      onCancel={() => choose([])}
      onOk={() => {
        // This only sets isFiltering to false in the parent. The draft is untouched, so onChoose
        // still gets what was chosen.
        onClose()
        onChoose(chosen)
      }}
      onClose={onClose}
    >
      <Sheet>
        <ChoiceChips accessibilityLabel="筛选" options={jobFilterLabels} chosen={chosen} onToggle={toggle} />
      </Sheet>
    </PopupModal>
  )
}
