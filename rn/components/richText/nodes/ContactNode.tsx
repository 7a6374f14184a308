/*
 * Draws a run that names a member as styled text which opens the contact page, building the route
 * from the run's attributes and the page's own member.
 */
import type { RunProps } from '@/components/richText/nodes/RunProps'
import { TextDefaultNode } from '@/components/richText/nodes/TextDefaultNode'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'

/** A member's name. It leads to the profile when the run knows whose. */
export function ContactNode({ bg: _, ...run }: RunProps) {
  const { auth_info } = usePageContext()
  const { react_id = '', token } = run.richTextProps
  // An empty `v` falls through to `ev`. With neither, the name is drawn without a route.
  const id = run.v || run.ev
  if (!id) return <TextDefaultNode {...run} name="contact" />

  // The run's own token goes before the one given for the whole text.
  const fields = { uid: id, dstu: id, self_uid: auth_info.u, trackable_token: run.token || token }
  const route = screenRoute('ContactDetail', fields)
  return (
    <TextDefaultNode {...run} name="contact" navigateUrl={route} open={() => openSchemaThrottle(react_id, route)} />
  )
}
