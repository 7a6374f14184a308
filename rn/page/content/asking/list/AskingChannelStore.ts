import { computed, makeObservable, observableRef, runInAction } from 'mobx'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import {
  type FilterNames,
  type FilterOptions,
  type FilterShortcut,
  type FilterValue,
  filterOptions,
  filterShortcuts,
  filterText,
  namesOfShortcut,
  noFilter,
} from '@/page/content/asking/list/askingFilter'
import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'
import type { FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { FeedListActionTopTab } from '@/page/content/feed/list/feedListActions'
import { type StyleAdEntry, styleAdBlock } from '@/page/record/ad/StyleAdBlock'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const entrance = record({ icon: text, title: text, desc: text, btn_text: text, target: text })
const headItem = record({ style45: entrance, style_ads: listOf(record({ style_ad: styleAdBlock })) })

/** The card that leads into the channel. */
export interface ChannelEntrance extends Shaped<typeof entrance> {}

interface ChannelEnvelope extends FeedEnvelope {
  topEntry?: ChannelEntrance
  adData?: readonly StyleAdEntry[]
}

/** The server sends what stands above the questions as items among them. */
export function takeHead({ feeds = [], ...envelope }: FeedEnvelope): ChannelEnvelope {
  const heads = feeds.map(item => headItem(item) ?? {})
  return {
    ...envelope,
    feeds: feeds.filter((_, at) => !heads[at]?.style45 && !heads[at]?.style_ads),
    topEntry: heads.find(({ style45 }) => style45)?.style45,
    adData: heads.find(({ style_ads }) => style_ads)?.style_ads,
  }
}

/** The channel does without filters that cannot be loaded. */
const askIfAny = <T>(path: string, shape: Shape<T>) =>
  kel_get(path)
    .then(readAs(shape))
    .catch((): Partial<T> => ({}))

/** How long a question that was just published says so. */
const publishedFor = 4000

/** Questions to the people of all companies. */
export class AskingChannelStore extends ApiFeedListStore {
  topEntry?: ChannelEntrance = undefined
  adData: readonly StyleAdEntry[] = []
  filter_tags: readonly FilterShortcut[] = []
  filter_option: FilterOptions = {}
  filter_value: FilterValue = noFilter
  private isFiltering = false
  protected override readonly emptyText = '内容为空'

  constructor() {
    super()
    // This path, and that of the options, are ours until the server's own are known.
    this.setApi('cooperation/asking_channel')
    makeObservable<AskingChannelStore, 'isFiltering'>(this, {
      topEntry: observableRef,
      adData: observableRef,
      filter_tags: observableRef,
      filter_option: observableRef,
      filter_value: observableRef,
      isFiltering: observableRef,
      shownTags: computed,
    })
  }

  get filter_text() {
    return filterText(this.filter_value)
  }

  get filter_tags_text() {
    return this.filter_tags.map(tag => filterText(namesOfShortcut(tag)))
  }

  /** What was chosen in the dialog stands before those that are offered, unless it is one of them. */
  get shownTags(): readonly FilterNames[] {
    const offered = this.filter_tags.map(namesOfShortcut)
    const isOwn = this.filter_text !== '' && !this.filter_tags_text.includes(this.filter_text)
    return isOwn ? [this.filter_value, ...offered] : offered
  }

  get filter_loading_status() {
    return this.isFiltering && this.loading_status === 'loading' ? 'loading' : 'idle'
  }

  override async onRefreshData(params: FeedPageParams): Promise<ChannelEnvelope> {
    // Its ids stand among the options. Without them the server would answer with all questions.
    if (this.filter_text && !this.filter_option.company) await this.fetchFilterTags()
    const { cid, tag_id } = this.filter_value
    return takeHead(await super.onRefreshData({ ...params, cid, tag_id }))
  }

  protected override onFirstPage({ topEntry = this.topEntry, adData = this.adData }: ChannelEnvelope) {
    Object.assign(this, { topEntry, adData, isFiltering: false })
  }

  /** The filters come along: after a failure, too. */
  override initData() {
    this.fetchFilterTags()
    return super.initData()
  }

  readonly fetchFilterTags = async () => {
    const [shortcuts, options] = await Promise.all([
      askIfAny('cooperation/get_explicit_filter_option', filterShortcuts),
      askIfAny('cooperation/get_asking_filter_option', filterOptions),
    ])
    runInAction(() => {
      this.filter_tags = shortcuts.tags ?? this.filter_tags
      this.filter_option = { ...this.filter_option, ...options }
      this.filter_value = this.withIds(this.filter_value)
    })
  }

  private withIds({ company, tag }: FilterNames): FilterValue {
    const { company: companies = [], tag: tags = [] } = this.filter_option
    const cid = companies.find(({ name }) => name === company)?.id
    const tag_id = tags.find(({ name }) => name === tag)?.id
    return { company, tag, cid, tag_id }
  }

  /** Shows other questions: the former ones must not stand under the new filter. */
  readonly setFilterValue = (names: FilterNames) => {
    runInAction(() => {
      this.filter_value = this.withIds(names)
      this.feeds = []
      this.isFiltering = true
    })
    return this.getData(FeedListActionTopTab)
  }

  /** Questions that the member has just published stand above the others. */
  readonly prependPublishTasks = ({ feeds, showTop }: { feeds: readonly FeedItem[]; showTop?: () => void }) => {
    showTop?.()
    const fresh = this.js2MobxFeeds(updateFeedEnvelopHash({ feeds: [...feeds] }).feeds)
    runInAction(() => (this.publish_task_list = [...fresh, ...this.publish_task_list]))
    setTimeout(() => this._onTaskSuccess(), publishedFor)
  }
}
