/*
 * Lets the app open pages, close them and ask about them. Routes go through openTarget and may end
 * in something other than a page, while web addresses and screens named directly go straight to
 * the page stack. Closing is left to that stack, by react_id where the app gives one.
 */
import { readJson, toJson } from '@/core/host/Json'
import type { NavigationMethods } from '@/core/host/methods/NavigationMethods'
import type { HostParts } from './HostParts'
import { openTarget } from './openTarget'
import { pageOptions, readTarget, webPage } from './readTarget'
import { showOutcomes } from './showOutcomes'

export function navigationMethods(host: HostParts): NavigationMethods {
  const { pages, overlays, emit } = host

  return {
    open_schema(_react_id, target, done) {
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
      pages.open({ kind: 'screen', target: req.component, req, ...pageOptions(req) })
    },

    is_support_schema(_react_id, route, answer) {
      const destination = readTarget(route)
      const support = destination.kind !== 'page' || destination.opening.kind !== 'native'
      answer(toJson({ support: Number(support && destination.kind !== 'otherApp') }))
    },
    native_friends_filter(filter) {
      const { title, key } = readJson(filter, { title: '', key: '' })
      // URLSearchParams escapes the values, so a title with & or = in it cannot break up the
      // route.
      openTarget(host, `vornkelto://friends?${new URLSearchParams({ title, key })}`)
    },
    // With no page in front the comparison is with undefined, so a real id gets 0.
    isTopPage: (react_id, answer) => answer(toJson({ result: Number(pages.front?.react_id === react_id) })),

    close_self: react_id => pages.close(react_id),
    closePage: (react_id, animated) => pages.close(react_id, animated),
    close: () => pages.close(),

    startWorkflow(reactId, steps) {
      showOutcomes(overlays, '原生流程', JSON.stringify(steps), outcome => {
        // The app is told 'exception' for a failure; the other two outcomes keep their names.
        const status = { success: 'success', failure: 'exception', cancel: 'cancel' }[outcome]
        emit('Workflow_StatusChanged', { reactId, status })
      })
    },
    finishWithResult: react_id => pages.close(react_id),
  }
}
