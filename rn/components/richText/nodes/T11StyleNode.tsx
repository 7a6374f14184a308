import { openWebUrl } from '@/components/richText/nodes/openWebUrl'
import type { RunProps } from '@/components/richText/nodes/RunProps'
import { readTarget } from '@/components/richText/nodes/readTarget'
import { TextDefaultNode } from '@/components/richText/nodes/TextDefaultNode'
import { isSchemaUrl } from '@/core/navigation/openers/isSchemaUrl'

/** A link to a web page. */
export function T11StyleNode({ bg: _, ...run }: RunProps) {
  const address = readTarget(run.url)
  if (!address || isSchemaUrl(address)) return <TextDefaultNode {...run} name="t11" />
  return (
    <TextDefaultNode {...run} name="t11" navigateUrl={address} open={() => openWebUrl(address, run.target_title)} />
  )
}
