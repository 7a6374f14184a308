import { pick } from 'es-toolkit'
import type { ReactNode } from 'react'
import type { Run } from '@/components/richText/markup/MarkupTree'
import type { RichTextProps } from '@/components/richText/RichTextProps'

// Named one by one: a member may write `ref=1` into a tag.
const known = [
  ...(['t', 'v', 'ev', 'token', 'url', 'target_title'] as const),
  ...(['cs', 'bg', 'f', 'mf', 'bf', 'judge', 'position_judge'] as const),
]

export type RunAttributes = { [Name in (typeof known)[number]]?: string }

export interface RunProps extends RunAttributes {
  node: Run
  richTextProps: RichTextProps
  /** The run's content, drawn. */
  children?: ReactNode
}

export const runAttributes = ({ attributes }: Run) => pick(attributes, known) as RunAttributes
