import type { LoadStatus } from '@/core/list/LoadStatus'
import type { PagesState } from '@/core/list/StorePages'

interface LoadingStore {
  /** Empty before the first load. Some say nothing while they show their cards either, and "fetching" for loading. */
  loading_status: LoadStatus | 'fetching' | ''
  loading_error_msg: string
}

/** How the loading of a list of stores stands, in the words of `StorePages`. */
export const pagesStateOf = (store: LoadingStore): PagesState => ({
  loadMoreStatus: 'success',
  get loaderStatus() {
    return store.loading_status === 'fetching' ? 'loading' : store.loading_status || 'success'
  },
  set loaderStatus(status) {
    if (status !== this.loaderStatus) store.loading_status = status
  },
  get loaderErrorMsg() {
    return store.loading_error_msg
  },
  set loaderErrorMsg(text) {
    store.loading_error_msg = text
  },
})
