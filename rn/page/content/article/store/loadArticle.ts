/*
 * Fetches the article of a page and puts the outcome into the store. loadData moves the status
 * from 'loading' to 'idle' or 'error' and records how the opening went. Reloading and the extra
 * information leave that status alone, so a failure there does not turn an open article into an
 * error page.
 */
import { linkFields } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { besideRecord } from '@/core/list/besideRecord'
import type { ListRequests } from '@/core/list/ListRequests'
import type { PageContextValue } from '@/core/page/PageContext'
import { pingbackV2 } from '@/core/tracking/ping'
import type { ArticleFeed } from '@/page/content/article/ArticleFeed'
import { articleOpening, PROF_MODULE_DETAIL_OPEN } from '@/page/content/article/articleOpening'
import { askExtraInfo, fetchArticle } from '@/page/content/article/store/articleRequests'
import { articleStore } from '@/page/content/article/store/articleStore'
import { ERROR_CODE, getErrorType } from '@/page/record/feed/articleErrors'
import { deletedCode } from '@/page/record/feed/refusalCodes'

export const deletedText = '非常抱歉，原文已被删除'

/**
 * The details may stand on the error itself or one level down in json, which is preferred when it
 * is there.
 */
interface Failure {
  error_code?: number | string
  err_code?: number | string
  status?: number
  error_msg?: string
  msg?: string
  json?: Failure
}

function readFailure(error: unknown) {
  // Anything can be thrown. Object() turns null or undefined into an empty object, so the reads
  // below do not throw and the code ends up as NETWORK_ERR.
  const failure = Object(error) as Failure
  const said = failure.json ?? failure
  // The status is read from the outer object even when json is there: { status: 500, json: {
  // err_code: 7 } } gives '7', and without the err_code '500'. With ?? a code of 0 is kept, while
  // the message uses || so that an empty one gives way to the next.
  const code = String(said.error_code ?? said.err_code ?? failure.status ?? ERROR_CODE.NETWORK_ERR)
  const message = said.error_msg || said.msg || ''
  return { code, message: code === String(deletedCode) || message === '文章不存在' ? deletedText : message }
}

/** Loads the article of the page, and again after a failure. The caller says how it is shown meanwhile. */
export async function loadData(context: PageContextValue, { show_type }: { show_type: string }) {
  const { store } = context
  const { dispatch } = articleStore(context)
  dispatch('headline_detail_changeListStatus', 'loading')
  articleOpening.logGetDataBegin(PROF_MODULE_DETAIL_OPEN, store)
  const asked = Date.now()
  try {
    const reply = await fetchArticle(linkFields(context.req))
    // An answer without an article counts as a failure. This bare error has no code or msg, so the
    // page gets the status 'error' without a text, and NETWORK_ERR is logged.
    if (!reply.feed) throw new Error()
    pingbackV2('headline_article_mount', { context, fetch_time: Date.now() - asked })
    articleOpening.logGetDataEnd(PROF_MODULE_DETAIL_OPEN, store)
    // The article goes in before the status, so whoever sees 'idle' after this load finds it in
    // the store.
    dispatch('headline_detail_loadData', reply)
    dispatch('headline_detail_changeListStatus', 'idle')
  } catch (error) {
    articleOpening.logGetDataEndWithError(PROF_MODULE_DETAIL_OPEN, store, error)
    const { code: error_code, message } = readFailure(error)
    // The first action sets the status 'error' together with the text, so one dispatch is enough
    // in either case.
    if (message) dispatch('headline_detail_changeListStatusWithErrorMsg', message)
    else dispatch('headline_detail_changeListStatus', 'error')
    const record = { type: 'error', error_code, error_type: getErrorType(show_type), crtime: Date.now() }
    KeltoNative.log?.(toJson({ name: 'RN_HeadLineDetail', ...record }), false)
  }
}

/** Loads the article as it is by now. A failure leaves the page as it was; of several answers the latest counts. */
export const reloadDetail = (context: PageContextValue, requests: ListRequests) =>
  requests
    .first(
      () => fetchArticle(linkFields(context.req)),
      reply => reply.feed && articleStore(context).dispatch('headline_detail_pubsuccess', reply),
    )
    .catch(() => {})

/** Asks what the reader is to the author, again after each payment. Without it the page shows less. */
export const extraInfoOf = (context: PageContextValue) =>
  besideRecord(
    (feed: ArticleFeed) => askExtraInfo(linkFields(context.req), feed),
    extraInfo => extraInfo && articleStore(context).dispatch('headline_detail_loadExtraInfo', extraInfo),
  )
