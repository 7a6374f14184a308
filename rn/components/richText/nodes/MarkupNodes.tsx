/*
 * Turns parsed markup nodes into what a text element can hold. Plain text stays a bare string,
 * while pictures and web addresses go to their own components. A run is matched against an ordered
 * table, and the chosen component gets the run's known attributes as props. Its content comes back
 * through `MarkupNodes` with `isInRun` set, so emojis inside leave presses to the run.
 */
import type { ComponentType } from 'react'
import type { Attributes, MarkupNode, TextLeaf } from '@/components/richText/markup/MarkupTree'
import { ContactNode } from '@/components/richText/nodes/ContactNode'
import { InlineImageNode } from '@/components/richText/nodes/InlineImageNode'
import { MemStyleNode } from '@/components/richText/nodes/MemStyleNode'
import * as kinds from '@/components/richText/nodes/nodeKinds'
import { type RunProps, runAttributes } from '@/components/richText/nodes/RunProps'
import { T11StyleNode } from '@/components/richText/nodes/T11StyleNode'
import { T12StyleNode } from '@/components/richText/nodes/T12StyleNode'
import { T14SchemaNode } from '@/components/richText/nodes/T14SchemaNode'
import { T15SchemaNode } from '@/components/richText/nodes/T15SchemaNode'
import { TextDefaultNode } from '@/components/richText/nodes/TextDefaultNode'
import { WebUrlNode } from '@/components/richText/nodes/WebUrlNode'
import type { RichTextProps } from '@/components/richText/RichTextProps'

/**
 * The first test that passes decides, so the order counts: the last entry accepts every run and
 * would hide whatever came after it. A run with `t=11` but no `url` fails the second test, is kept
 * from the member badge by having a `t`, and ends as default text.
 */
const runNodes: [test: (attributes: Attributes) => boolean, Node: ComponentType<RunProps>][] = [
  [kinds.ContactChecker, ContactNode],
  [kinds.T11StyleChecker, T11StyleNode],
  [kinds.T12StyleChecker, T12StyleNode],
  [kinds.T14SchemaChecker, T14SchemaNode],
  [kinds.T15SchemaChecker, T15SchemaNode],
  // Only runs without a kind: others may name a member for whoever looks for one.
  [run => run.t === undefined && kinds.MemStyleChecker(run), MemStyleNode],
  [kinds.TextDefaultChecker, TextDefaultNode],
]

interface Props {
  nodes: MarkupNode[]
  richTextProps: RichTextProps
  isInRun?: boolean
}

/** The parts of a marked text, inside a text. */
export const MarkupNodes = ({ nodes, ...props }: Props) =>
  nodes.map((node, place) => {
    // A bare string takes its style from the text around it and needs no key.
    if (node.type === 'text') return node.text
    // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text have no other names
    return <DrawnNode key={place} node={node} {...props} />
  })

interface DrawnProps extends Omit<Props, 'nodes'> {
  node: Exclude<MarkupNode, TextLeaf>
}

function DrawnNode({ node, richTextProps, isInRun }: DrawnProps) {
  if (node.type === 'image') return <InlineImageNode node={node} richTextProps={richTextProps} isInRun={isInRun} />
  if (node.type === 'url') return <WebUrlNode node={node} richTextProps={richTextProps} />

  // The fallback satisfies the type of `find`; the table's last test already accepts every run.
  const [, RunNode = TextDefaultNode] = runNodes.find(([test]) => test(node.attributes)) ?? []
  return (
    <RunNode {...runAttributes(node)} node={node} richTextProps={richTextProps}>
      <MarkupNodes isInRun nodes={node.children} richTextProps={richTextProps} />
    </RunNode>
  )
}
