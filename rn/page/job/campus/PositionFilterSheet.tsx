/*
 * Lets the student pick positions, group by group, in a popup whose state lives in the store. Taps
 * change only the draft; the confirm action is what passes it on, and closing just hides the
 * sheet. Until the groups are there a loader takes their place, and its retry asks the store for
 * them again.
 */
import { observer } from 'mobx-react-lite'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { PopupModal } from '@/components/overlay/PopupModal'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text } from '@/components/parts/Part'
import { popupHeight } from '@/components/picker/popupHeight'
import { CAMPUS_POSITION_FILTER_LIMIT } from '@/page/job/campus/campusDirections'
import type { StageProps } from '@/page/job/campus/StageProps'
import { tellOutcome } from '@/page/job/campus/tellOutcome'

const { Groups, Hint } = makeParts(tokens => ({
  Groups: scrollView({ flex: 1 }),
  Hint: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** Narrows the jobs to a few directions. */
export const PositionFilterSheet = observer(function PositionFilterSheet({ store, actions }: StageProps) {
  // One draft serves all groups, so the count in the hint runs across them: two positions from one
  // group and one from another show as 已选 3.
  const { positionFilterVisible, positionFilterDraft: chosen, positionGroups, positionGroupsStatus } = store
  // The cancel button is used as a reset here. It empties the draft, and closeAfterCancel keeps
  // the sheet open so that a new choice can follow.
  return (
    <PopupModal
      title="岗位方向"
      visible={positionFilterVisible}
      cancelText="重置"
      closeAfterCancel={false}
      onCancel={store.resetPositionDraft}
      onOk={actions.confirmFilter}
      onClose={store.hidePositionFilter}
      style={{ height: popupHeight }}
    >
      {positionGroupsStatus === 'finished' ? (
        <Groups contentContainerStyle={{ gap: 24, padding: 16 }}>
          <Hint>{`已选 ${chosen.length}/${CAMPUS_POSITION_FILTER_LIMIT}`}</Hint>
          {positionGroups.map(({ title, positions }) => (
            <ChoiceChips
              key={title}
              title={title}
              options={positions.map(name => ({ value: name, label: name }))}
              chosen={chosen}
              onToggle={position => tellOutcome(actions.toggleFilter(position))}
            />
          ))}
        </Groups>
      ) : (
        <BlockLoader status={positionGroupsStatus} onErrorClick={store.loadPositionGroups} />
      )}
    </PopupModal>
  )
})
