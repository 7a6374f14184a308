import { hasFlag, type SkillTagNode, tagFlags } from '@/page/person/tag/skillTags'

/** A tag as it is shown: in one row with what it has revealed. */
export interface TagNode extends SkillTagNode {
  /** 1 for a title. */
  level?: number
  /** The higher, the later it was checked or unchecked. */
  index?: number
  /** It was just revealed. */
  _highlight?: boolean
  /** It heads a group, and is no tag itself. */
  _forbidSubmit?: boolean
}

interface Building {
  isFirst?: boolean
  /** What is to be checked or unchecked. What was found leaves the list. */
  wanted: { name: string; checked?: boolean | number }[]
  nextIndex: () => number
}

interface Place {
  limit?: number
  highlight?: boolean
  level?: number
}

/** The tags that are shown, each followed by those that it reveals. Tags that stay as they are stay the same records. */
export function getTags(nodes: readonly TagNode[], building: Building, place: Place = {}): TagNode[] {
  const { limit, level = 1 } = place
  const taken = limit ? nodes.slice(0, limit) : nodes
  return taken.flatMap(source => {
    const node = marked(source, building, place)
    if (!node.sub?.length) return building.isFirst && level === 1 ? [] : [node]

    const below = getTags(node.sub, building, {
      limit: node.max_children,
      highlight: !building.isFirst && Boolean(node.checked),
      level: level + 1,
    })
    const isTitle = building.isFirst && level === 1
    // What is checked further down must be seen.
    const isOpen = Boolean(node.open || node.checked) || below.some(({ open, checked }) => open || checked)
    if (!isTitle && !isOpen) return [node]
    const { sub: _revealed, ...shown } = node
    return [shown, ...below]
  })
}

function marked(source: TagNode, { isFirst, wanted, nextIndex }: Building, { highlight, level = 1 }: Place): TagNode {
  const at = wanted.findIndex(({ name }) => name === source.name)
  const [found] = at < 0 ? [] : wanted.splice(at, 1)
  if (!isFirst && !highlight && !found) return source

  const node = { ...source, ...(found && { checked: found.checked, index: nextIndex() }) }
  if (!isFirst) return highlight ? { ...node, _highlight: true } : node
  return {
    ...node,
    level,
    checked: node.checked || hasFlag(node, tagFlags.preset),
    _forbidSubmit: hasFlag(node, tagFlags.head),
  }
}
