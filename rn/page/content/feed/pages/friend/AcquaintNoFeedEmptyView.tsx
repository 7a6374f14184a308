/*
 * Fills the friend circle's tab when its friends have no posts, and reports that it was shown. The
 * text invites the member to post, but there is no button here.
 */
import { useEffect } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { FRIEND_FEED_EMPTY_TYPE } from '@/page/content/feed/pages/friend/friendFeedEmpty'
import { friendFeedEmptyParts } from '@/page/content/feed/pages/friend/friendFeedEmptyParts'
import quiet from '@/resource/kit/state/quiet.png'

const { Container, EmptyBanner, BannerIcon, BannerTipText } = friendFeedEmptyParts

const top = { marginTop: 120 }

/** The friends in the circle have posted nothing yet. */
export function AcquaintNoFeedEmptyView() {
  const { req } = usePageContext()
  // Reporting in an effect counts one showing per mount; a plain redraw sends nothing, and only a
  // changed req would report again.
  useEffect(() => {
    const page_type = FRIEND_FEED_EMPTY_TYPE.ACQUAINT_NO_FEED
    ping({ event_name: 'network_feed_list_empty_page_show', req, page_type })
  }, [req])
  return (
    <Container>
      <EmptyBanner style={top}>
        <BannerIcon source={quiet} />
        <BannerTipText>「好友圈」好友还未发布动态，内容的空白等你来填满，尝试发布你的第一条动态吧</BannerTipText>
      </EmptyBanner>
    </Container>
  )
}
