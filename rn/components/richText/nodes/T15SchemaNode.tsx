import type { RunProps } from '@/components/richText/nodes/RunProps'
import { TextDefaultNode } from '@/components/richText/nodes/TextDefaultNode'

/** The mark of a post that a company's people see first. A press on it is only reported. */
export const T15SchemaNode = (run: RunProps) => <TextDefaultNode {...run} name="t15_schema" navigateUrl="company" />
