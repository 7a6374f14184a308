import type { LoadStatus } from '@/core/list/LoadStatus'
import type { RouteRecord } from '@/core/page/RouteRecord'
import type { CommentRoute } from '@/page/content/comment/commentRoute'
import type { FirstLevelStore } from '@/page/content/comment/store/FirstLevelStore'

/** What a page of all comments asks of its store, whatever the comments are on. */
export interface Level1Store extends FirstLevelStore {
  readonly loaderStatus: LoadStatus
  initFromRoute: (route: RouteRecord) => void
  /** What the page was opened with. */
  readonly query: CommentRoute
  /** How records name the page. */
  readonly shownAs: { content_type: 'feed' | 'gossip'; page_belong: string }
  /** What others learn when the page closes. */
  readonly exitNews: { tag: string }
  /** An article has no header to ask for. */
  readonly hasHeader: boolean
  readonly getDetailHeader: () => Promise<unknown>
  /** The header has come, and may say which names the content takes. */
  readonly takeRules: () => void
  /** Every list, card and page that shows the content takes its new number of comments. */
  readonly tellTotal: (total: number) => void
  /** Follows what other pages do. Answers how to stop. */
  readonly listen: () => () => void
}
