/*
 * Draws a run as a link whose percent-encoded target stands in `v`, not in `url`.
 */
import type { RunProps } from '@/components/richText/nodes/RunProps'
import { readTarget } from '@/components/richText/nodes/readTarget'
import { TextDefaultNode } from '@/components/richText/nodes/TextDefaultNode'
import { openSchemaThrottle } from '@/core/navigation/openSchema'

/** A link to a page of the app. */
export function T14SchemaNode(run: RunProps) {
  const { react_id = '' } = run.richTextProps
  // Undefined for a malformed escape or a scheme that is not allowed; the run then keeps its text
  // but opens nothing.
  const route = readTarget(run.v)
  const open = route ? () => openSchemaThrottle(react_id, route) : undefined
  return <TextDefaultNode {...run} name="t14_schema" navigateUrl={route} open={open} />
}
