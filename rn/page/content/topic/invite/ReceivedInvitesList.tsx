/*
 * Loads the member's invitations by cursor and reports which of them were seen. usePagedList feeds
 * getInvites the cursor that the previous call returned, and PagedFlatList draws the pages. Each
 * row sits in an ExposureTracker, whose record takes the parameters of the surrounding
 * ExposureContainer and adds the invitation's id.
 */
import type { ListRenderItemInfo } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { usePagedList } from '@/core/list/usePagedList'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'
import { InviteNoticeItem } from '@/page/content/notice/interaction/InviteNoticeItem'
import { getListApi, saveExposeApi } from '@/page/content/topic/api/inviteApi'

interface Props {
  /** Go into each of the list's tracking records. */
  commonTrackParams?: Record<string, unknown>
}

const { Ground } = makeParts(tokens => ({ Ground: view({ flex: 1, backgroundColor: tokens['bg-card'] }) }))

/** The next page begins after the last invitation. */
async function getInvites(before_id: number | string) {
  // The default keeps the lookup of the last entry working when the reply has no data.
  const { data: list = [], remain } = await getListApi({ before_id })
  // If the last id is 41, the next call asks for what comes before 41. An empty page, or a last
  // entry without id, leaves the cursor where it was.
  return [{ list, remain }, (list.at(-1)?.id ?? before_id) as number] as const
}

/**
 * Serves as both list key and exposure key. An invitation may lack an id, and then its uuid tells
 * it apart.
 */
const keyOf = ({ id, uuid }: InteractionNotice) => String(id ?? uuid)

/**
 * An invitation without id is still tracked, but it is not reported to the server, which could not
 * be told which one was seen.
 */
const renderInvite = ({ item }: ListRenderItemInfo<InteractionNotice>) => (
  <ExposureTracker
    once
    event="community_notice_sublist.invite.item"
    exposureKey={keyOf(item)}
    extra={inherited => ({ ...inherited, message_id: item.id })}
    // Nobody waits for it.
    onShow={() => item.id !== undefined && saveExposeApi(item.id).catch(() => {})}
  >
    <InviteNoticeItem itemData={item} />
  </ExposureTracker>
)

/** Who asks the member to write into a topic. */
export function ReceivedInvitesList({ commonTrackParams }: Props) {
  const invites = usePagedList({ fetcher: getInvites })
  return (
    <ExposureContainer exposureMode="scrollView" extra={commonTrackParams}>
      <Ground>
        <PagedFlatList pages={invites} keyExtractor={keyOf} renderItem={renderInvite} emptyText="还没有人邀请你" />
      </Ground>
    </ExposureContainer>
  )
}
