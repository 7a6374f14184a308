/*
 * Wraps one article in a pressable row, and puts above it its recommender, its column's author or
 * nobody. Pressing the row marks it as viewed in local state, which changes the title's colour and
 * brings up the tags below, and then opens the article. Showing, pressing and turning down a row
 * are reported through `record`, so these events carry the same basic fields.
 */
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { InView } from '@/core/exposure/InView'
import { usePageContext } from '@/core/page/PageContext'
import { pingbackV2 } from '@/core/tracking/ping'
import { logSchema } from '@/core/tracking/pingUrls'
import { ArticleBody } from '@/page/content/article/list/ArticleBody'
import { ArticleTags } from '@/page/content/article/list/ArticleTags'
import type { ArticleContent, HeadlineFeedItem } from '@/page/content/article/list/HeadlineFeedItem'
import { isGold, openArticleRow } from '@/page/content/article/list/openArticleRow'
import { RowPerson } from '@/page/content/article/list/RowPerson'

interface Props {
  feed: HeadlineFeedItem
  /** In the list. */
  pos: number
  /** Names the list. */
  from?: string
  onClick?: () => void
  /** The member does not want to see it. */
  showFeedback?: (feed: ArticleContent) => void
  hiddenBorder?: boolean
  /** What the list leaves free on each side. */
  paddingWidth?: number
}

const { Row } = makeParts(tokens => ({
  Row: touchable(
    {
      paddingVertical: 16,
      marginHorizontal: 15,
      borderBottomWidth: 0.5,
      borderColor: tokens['common-border'],
    },
    { hiddenBorder: { borderBottomWidth: 0 } },
  ),
}))

/** An article in a list, and who recommends it. */
export function ArticleFeedItem({
  feed: item,
  pos,
  from = 'headline',
  onClick,
  showFeedback,
  hiddenBorder,
  paddingWidth = 0,
}: Props) {
  const context = usePageContext()
  // Belongs to the mounted row alone: a row that is mounted anew starts as not viewed, even if its
  // article was opened before.
  const [viewed, setViewed] = useState(false)
  const { fid, feed } = item
  // Must stay below the hooks, since an item may gain or lose its content between renders and
  // React needs the same hooks each time.
  if (!feed) return null

  // The empty defaults let the code below read names and ids without further checks; a person
  // without a name is not drawn.
  const { peer_rec = {}, column = {}, logo_imgs, is_follow, userRecTag } = feed.rec_info ?? {}
  // Only type 33 is reported as an article, so type 52 goes out as a column. `click_area` is added
  // only when given, which leaves the key out of the show event.
  const record = (event: string, click_area?: string) =>
    pingbackV2(event, {
      context,
      recuid: peer_rec.uid ?? '',
      recnum: peer_rec.rec_num,
      feed_id: fid,
      feed_pos: pos,
      feed_type: feed.type === 33 ? 'article' : 'column',
      is_follow: Boolean(is_follow),
      good_rec: isGold(peer_rec),
      from,
      ...(click_area && { click_area }),
    })

  // The caller's `onClick` and both click reports run before the article is opened.
  const gotoArticleDetail = () => {
    setViewed(true)
    onClick?.()
    logSchema('', feed.config?.click_pings)
    record('headline_feed_click', 'content')
    openArticleRow(context, item, from)
  }
  // Handed on only when the list gave `showFeedback`; otherwise the footer gets undefined and
  // draws no close button.
  const closeArticleItem = () => {
    showFeedback?.(feed)
    record('headline_feed_click', 'feedback')
  }
  // A named recommender settles who stands above the article: for "friend1" nobody does, and the
  // column's author is not tried instead. The author appears only when no recommender has a name,
  // `is_column` is set and there are no logos.
  return (
    <InView once onShow={() => record('headline_feed_show')}>
      <Row
        accessibilityRole="none"
        activeOpacity={0.9}
        pressThrottle={800}
        hiddenBorder={hiddenBorder}
        onPress={gotoArticleDetail}
      >
        {peer_rec.name ? (
          peer_rec.egroup === 'friend1' ? null : (
            <RowPerson person={peer_rec} does="推荐" tab="recomm" />
          )
        ) : column.is_column && !logo_imgs?.length ? (
          <RowPerson person={column} does="发布了专栏" tab="column" />
        ) : null}
        <ArticleBody
          feed={feed}
          viewed={viewed}
          paddingWidth={paddingWidth}
          onClose={showFeedback && closeArticleItem}
        />
        {viewed ? <ArticleTags lead="搜索" tags={feed.company_tags} /> : null}
        {viewed && userRecTag ? <ArticleTags lead={userRecTag.tips} tags={[userRecTag]} /> : null}
      </Row>
    </InView>
  )
}
