import { useEffect, useRef, useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { useRecord } from '@/core/list/useRecord'
import { showDialog } from '@/core/message/showDialog'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type Changed, loadSkillTags } from '@/page/person/tag/loadSkillTags'
import { readTagRoute } from '@/page/person/tag/tagRoute'
import { type RecordTags, useConfirmTags } from '@/page/profile/edit/tag/useConfirmTags'

/** What the pages have in common on which a member chooses the skills of a job or of studies. */
export function useTagPage() {
  const { req } = usePageContext()
  const [route] = useState(() => readTagRoute(req))
  const [opening] = useState(() => (route.tags ?? []).map(name => ({ name, checked: true })))
  const record: RecordTags = useEffectEvent(fields => ping({ event_name: 'profile_select_tag', req, ...fields }))

  // No filter: the page would begin anew, and what the member has opened and taken out with it.
  const changed = useRef<Changed>({})
  const loaded = useRecord({ fetcher: () => loadSkillTags(route, changed.current) })
  useBroadcast(userInfoChanged, ({ profession2, major2 }) => {
    changed.current = { profession: profession2, major: major2 }
    void loaded.retry()
  })

  useEffect(() => {
    record({ ping_type: 'show' })
    if (route.from !== 'other_profile_tag_intercept') return
    record({ ping_type: 'other_profile_tag_intercept_show' })
    const onPress = () => record({ ping_type: 'other_profile_tag_intercept_click' })
    showDialog('职业标签', '你还没有职业标签，现在添加有机会收获职业认可', [{ text: '去添加', onPress }], false)
  }, [route])

  return { route, opening, record, loaded, confirming: useConfirmTags(route, record) }
}
