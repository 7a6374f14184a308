import { difference, isEqual } from 'es-toolkit'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import type { TagRoute } from '@/page/person/tag/tagRoute'

// Web pages hear these answers too, and read some fields beside `data`.

/** For whoever has asked: they store the names themselves. */
export const answerTags = (tags: readonly string[], { source, react_id }: TagRoute) =>
  sendNativeBroadcast('broadcast_to_webview', { action: 'tag_select_result', source, data: { tags, react_id } })

/** The names are stored. */
export function tellTagsSaved(chosen: readonly string[], { source, tags: old = [] }: TagRoute) {
  const tags = [...chosen].sort()
  sendNativeBroadcast('broadcast_to_webview', {
    action: 'broadcast_tag_change',
    source,
    data: { tags },
    changed: !isEqual(tags, [...old].sort()),
    increase: difference(tags, old).length > 0,
  })
}
