/*
 * Sends a target to whatever serves it. readTarget decides the kind, and the switch passes the
 * rest to the page stack, the log, the posts, the badges or an overlay. openNative writes a
 * vornkelto route and comes back through the same switch.
 */
import { appendParams } from '@/core/util/urls'
import type { HostParts } from './HostParts'
import { openEditor } from './methods/publishing'
import { readTarget } from './readTarget'
import { showImages } from './showImages'
import { showOutcomes } from './showOutcomes'

/** Opens a page that only the native application has. */
export const openNative = (host: HostParts, path: string, fields?: object) =>
  openTarget(host, appendParams(`vornkelto://${path}`, fields))

/** Opens an app route, a web address, or a registered screen's name with its query. */
export function openTarget(host: HostParts, target: string, data?: unknown) {
  const { pages, overlays, log, posts, badges, refresh } = host
  const destination = readTarget(target, data)
  switch (destination.kind) {
    case 'page':
      return pages.open(destination.opening)
    case 'home': {
      const wasOpen = pages.openTab(destination.opening, destination.anew)
      // A refresh is asked for only if openTab reports that the tab was open already.
      if (wasOpen && destination.refresh) refresh.ask()
      return
    }
    case 'ping':
      return log.add({ kind: 'track', title: destination.event, detail: destination.fields })
    case 'publish':
      return openEditor(host, destination.options)
    case 'unpublish':
      return posts.remove(destination.hash)
    case 'images':
      return showImages(overlays, destination.images, destination.index)
    case 'badges':
      // The circle is looked at first: a route with both circle_id and badges_type clears the
      // circle alone. With neither, tell is called in place of a clear.
      if (destination.circle) return badges.clearCircle(destination.circle)
      return destination.seen ? badges.clear(destination.seen) : badges.tell()
    case 'otherApp':
      return showOutcomes(overlays, '打开其他应用', target)
  }
}
