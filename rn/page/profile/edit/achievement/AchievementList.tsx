/*
 * Shows entries of any type with an id as a list on a titled page, with an add button below when
 * onAdd is given. The caller owns the loading and passes its status beside the entries. The status
 * is drawn only in place of an empty list, so rows that are already there stay visible whatever
 * the status says, and a tap on an error goes back through onRetry.
 */
import type { ListRenderItem } from 'react-native'
import { Button } from '@/components/button/Button'
import { KTFlatList } from '@/components/list/KTFlatList'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props<Entry> {
  title: string
  status: LoadStatus
  entries: readonly Entry[]
  renderItem: ListRenderItem<Entry>
  onRetry: () => void
  /** For the owner. */
  onAdd?: () => void
}

/**
 * The foot stands below the list and not in it. Its bottom padding is at least 16: a calculated 0
 * gives 16, a calculated 34 gives 34.
 */
const { Foot } = makeParts(() => ({
  Foot: view({ paddingTop: 8, paddingHorizontal: 16, paddingBottom: Math.max(16, calcPaddingBottom()) }),
}))

/**
 * Entries without an id share the key "undefined", so a list can hold one of them at most before
 * keys clash.
 */
const keyOf = ({ id }: { id?: number | string }) => String(id)
/**
 * Made once outside the component, so the list gets the same style object on every render.
 */
const room = { paddingVertical: 8, paddingHorizontal: 16 }

/** All projects, or all certificates, of a member. */
export function AchievementList<Entry extends { id?: number | string }>({
  title,
  status,
  entries,
  renderItem,
  onRetry,
  onAdd,
}: Props<Entry>) {
  const { tokens } = useTheme()
  const add = useTapOnce(() => onAdd?.())
  return (
    <Page pageTitle={title} wrapperStyle={{ backgroundColor: tokens['bg-card'] }}>
      <KTFlatList
        data={entries}
        contentContainerStyle={room}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListEmptyComponent={<BlockLoader status={status} emptyText="还没有添加" onErrorClick={onRetry} />}
      />
      {onAdd ? (
        <Foot>
          <Button type="button_xl_block_blue_round" onClick={add}>
            添加
          </Button>
        </Foot>
      ) : null}
    </Page>
  )
}
