import type { MarkupNode, MarkupTree } from '@/components/richText/markup/MarkupTree'

/** The tree up to a number of drawn characters. Pictures count none. */
export const cutTree = (tree: MarkupTree, length: number): MarkupTree => ({
  ...tree,
  children: take(tree.children, length),
})

function take(nodes: MarkupNode[], length: number) {
  const taken: MarkupNode[] = []
  let room = length
  for (const node of nodes) {
    if (room <= 0) break
    taken.push(shorten(node, room))
    room -= drawnLength(node)
  }
  return taken
}

function shorten(node: MarkupNode, length: number): MarkupNode {
  if (node.type === 'text') return { ...node, text: node.text.slice(0, length) }
  return node.type === 'dref' ? { ...node, children: take(node.children, length) } : node
}

function drawnLength(node: MarkupNode): number {
  if (node.type === 'text') return node.text.length
  if (node.type === 'dref') return node.children.reduce((sum, child) => sum + drawnLength(child), 0)
  // A web address is drawn as a few words.
  return node.type === 'url' ? 5 : 0
}
