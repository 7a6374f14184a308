/*
 * Feeds a two-column list with the pages of one tab and puts the member's fresh posts on top of
 * the left column. Both ways pass through prepareItems, which normalizes items before the
 * inherited filter reads them, so cardOf only has to cast. The tab's name goes out with each page
 * request and so must be set before the first load.
 */
import { runInAction } from 'mobx'
import { currentPage } from '@/core/page/currentPage'
import { compareVersion } from '@/core/version/compareVersion'
import { getAiTrendFeedListApi } from '@/page/content/feed/list/askWayFeeds'
import type { ColumnCard } from '@/page/content/feed/pages/waterfall/ColumnCard'
import { ColumnsStore } from '@/page/content/feed/pages/waterfall/ColumnsStore'
import {
  isAdFeed,
  normalizeAdFeed,
  normalizeFeedItem,
  normalizeVideo,
} from '@/page/content/feed/pages/waterfall/normalizeFeedItem'
import { emptyColumns } from '@/page/content/feed/pages/waterfall/placeInColumns'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** Anonymous posts about clever machines, with ads among them. */
export class AiTrendListStore extends ColumnsStore {
  /** Names the tab in requests. */
  pageName = ''

  readonly setPage = (name: string) => {
    this.pageName = name
  }

  /** Where the list's publish button leads; empty where the host cannot publish to it. */
  get publishSchema() {
    // A host below 6.7.2, such as 6.7.1, gets the empty string, and AiTrendPublishing then draws
    // no button.
    return compareVersion(currentPage.auth_info.version, '6.7.2') < 0
      ? ''
      : `vornkelto://postpub?target=${publishTargets.AiTrendPublishTarget}&forbidden_switch=true&fr=ai_feed_list`
  }

  /** The member has posted to this list: that stands first, if it has a picture. */
  readonly onPublishTaskSuccess = (posts: readonly FeedItem[]) => {
    // The reset places the posts into empty columns, so own holds none of the cards already shown.
    const {
      feedList,
      renderList: [own],
    } = this.handleFeedsData(posts, undefined, true)
    this.newcomers = [...feedList, ...this.newcomers]
    // Before the first page the list has no columns at all, hence the defaults.
    const [left = emptyColumns[0], right = emptyColumns[1]] = this.waterfallList
    // Height and data must grow together, since later pages are placed onto these columns: 300
    // over 1200 makes 1500.
    const withOwn = { totalHeight: own.totalHeight + left.totalHeight, data: [...own.data, ...left.data] }
    // Only the reference is observed, so the array is replaced rather than changed in place.
    runInAction(() => (this.waterfallList = [withOwn, right]))
  }

  readonly isAdFeed = isAdFeed
  readonly normalizeFeedItem = normalizeFeedItem
  readonly normalizeVideo = normalizeVideo
  readonly normalizeAdFeed = normalizeAdFeed

  protected override askPage(page: number, action: string) {
    return getAiTrendFeedListApi({ page, action, tab: this.pageName })
  }

  protected override prepareItems({ feeds = [], ...envelope }: FeedEnvelope, intake: FeedIntake) {
    return super.prepareItems({ ...envelope, feeds: feeds.map(item => normalizeFeedItem(item) as FeedItem) }, intake)
  }

  protected override cardOf(item: FeedItem) {
    return item as ColumnCard
  }

  /**
   * The first size with both sides set is used, so an img_list picture without a width falls back
   * to the video, then to pics.
   */
  protected override sizesOf(card: ColumnCard) {
    const [image] = card.img_list ?? []
    return [{ x: image?.width, y: image?.height }, ...super.sizesOf(card)]
  }
}
