import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import type { PostCardStore } from '@/page/content/feed/cards/stores/PostCardStore'
import { PublishStatusView } from '@/page/content/publish/status/PublishStatusView'
import type { StoreCardProps } from '@/page/post/FeedCard'
import { HotListItem } from '@/page/post/HotListItem'
import { Rank } from '@/page/post/Rank'
import { TopTenContentStyles } from '@/styles/fragment/TopTenContentStyles'

export interface StorePostProps extends StoreCardProps<PostCardStore> {
  /** In a hot list: the post's place stands at its left, and what makes it hot at its right. */
  showTopTen?: boolean
  /** 0 is not given: each card has its own rule. */
  numberOfLines?: number
  /** Three pictures at most. */
  isHidden?: boolean
  /** Sends a failed post again. */
  rePublishFeed?: () => void
  /** The post is online, and has been said to be. */
  onPublishFinish?: () => void
  style?: StyleProp<ViewStyle>
}

type Given = 'dataStore' | 'idx' | 'showTopTen' | 'rePublishFeed' | 'onPublishFinish' | 'style'

interface Props extends Pick<StorePostProps, Given> {
  /** The card's own distance from what lies around it. */
  place: ViewStyle
  /** Lies over the upper right corner. Hot lists have none. */
  corner?: ReactNode
  children: ReactNode
}

const { Ground, HotRow, Place, HotInfo } = makeParts(tokens => ({
  Ground: view({ backgroundColor: tokens['bg-card'] }),
  HotRow: view({ flexDirection: 'row', paddingTop: 16, paddingLeft: 16 }),
  Place: view({ width: 28 }),
  HotInfo: part(HotListItem, { top: 26, right: 20 }),
}))

const { StyleContent } = TopTenContentStyles
const besidePlace = { flex: 1 }

/** How much of the window's width lies beside the content of a card in a hot list. */
export const besideHotContent = 60

/** A post with a card store stands in its list in one of two ways. */
export function StorePostFrame({ dataStore, idx, showTopTen, style, place, corner, children, ...publishing }: Props) {
  const { data: feed, styleData, local_task_target } = dataStore
  const content = (
    <>
      {local_task_target ? (
        <PublishStatusView
          rePublishFeed={publishing.rePublishFeed}
          local_task_status={feed.local_task_status}
          publish_error_msg={feed.publish_error_msg || feed.lcoal_task_error_str_key}
          publish_tip={feed.publish_tip}
          publish_progress={feed.publish_progress}
          id={feed.id}
          hash={feed.hash}
          onFinish={publishing.onPublishFinish}
        />
      ) : null}
      {children}
    </>
  )
  if (!showTopTen)
    return (
      <Ground>
        <Ground style={[place, style]}>
          {content}
          {corner}
        </Ground>
      </Ground>
    )
  return (
    <Ground>
      <HotRow>
        <Place>
          <Rank position={idx} />
        </Place>
        <StyleContent showTopTen style={[besidePlace, style]}>
          {content}
        </StyleContent>
      </HotRow>
      <HotInfo data={{ hot_info: feed.common?.hot_info, hot_type_card: styleData.hot_type_card }} idx={idx} />
    </Ground>
  )
}
