/*
 * Shows a member's works in two columns and fetches further pages as the end comes near. The pages
 * are laid flat for the list, while their number and the last one decide whether another is asked
 * for. An error shows below the works if there are some, and in their place if there are none.
 */
import { Dimensions } from 'react-native'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { KTFlatList } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ContactDetailCache } from '@/page/person/data/ContactDetailCache'
import { type Atlas, failedWorks, useFetchAtlasListInfinite } from '@/page/person/data/useFetchAtlasList'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { addWork } from '@/page/profile/achievement/addWork'
import { useAtlasListPageSync } from '@/page/profile/achievement/useAtlasListPageSync'
import { WorkCard } from '@/page/profile/achievement/WorkCard'
import { listStatus } from '@/page/profile/edit/achievement/listStatus'

const keyOf = ({ uuid }: Atlas) => String(uuid)
const drawWork = ({ item }: { item: Atlas }) => <WorkCard work={item} width={cardWidth} />
const room = { gap: 16, padding: 16 }
const columns = { gap: 12 }
/**
 * Two cards, the gap between them and the room at both sides fill the window: at 375 wide, (375 -
 * 32 - 12) / 2 gives 165.5.
 */
const cardWidth = (Dimensions.get('window').width - 2 * room.padding - columns.gap) / 2

function Works() {
  const { tokens } = useTheme()
  // Equal ids mean that the viewer looks at their own works, and just then the button for adding
  // stands in the bar.
  const { dstu, self_uid } = getUIDInfoFromContext(usePageContext())
  const asked = useFetchAtlasListInfinite()
  // `size` is how many pages are wanted, `pages` what has come so far.
  const { data: pages = [], size, setSize } = asked
  const works = pages.flat()
  // An empty last page marks the end. With no page yet this is undefined === 0, thus false.
  const isComplete = pages.at(-1)?.length === 0
  // A failed page can also come as data. It is found by identity, so it must be the very
  // `failedWorks` array and not a copy.
  const error = asked.error ?? pages.includes(failedWorks)
  const add = useTapOnce(addWork)
  useAtlasListPageSync()
  // At the end of the list the next page is wanted just if the last one has come: with 2 pages and
  // size 2 it becomes 3, and while the third is on its way, 3 > 2 stops further calls.
  return (
    <Page
      wrapperStyle={{ backgroundColor: tokens['bg-card'] }}
      CustomTitleBar={
        <TitleBar
          title="作品"
          rightComponent={dstu === self_uid ? <RightButton onPress={add}>添加</RightButton> : null}
        />
      }
    >
      <KTFlatList
        data={works}
        numColumns={2}
        columnWrapperStyle={columns}
        contentContainerStyle={room}
        keyExtractor={keyOf}
        renderItem={drawWork}
        onEndReached={() => void (isComplete || size > pages.length || setSize(size + 1))}
        ListFooterComponent={
          error && works.length > 0 ? (
            <FooterLoader status="error" errorText="加载失败，点击重试" onErrorClick={() => asked.mutate()} />
          ) : null
        }
        ListEmptyComponent={
          <BlockLoader
            status={listStatus(error ? undefined : asked.data && works, error)}
            emptyText="还没有作品"
            onErrorClick={() => asked.mutate()}
          />
        }
      />
    </Page>
  )
}

/** All works of a member. */
export default function WorkListPage() {
  // The hooks of `Works` need `ContactDetailCache` above them, hence the two components.
  return (
    <ContactDetailCache>
      <Works />
    </ContactDetailCache>
  )
}
