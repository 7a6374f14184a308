import { makeObservable, observable, runInAction } from 'mobx'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { id } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'
import type { FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { type FeedEnvelope, feedEnvelope } from '@/page/record/feed/FeedEnvelope'

const position = record({ latest_id: id })

interface SpaceEnvelope extends FeedEnvelope, Shaped<typeof position> {}

/** A list page, and where it ends at its upper side. */
const spaceEnvelope: Shape<SpaceEnvelope> = value => position(feedEnvelope(value)) as SpaceEnvelope | undefined

const fixed = { count: 10, home_feed_list_style_6: 1, page_version: 9 }

/** What companies publish in their spaces. The next page begins between two posts. */
export class ConcernSpaceFeedStore extends ApiFeedListStore {
  /** Names the list in records. */
  page_tab = ''
  /** More pages follow while it is above 0. */
  remain_status = 0
  latest_id: SpaceEnvelope['latest_id'] = undefined
  protected override readonly emptyText = '暂无关注的企业空间'

  constructor() {
    super()
    makeObservable(this, { page_tab: observable, remain_status: observable })
  }

  readonly setPageTab = (tab: string) => runInAction(() => (this.page_tab = tab))

  /** Nothing that the list or its page asks for moves the place from which it goes on. */
  override onRefreshData(params: FeedPageParams): Promise<SpaceEnvelope> {
    const isNext = Number(params.page) > 0
    const { before_id, latest_id } = this
    const place = isNext ? { before_id, latest_id } : { before_id: null, latest_id: null }
    const query = { ...this.request_extra, ...fixed, ...params, ...place }
    return askWithFeedNews(() => kel_get(this.api, query).then(readAs(spaceEnvelope)))
  }

  override setFeedEnvelop(envelope: SpaceEnvelope) {
    super.setFeedEnvelop(envelope)
    this.takePlace(envelope)
  }

  override appendFeedEnvelop(envelope: SpaceEnvelope) {
    super.appendFeedEnvelop(envelope)
    this.takePlace(envelope)
  }

  private takePlace({ remain = 0, latest_id }: SpaceEnvelope) {
    Object.assign(this, { remain_status: remain, latest_id })
  }
}
