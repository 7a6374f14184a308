import type { HostParts } from './HostParts'
import { readTarget } from './readTarget'
import { showOutcomes } from './showOutcomes'

/** Opens an app route, a web address, or a registered screen's name with its query. */
export function openTarget({ pages, overlays, log }: HostParts, target: string, data?: unknown) {
  const destination = readTarget(target, data)
  switch (destination.kind) {
    case 'page':
      return pages.open(destination.opening)
    case 'home':
      return pages.closeToFirst()
    case 'ping':
      return log.add({ kind: 'track', title: destination.event, detail: destination.fields })
    case 'otherApp':
      return showOutcomes(overlays, '打开其他应用', target)
  }
}
