import { runInAction } from 'mobx'
import type { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg } from '@/core/request/RequestError'
import type { FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { FeedListActionLoadMore } from '@/page/content/feed/list/feedListActions'
import type { FeedEnvelope } from '@/page/content/record/feed/FeedEnvelope'
import { updateFeedEnvelopHash } from '@/page/content/record/feed/FeedIntake'

/** A list of stores, as its view pages through it. */
export interface PagingStore {
  feeds: readonly unknown[]
  page: number
  loading_status: string
  loading_error_msg: string
  requests: ListRequests
  onRefreshData(params: FeedPageParams): Promise<FeedEnvelope | undefined>
  setFeedEnvelop(envelope: FeedEnvelope): void
  appendFeedEnvelop(envelope: FeedEnvelope): void
}

const ask = async (store: PagingStore, params: FeedPageParams & { page: number }) => ({
  ...updateFeedEnvelopHash(await store.onRefreshData(params)),
  page: params.page,
})

/** Loads the first page anew. Answers what to tell the member. */
export async function refreshFeeds(store: PagingStore, action: string) {
  try {
    const envelope = await store.requests.first(() => ask(store, { action, page: 0 }))
    if (!envelope) return ''
    const { feeds, total, pop_text } = envelope
    if (feeds.length > 0 || total === 0) store.setFeedEnvelop(envelope)
    endFirstLoad(store, 'empty')
    return feeds.length > 0 ? pop_text : '暂无新内容'
  } catch (error) {
    const text = err_to_msg(error, '加载失败')
    endFirstLoad(store, 'error', text)
    return text
  }
}

/** The store may have been loading its first page by itself, and that has given way to this one. */
function endFirstLoad(store: PagingStore, ofNone: LoadStatus, text = '') {
  if (store.loading_status !== 'loading') return
  runInAction(() => {
    store.loading_status = store.feeds.length > 0 ? 'success' : ofNone
    store.loading_error_msg = text
  })
}

/** Rejects when the page fails. */
export async function loadMoreFeeds(store: PagingStore) {
  const page = (Number(store.page) || 0) + 1
  const envelope = await store.requests.next(() => ask(store, { action: FeedListActionLoadMore, page }))
  if (envelope) store.appendFeedEnvelop(envelope)
}
