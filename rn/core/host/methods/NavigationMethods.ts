import type { Json } from '@/core/host/Json'

interface NativeDocument {
  file_id: string
  doc_url: string
  doc_name: string
  total_size: number | string
  uid2?: string
  pdf_preview_url?: string
}

export interface NavigationMethods {
  open_schema: (react_id: string, target: string, done: () => void) => void
  open_schema_v2: (react_id: string, route: string, data: Json<object>, done: () => void) => void
  open_web: (address: string, title: string, flag: boolean | 'fetch', data: Json<object> | null) => void
  open_web_with_data: (address: string, title: string, flag: boolean, empty: '', options: Json<object>) => void
  open_rn_page: (page: Json<{ component: string }>) => void
  is_support_schema: (react_id: string, route: string, answer: (text: Json<{ support: number }>) => void) => void
  native_friends_filter: (filter: Json<{ title: string; key: string }>) => void
  isTopPage: (react_id: string, answer: (text: Json<{ result: number }>) => void) => void
  close_self: (react_id: string) => void
  closePage: (react_id: string, animated?: boolean) => void
  close: () => void
  /** What the two values are is the host's business. The flag asks for "Workflow_StatusChanged" events. */
  startWorkflow: (react_id: string, steps: unknown, options: unknown, flag: boolean) => void
  /**
   * Ends the page, and hands the result to the flow or page that opened it. The code is 0 when the whole flow is
   * cancelled, 1 for a step that is done, 2 for one that was skipped.
   */
  finishWithResult: (react_id: string, result: Json<object>, code: number) => void
  routeForResult: (route: string, closelast: boolean, done: () => void) => void

  openFeedDetail: (react_id: string, feed: Json<object>, options: Json<{ keyboard: number }>) => void
  open_feed_detail: (id: string) => void
  open_native_doc_reader: (document: Json<NativeDocument>) => void
  /** Reports something to the network. The kind of content is 3 for a post of the feed. */
  complain: (react_id: string, kind: number, id: string, extra: string) => void
}
