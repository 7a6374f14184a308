import { EmojiImageTable } from '@/components/richText/EmojiImageTable'
import { findRuns } from '@/components/richText/markup/findRuns'
import type { Attributes, MarkupNode, MarkupTree } from '@/components/richText/markup/MarkupTree'
import { readAttributes } from '@/components/richText/markup/readAttributes'

/** Most texts are names and other plain words. */
const mayBeMarked = /[<[]|https?:/i

/** The tree of a marked text. Takes any text: what is no markup is plain. */
export function parse(text: string): MarkupTree {
  if (text && !mayBeMarked.test(text)) return { type: 'root', children: [{ type: 'text', text }] }

  let at = 0
  const parts = findRuns(text).map(({ start, end, tag, content }): MarkupNode[] => {
    const before = text.slice(at, start)
    at = end
    return [...parsePlain(before), { type: 'dref', attributes: attributesOf(tag), children: parseEmoji(content) }]
  })
  const children = [...parts, parsePlain(text.slice(at))].flat()

  const [first, ...others] = children
  const attributes = first?.type === 'dref' && others.length === 0 ? first.attributes : undefined
  return { type: 'root', attributes, children }
}

const attributesOf = (tag: string): Attributes =>
  Object.fromEntries(readAttributes(tag).map(([name, value = '']) => [name, value]))

/** Ends before punctuation, which belongs to the sentence around it. */
const webAddress = /(https?:\/\/[\w\-.~:/?#@!$&'()*+,;=%]*[\w\-~/#$&*+=%])/i

const parsePlain = (text: string) =>
  text
    .split(webAddress)
    .flatMap((part, index): MarkupNode[] =>
      index % 2 ? [{ type: 'url', url: part, attributes: {} }] : parseEmoji(part),
    )

const emojiCode = /(\[[\u4e00-\u9fa5a-z_]+\])/i

/** Words in brackets that are no emoji stay text. */
function parseEmoji(text: string): MarkupNode[] {
  const nodes: MarkupNode[] = []
  let plain = ''
  const endPlain = () => {
    if (plain) nodes.push({ type: 'text', text: plain })
    plain = ''
  }
  for (const [index, part] of text.split(emojiCode).entries()) {
    const imageUrl = index % 2 ? EmojiImageTable[part] : undefined
    if (!imageUrl) {
      plain += part
      continue
    }
    endPlain()
    nodes.push({ type: 'image', imageUrl, code: part, attributes: {} })
  }
  endPlain()
  return nodes
}

type AnyNode = MarkupTree | MarkupNode

/** The first node that passes the test, the tree itself included. */
export function findNode<Found extends AnyNode>(
  tree: AnyNode,
  test: (node: AnyNode) => node is Found,
): Found | undefined {
  if (test(tree)) return tree
  if (!('children' in tree)) return undefined
  for (const child of tree.children) {
    const found = findNode(child, test)
    if (found) return found
  }
  return undefined
}
