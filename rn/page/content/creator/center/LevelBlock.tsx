/*
 * Shows the creator levels as tabs, each with the same rights, of which those unlocked at that
 * level are highlighted. The rights are kept in state here, and `useCreatorLevels` derives the
 * levels from them. A press on a right opens its sheet, and when the sheet reports an opening, the
 * right changes in that state and so in the tabs too.
 */
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { TabPage } from '@/page/content/creator/content/TabPage'
import { CreatorLevelSwiperItem } from '@/page/content/creator/level/CreatorLevelSwiperItem'
import type { CreatorRight } from '@/page/content/creator/level/CreatorRight'
import { CreatorRightItem } from '@/page/content/creator/level/CreatorRightItem'
import { useCreatorLevels } from '@/page/content/creator/level/useCreatorLevels'
import { RightSheet } from '@/page/content/creator/right/RightSheet'

interface Props {
  businessType: number
  level: number
  rights: readonly CreatorRight[]
}

/**
 * The height is worked out from the number of rows, not from the content. Two rows give 128 +
 * px2dpBy393(35) + 2 × (px2dpBy393(44) + 39), so a change to the height of an item has to be
 * repeated here.
 */
const { Card } = makeParts(tokens => ({
  Card: view(
    { marginTop: 8, borderRadius: 8, overflow: 'hidden', backgroundColor: tokens['bg-card'] },
    { rows: (rows: number) => ({ height: 128 + px2dpBy393(35) + rows * (px2dpBy393(44) + 39) }) },
  ),
}))

/**
 * The row count is rounded up: nine rights take three rows, the last with a single right.
 */
const rightsOfRow = 4

/** What creators may do, level by level. */
export function LevelBlock({ businessType, level, rights: given }: Props) {
  // `given` is only the starting value; rights passed in later don't replace this state while the
  // block stays mounted.
  const [rights, setRights] = useState(given)
  const [levels] = useCreatorLevels(rights)
  // Closing the sheet leaves this id set, so the sheet stays mounted and only its `visible`
  // changes.
  const [pressed, press] = useState<number>()
  const [isOpen, setOpen] = useState(false)
  // Looked up anew on each render, so the open sheet receives the changed right after `light`.
  const right = rights.find(({ id }) => id === pressed)

  const ask = (id: number) => {
    press(id)
    setOpen(true)
  }
  // Copies the pressed right with status 1 and keeps the others as they are; a new array is needed
  // for React to notice the change.
  const light = () => setRights(all => all.map(right => (right.id === pressed ? { ...right, status: 1 } : right)))
  return (
    <Card rows={Math.ceil(rights.length / rightsOfRow)}>
      <ScrollableTabView initialPage={level}>
        {levels.map(data => (
          <TabPage key={data.id} tabLabel={`LV${data.level}`}>
            <CreatorLevelSwiperItem data={data} currentLevel={level}>
              {rights.map(right => (
                <CreatorRightItem
                  key={right.id}
                  right={right}
                  isHighLight={data.unLockRightIds.includes(right.id)}
                  onRightPress={ask}
                />
              ))}
            </CreatorLevelSwiperItem>
          </TabPage>
        ))}
      </ScrollableTabView>
      {right ? (
        <RightSheet
          businessType={businessType}
          right={right}
          visible={isOpen}
          onOpened={light}
          onClose={() => setOpen(false)}
        />
      ) : null}
    </Card>
  )
}
