/*
 * Draws a run as a link to the web page in its percent-encoded `url`.
 */
import type { RunProps } from '@/components/richText/nodes/RunProps'
import { readTarget } from '@/components/richText/nodes/readTarget'
import { TextDefaultNode } from '@/components/richText/nodes/TextDefaultNode'
import { useOpenWebUrl } from '@/components/richText/nodes/useOpenWebUrl'
import { isSchemaUrl } from '@/core/navigation/openers/isSchemaUrl'

/** A link to a web page. */
export function T11StyleNode({ bg: _, ...run }: RunProps) {
  const target = readTarget(run.url)
  // An address of the app's own scheme is dropped here, so such a run is drawn without an opener.
  const address = target && !isSchemaUrl(target) ? target : undefined
  // Called even without an address, since hooks must run on every render.
  const open = useOpenWebUrl(address, run.target_title)
  return <TextDefaultNode {...run} name="t11" navigateUrl={address} open={address ? open : undefined} />
}
