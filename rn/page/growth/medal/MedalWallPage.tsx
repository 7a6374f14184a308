/*
 * Shows the medals of all groups as one flat list, in which the title of a group and each line of
 * its medals are rows of their own. useMedalGroup supplies the wall, the animations and the
 * function that starts them; wallRows turns the wall into rows. A tap first changes the shared
 * record and then opens the medal's page.
 */
import { useCallback, useMemo } from 'react'
import { BackgroundTitleBar } from '@/components/bar/BackgroundTitleBar'
import { KTFlatList } from '@/components/list/KTFlatList'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { isIOS } from '@/core/device/isIOS'
import type { MedalItem } from '@/core/member/medalItem'
import { usePageContext } from '@/core/page/PageContext'
import { getResourceUri } from '@/core/share/getResourceUri'
import { changeRecord } from '@/core/store/sharedRecord'
import { themes } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { MedalWallHeader } from '@/page/growth/medal/MedalWallHeader'
import { MedalWallRow } from '@/page/growth/medal/MedalWallRow'
import { DEVICE_WIDTH, MEDAL_ITEM_WIDTH, night } from '@/page/growth/medal/medalSizes'
import { openPage } from '@/page/growth/medal/openPage'
import { useMedalGroup } from '@/page/growth/medal/useMedalGroup'
import { type WallRow, wallRows } from '@/page/growth/medal/wallRows'
import ground from '@/resource/growth/medal/wall.png'

const background = { uri: getResourceUri({ url: ground }), height: DEVICE_WIDTH }
const dark = { backgroundColor: night }
const content = { paddingTop: 8, paddingBottom: 30 }

const noMedals = <BlockLoader status="empty" emptyText="还没有徽章" />

const keyOf = ({ key }: WallRow) => key
/**
 * Adds up the styles of MedalWallRow and MedalCell. A title takes 16 + 24 + 16 = 56, and a line of
 * medals the picture plus 8 + 18 + 16 = 42. A name that wraps to a second line makes its row
 * higher, so this is a lower bound; it has to be changed together with those styles.
 */
const heightOf = ({ title }: WallRow) => (title === undefined ? MEDAL_ITEM_WIDTH + 42 : 56)

/** All medals by group: grey until the member has them. */
export default function MedalWallPage() {
  const { react_id } = usePageContext()
  const { wall, animeOf, startFadeInIfFirstGet } = useMedalGroup()
  const { data = {} } = wall
  // Worked out here and not inside the loader's callback, where a hook may not be called.
  const rows = useMemo(() => wallRows(data), [data])
  const open = useTapOnce((medal: MedalItem) => {
    // Goes through changeRecord, as the medal is shared with the cells that watch it.
    changeRecord(medal, () => {
      medal.new_status = 0
    })
    openPage(react_id, medal)
  })
  // The key is split off because it belongs to the list and is no prop of the row. A stable
  // function, together with stable animeOf and open, lets the memo of MedalWallRow skip rows that
  // have not changed.
  const renderRow = useCallback(
    ({ item: { key, ...row } }: { item: WallRow }) => <MedalWallRow {...row} animeOf={animeOf} onPress={open} />,
    [animeOf, open],
  )
  if (wall.status === 'error') {
    return <Page pageTitle="徽章墙" loaderStatus="error" loaderErrorTitle={wall.errorMsg} onErrorClick={wall.retry} />
  }
  return (
    <ThemeContext value={themes.dark}>
      <Page wrapperStyle={dark} CustomTitleBar={<BackgroundTitleBar title="徽章墙" background={background} />}>
        <RecordLoader record={wall}>
          {() => (
            <KTFlatList
              data={rows}
              keyExtractor={keyOf}
              renderItem={renderRow}
              leastHeight={heightOf}
              onMomentumScrollEnd={startFadeInIfFirstGet}
              // Elsewhere a drag always ends with a fling.
              onScrollEndDrag={isIOS() ? startFadeInIfFirstGet : undefined}
              contentContainerStyle={content}
              ListHeaderComponent={rows.length > 0 ? <MedalWallHeader {...data} /> : null}
              ListEmptyComponent={noMedals}
            />
          )}
        </RecordLoader>
      </Page>
    </ThemeContext>
  )
}
