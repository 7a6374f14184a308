import { useAskedInFront } from '@/core/events/useAskedInFront'
import { toJson } from '@/core/host/Json'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { appendParams } from '@/core/util/urls'
import { useSelectSchool } from '@/page/content/circle/alumni/alumniState'
import { circlePublishAsked } from '@/page/content/circle/circleEvents'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'

/** What the editor offers beside the text, in its order. */
const toolbar = [1, 0, 2, 4, 3, 5]

/** Opens the editor for the circle of the selected school. Nothing for a school without one. */
export function useOpenPublisher() {
  const context = usePageContext()
  const { webcid, general_circle_id } = useSelectSchool() ?? {}
  if (!general_circle_id) return undefined
  return () => {
    const record = { webcid, general_circle_id: String(general_circle_id) }
    const params = {
      forbidden_switch: 1,
      target: publishTargets.AlumniCirclePublishTarget,
      toolbar,
      pub_users_source: 'school_pub_usernames',
      pub_extra: toJson(record),
      extra_infomation: toJson(record),
      ...record,
    }
    openSchemaThrottle(context, appendParams('vornkelto://postpub', params))
  }
}

/** The host's own publish button does the same. */
export function useObserverOpenPublisher() {
  const ifAllowed = useIfAllowed()
  const publish = useOpenPublisher()
  useAskedInFront(circlePublishAsked, () => publish && ifAllowed(publish)())
}
