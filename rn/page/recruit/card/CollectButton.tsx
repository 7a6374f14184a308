/*
 * Draws the button that opens the groups of a talent. Its icon, tint and label follow one fact,
 * whether the record has a group_name, and the list's facts supply the function that a press
 * calls. The card's look decides between two pairs of icons.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import { watchRecord } from '@/core/store/sharedRecord'
import { useIsNewLook } from '@/page/recruit/card/TalentCardFrame'
import { TalentCollectButton } from '@/page/recruit/card/talentCardParts'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'
import collect from '@/resource/recruit/card/collect.png'
import collected from '@/resource/recruit/card/collected.png'
import ribbon from '@/resource/recruit/card/ribbon.png'
import ribboned from '@/resource/recruit/card/ribboned.png'

const { Icon } = makeParts(tokens => ({
  Icon: image(
    { width: 12, height: 12, tintColor: tokens['common-primary'] },
    { isCollected: { tintColor: tokens['common-blue'] } },
  ),
}))

/** Puts a talent into groups of the talent bank, and shows whether they are in one. */
export const CollectButton = observer(function CollectButton({ item }: { item: TalentItem }) {
  // Read through watchRecord inside an observer, so a changed group can redraw the button. A
  // missing or empty name counts as being in no group.
  const isCollected = Boolean(watchRecord(item).group_name)
  const isNew = useIsNewLook()
  const { openGroups } = useTalentList().facts()
  // A list without openGroups gets no button. The return stands after the hooks, which React needs
  // in the same order on each render.
  if (!openGroups) return null
  const [empty, full] = isNew ? [collect, collected] : [ribbon, ribboned]
  return (
    <TalentCollectButton
      accessibilityRole="button"
      accessibilityLabel={isCollected ? '修改分组' : '加入人才库'}
      hitSlop={8}
      style={inRow}
      onPress={() => openGroups(item)}
    >
      <Icon source={isCollected ? full : empty} isCollected={isCollected} />
    </TalentCollectButton>
  )
})

// The row of a card's actions has gaps of its own.
const inRow = { marginRight: 0 }
