/*
 * Draws nothing itself: it asks the server once after mounting, keeps the type of sheet in state,
 * and opens that sheet as a screen of its own when useShownInFront allows it.
 */
import { useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useShownInFront } from '@/core/page/useShownInFront'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

const popup = record({ show_pop_up: number, pop_up_type: text })

/** Opens the sheet about unlocks, where the server says that it is due. */
export function VisitConsumePopupTrigger() {
  const { react_id } = usePageContext()
  // Doubles as the flag: empty means that nothing is due. A reply with show_pop_up 1 but no type
  // therefore opens nothing.
  const [pop_up_type, setType] = useState('')
  const isShown = useShownInFront(pop_up_type !== '')

  useEffect(() => {
    kt_get('/n/platform/api/search/visit_consume_popup', null, AppConfig.node).then(
      reply => {
        // A reply that yields no record falls back to an empty one, so show_pop_up is undefined
        // and the state stays as it was.
        const { show_pop_up, pop_up_type = '' } = popup(reply) ?? {}
        if (show_pop_up === 1) setType(pop_up_type)
      },
      () => {},
    )
  }, [])
  useEffect(() => {
    if (!isShown) return
    const overPage = { animation_disabled: 1, transparent: 1, type: 1 }
    openSchema(react_id, screenRoute('MemberSearchUnlockPop', { pop_up_type, ...overPage }))
  }, [isShown, react_id, pop_up_type])
  return null
}
