/*
 * Routes the page's navigation calls to the page stack, the workflows or the native screens.
 * Addresses go through the target helpers, web pages and screens are put on the stack directly,
 * and closing acts on a given `react_id` or on none. Data that may be JSON or plain text is read
 * with itself as the default.
 */
import { readJson, toJson } from '@/core/host/Json'
import type { NavigationMethods } from '@/core/host/methods/NavigationMethods'
import { appendParams } from '@/core/util/urls'
import type { HostParts } from '../HostParts'
import { openNative, openTarget } from '../openTarget'
import { type Destination, pageOptions, readTarget, webPage } from '../readTarget'

/**
 * A native screen counts as known only if its opening has a title. Other kinds of page count as
 * they are, and so does any further destination except another app.
 */
const isKnown = (destination: Destination) =>
  destination.kind === 'page'
    ? destination.opening.kind !== 'native' || Boolean(destination.opening.title)
    : destination.kind !== 'otherApp'

export function navigationMethods(host: HostParts): NavigationMethods {
  const { pages, workflows } = host

  return {
    open_schema(_react_id, target, done) {
      // `done` follows at once: it says that the call was taken, not that the opened page has
      // finished.
      openTarget(host, target)
      done()
    },
    open_schema_v2(_react_id, route, data, done) {
      openTarget(host, route, readJson<unknown>(data, data))
      done()
    },
    open_web: (address, title, _flag, data) => pages.open(webPage(address, title, readJson<unknown>(data, data))),
    open_web_with_data: (address, title, _flag, _empty, options) =>
      pages.open(webPage(address, title, readJson<unknown>(options, options))),
    open_rn_page(page) {
      const req = readJson(page, { component: '' })
      // One record does three jobs: its component names the target, the whole of it is the
      // request, and the page options are drawn from it.
      pages.open({ kind: 'screen', target: req.component, req, ...pageOptions(req) })
    },

    is_support_schema(_react_id, route, answer) {
      answer(toJson({ support: Number(isKnown(readTarget(route))) }))
    },
    native_friends_filter(filter) {
      const { title, key } = readJson(filter, { title: '', key: '' })
      openNative(host, 'friends', { title, key })
    },
    isTopPage: (react_id, answer) => answer(toJson({ result: Number(pages.front?.react_id === react_id) })),

    close_self: react_id => pages.close(react_id),
    closePage: (react_id, animated) => pages.close(react_id, animated),
    close: () => pages.close(),

    startWorkflow(reactId, steps) {
      // Steps may be JSON text, a plain address or a list. Wrapping and flattening makes a list of
      // each: 'a' gives ['a'], and ['a', 'b'] stays as it is.
      const routes = typeof steps === 'string' ? readJson<unknown>(steps, steps) : steps
      workflows.start(reactId, [routes].flat().map(String))
    },
    finishWithResult: (react_id, result, code) => workflows.finish(react_id, result, code),
    routeForResult(route, closelast, done) {
      // This close names no page, so it has to come before the new one opens, which could
      // otherwise be the one that goes.
      if (closelast) pages.close()
      openTarget(host, route)
      done()
    },

    openFeedDetail(_react_id, feedText, options) {
      const feed = readJson<{ id?: number }>(feedText, {})
      const { keyboard } = readJson(options, { keyboard: 0 })
      // The id travels in the address and the whole record goes beside it as data.
      openTarget(host, appendParams('vornkelto://feeddetail', { id: feed.id, comment_if_need: keyboard }), { feed })
    },
    open_feed_detail: id => openNative(host, 'feeddetail', { id }),
    open_native_doc_reader: text => openNative(host, 'docreader', readJson<object>(text, {})),
    complain: (_react_id, type, complain_id, extra) => openNative(host, 'complain', { complain_id, type, extra }),
  }
}
