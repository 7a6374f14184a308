import { computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { readAs } from '@/core/record/record'
import { answered } from '@/core/request/answered'
import { err_to_msg } from '@/core/request/RequestError'
import { changeRecord } from '@/core/store/sharedRecord'
import { trackEvent } from '@/core/tracking/trackEvent'
import { isSameId } from '@/core/util/isSameId'
import { getCommunityIdentity } from '@/page/content/publish/getCommunityIdentity'
import { newPosts } from '@/page/content/publish/queue/newPosts'
import {
  followTopicApi,
  getAiProduct,
  getTopicHeaderApi,
  inviteMyTopicApi,
} from '@/page/content/topic/api/globalTopicApi'
import { topicFollowed } from '@/page/content/topic/api/topicEvents'
import { addTopicFeedChangeListener, type TopicFeedsReply } from '@/page/content/topic/api/topicFeedApi'
import { type AiProduct, aiProduct } from '@/page/content/topic/detail/AiProduct'
import { PublishTipType } from '@/page/content/topic/detail/PublishTipType'
import type { TopicRequest } from '@/page/content/topic/detail/topicRequest'
import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'
import { getTopicWebcid } from '@/page/record/topic/getTopicWebcid'

/** With fewer posts nobody is invited. */
const leastPosts = 3

/** What stands above the posts of a topic, and what the member can do to it. */
export class GlobalTopicDetailStore {
  $request_extra: TopicRequest = {}
  $status: LoadStatus = 'loading'
  /** Why the topic could not be loaded. */
  $error_msg = ''
  $header_data: GlobalTopicHeaderData = {}
  $publishTipVisible = false
  $publishTipType = PublishTipType.first
  /** The first page of its posts. */
  $init_data?: TopicFeedsReply = undefined
  /** Under which name the member writes, where the deployment sets that. */
  $cmty_identity: unknown = undefined
  $ai_product_data?: AiProduct = undefined
  private isFollowing = false
  private isInviting = false
  private loads = 0

  constructor() {
    makeObservable(this, {
      $status: observable,
      $error_msg: observable,
      $header_data: observableRef,
      $publishTipVisible: observable,
      $publishTipType: observable,
      $init_data: observableRef,
      $cmty_identity: observableRef,
      $ai_product_data: observableRef,
      webcid: computed,
      isMoneyTopic: computed,
    })
  }

  /** The topic as the editor names it. */
  get $gossip_topics() {
    const { topic_desc, top_gids, feed_count: feed_cnt, id, topic_name: name, circle_type } = this.$header_data
    return [{ topic_desc, top_gids, feed_cnt, id, name, circle_type }]
  }

  /** Of the company in whose circle the topic lies. */
  get webcid() {
    return getTopicWebcid(this.$header_data)
  }

  /** Whoever writes there may win something. */
  get isMoneyTopic() {
    return this.$header_data.kind === 'money'
  }

  get punch_card_activity_info() {
    return this.$header_data.punch_card_activity_info
  }

  get user_punch_card_info() {
    return this.$header_data.user_punch_card_info
  }

  /** Follows what is done to the topic here and on other pages. Answers how to stop. */
  readonly listen = () => {
    const isNew = newPosts()
    return hearAll(
      topicFollowed.hear(({ id, is_followed }) => {
        // The page that was tapped knows already.
        if (this.isThis(id) && is_followed !== this.$header_data.is_followed) this.change({ is_followed })
      }),
      addTopicFeedChangeListener(({ id, action, feed }) => {
        if (this.isThis(id) && action === 'remove' && feed && isNew(feed)) this.count(-1)
      }).remove,
    )
  }

  readonly isThis = (id: unknown) => isSameId(id, this.$header_data.id)

  /** Loads all but the posts. */
  readonly setRequestExtra = async (extra: TopicRequest) => {
    this.$request_extra = extra
    this.loads += 1
    const take = this.unlessOvertaken()
    this.set({ $status: 'loading', $ai_product_data: undefined })
    try {
      const loaded = await Promise.all([this.get_header(), this.get_publish_config(), this.get_ai_product()])
      take({ $status: 'success' })
      return loaded
    } catch (error) {
      take({ $status: 'error', $error_msg: err_to_msg(error) })
    }
  }

  readonly get_header = async () => {
    const take = this.unlessOvertaken()
    const { data = {} } = await getTopicHeaderApi(this.$request_extra)
    take({ $header_data: data })
    return data
  }

  readonly get_publish_config = async () => {
    this.set({ $cmty_identity: await getCommunityIdentity() })
    return this.$cmty_identity
  }

  /** The page does without it where that fails. */
  readonly get_ai_product = async () => {
    const { ai_product, topic_id } = this.$request_extra
    if (Number(ai_product) !== 1 || !topic_id) return null
    const take = this.unlessOvertaken()
    try {
      const product = readAs(aiProduct)(answered(await getAiProduct({ topic_id })))
      take({ $ai_product_data: product })
      return product
    } catch {
      return null
    }
  }

  readonly setPublishTipVisible = (visible = true) => {
    if (visible !== this.$publishTipVisible) this.set({ $publishTipVisible: visible })
  }

  /** Hears of each page of posts. The first one says how much the topic needs another post. */
  readonly onLoadList = (reply: TopicFeedsReply) => {
    if (this.$init_data) return
    this.set({ $init_data: reply })
    if (this.$publishTipVisible) return
    const { total_feed_count: count = 0 } = reply
    if (count <= 5) this.set({ $publishTipType: PublishTipType.first, $publishTipVisible: true })
    else this.set({ $publishTipType: count < 15 ? PublishTipType.none : PublishTipType.afterReading })
  }

  /** A post of the member has come into the topic. */
  readonly onAddAFeed = () => this.count(1)

  /** The member has written enough on this day. */
  readonly punchSuccess = (date: string) => {
    const { punch_card_dates: dates = [] } = this.user_punch_card_info ?? {}
    if (!dates.includes(date)) this.change({ user_punch_card_info: { punch_card_dates: [...dates, date] } })
  }

  readonly toggleFollow = async () => {
    const { id = '', d_id, is_followed } = this.$header_data
    const follow = !is_followed
    if (this.isFollowing) return
    this.isFollowing = true
    try {
      // After an expired login there is no answer.
      if (!(await followTopicApi(follow, id))) return
    } catch {
      toast('操作失败～')
      return
    } finally {
      this.isFollowing = false
    }
    trackEvent('topic_detail_page_follow', { global_topic_id: d_id, action: follow ? 'follow' : 'cancel' })
    toast(follow ? '关注成功' : '取消成功')
    this.change({ is_followed: follow })
    if (follow) this.set({ $publishTipType: PublishTipType.followed, $publishTipVisible: true })
  }

  /** Asks many members to take part in the member's own topic. */
  readonly inviteParticipants = ({ openPublish }: { openPublish: () => void }) => {
    const { owner, feed_count = 0 } = this.$header_data
    if (!owner) return
    if (owner.invited) return toast('已邀请1万用户参与')
    const cancel = { text: '取消' }
    if (feed_count < leastPosts)
      return showDialog(
        '',
        `话题下至少要有3条帖子，才可使用「邀请参与」功能，邀请1万名相关用户参与话题\n目前差${leastPosts - feed_count}条`,
        [cancel, { text: '去发布', onPress: openPublish }],
      )
    showDialog('', '使用「邀请参与」，将邀请1万名相关用户参与话题', [
      cancel,
      { text: '现在邀请', onPress: this.invite },
    ])
  }

  private readonly invite = async () => {
    // The button stays until it has worked.
    if (this.isInviting) return
    this.isInviting = true
    // A failure says nothing.
    const reply = await inviteMyTopicApi(this.$header_data.id).catch(() => undefined)
    this.isInviting = false
    if (!reply) return
    toast('邀请成功')
    this.change({ owner: { ...this.$header_data.owner, invited: 1 } })
  }

  private count(more: number) {
    this.change({ feed_count: Math.max(0, (this.$header_data.feed_count ?? 0) + more) })
  }

  private change(fields: GlobalTopicHeaderData) {
    changeRecord(this.$header_data, header => Object.assign(header, fields))
  }

  /** For answers: they count only as long as no other load has begun. */
  private unlessOvertaken() {
    const { loads } = this
    return (fields: Partial<GlobalTopicDetailStore>) => {
      if (loads === this.loads) this.set(fields)
    }
  }

  private set(fields: Partial<GlobalTopicDetailStore>) {
    runInAction(() => Object.assign(this, fields))
  }
}
