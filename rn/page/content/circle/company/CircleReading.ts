/*
 * Turns reports of visible rows into three effects: whether the top topic card is in view, one
 * exposure record for each offer card, and the attempt to show the push guide. That attempt needs
 * two things in either order, a member who has come far enough down the list and a call of
 * `closeGuide`, so both paths end in the same check.
 */
import type { ViewToken } from 'react-native'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import { trackCompanyCircleOneKeyPublishShow } from '@/page/content/circle/item/trackOneKeyPublish'
import { sentKeyOf } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Entry extends FeedItem {
  card_type?: unknown
  task_id?: unknown
  circle_cid?: unknown
}

/** What the member has seen of the list decides which prompts come. */
export class CircleReading {
  private feedExposureCount = 0
  private guideAuthModalClosed = false
  private readonly exposedOneKeyPublishCards = new Set<string>()

  constructor(private readonly circle: CompanyCircleRootStore) {}

  readonly closeGuide = () => {
    this.guideAuthModalClosed = true
    this.askForNotifications()
  }

  readonly follow = ({ viewableItems }: { viewableItems: ViewToken<FeedItem>[] }) => {
    const isTopShown = viewableItems.some(
      ({ item, index }) => (item as Entry).card_type === 'top_topic_list' && index !== null,
    )
    this.circle.setTopTopicListCardIsViewable(isTopShown)
    for (const { item, index } of viewableItems) {
      this.feedExposureCount = Math.max(this.feedExposureCount, index ?? 0)
      this.trackOffer(item, index ?? 0)
    }
    this.askForNotifications()
  }

  /** A card that offers a ready-made post counts once for each list. */
  private trackOffer(item: Entry, index: number) {
    if (item.card_type !== 'company_circle_one_key_publish_card') return
    // Without a sent key, task, circle and position take its place: task 7 in circle 303 at index
    // 4 gives "7:303:4".
    const key = sentKeyOf(item) || [item.task_id, item.circle_cid, index].join(':')
    if (this.exposedOneKeyPublishCards.has(key)) return
    this.exposedOneKeyPublishCards.add(key)
    trackCompanyCircleOneKeyPublishShow(item, index)
  }

  private askForNotifications() {
    const { tipDialogue, needShowFreeVerifyModal, needShowFreeAuthTipModal } = this.circle
    const isAsked = tipDialogue || needShowFreeVerifyModal || needShowFreeAuthTipModal
    // Indexes count from 0, so the seventh row is the first that suffices; after indexes 2, 6 and
    // 1 the count stays at 6. Other prompts are checked here first because `tryShowPushGuideModal`
    // spends its single try even when it refuses.
    if (this.feedExposureCount > 5 && this.guideAuthModalClosed && !isAsked) this.circle.tryShowPushGuideModal()
  }
}
