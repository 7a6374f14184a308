import { makeObservable, observable, observableRef } from 'mobx'
import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'
import type { FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { getThemePageApi, type HelpTheme } from '@/page/content/feed/pages/help/getThemePageApi'
import { serverPaths } from '@/page/post/actions/serverPaths'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'

/** The first page brings what stands around the posts. */
interface HelpEnvelope extends FeedEnvelope {
  theme?: HelpTheme
}

/** A theme and its posts. */
export class WorkplaceHelpStore extends ApiFeedListStore {
  /** Names the list, for its cards too. */
  page_tab = 'workplace_help'
  configData: HelpTheme = {}
  private mid?: string
  /** As pages know it that hand over the broadcasts they hear. */
  readonly handleActionToWebView = this.onActionToWebView

  constructor() {
    super()
    makeObservable(this, { page_tab: observable, configData: observableRef })
    this.setApi(serverPaths.themeFeeds)
  }

  /** The server has a theme for those who name none. */
  override onPrepareData(mid?: string) {
    super.onPrepareData()
    this.mid = mid
  }

  override async onRefreshData(params: FeedPageParams): Promise<HelpEnvelope> {
    const { mid } = this
    const feeds = super.onRefreshData({ mid, ...params })
    if (Number(params.page) > 0) return feeds
    const [envelope, { data: theme }] = await Promise.all([feeds, getThemePageApi({ mid })])
    return { ...envelope, theme }
  }

  override setFeedEnvelop(envelope: HelpEnvelope) {
    super.setFeedEnvelop(envelope)
    this.configData = envelope.theme ?? this.configData
    this.page_tab = this.configData.page_tab || this.page_tab
  }
}
