import { useMemo, useState } from 'react'
import { useRecord } from '@/core/list/useRecord'
import type { Branch } from '@/core/member/Branch'
import { isOnWay, pathAlong, type TreeNode, toNodes } from '@/page/profile/edit/profession/treeNodes'

interface Options {
  fetcher: () => Promise<readonly Branch[]>
  /** What is chosen at first, from the top down. */
  codes: readonly string[]
  /** What was learnt later to lie below some of the top level, by their codes. */
  below?: Readonly<Record<string, readonly Branch[]>>
}

const nothing = {}

/** A tree from the server, and the way through it that the member has chosen. */
export function useTree({ fetcher, codes, below = nothing }: Options) {
  const [chosen, choose] = useState<readonly number[]>()
  const load = async () => {
    const branches = await fetcher()
    return branches.length > 0 ? branches : undefined
  }
  const { data, status, errorMsg, retry } = useRecord({ fetcher: load })
  const loaded = useMemo(() => toNodes(data), [data])
  const nodes = useMemo(
    () => loaded.map(node => (below[node.code] ? { ...node, sub: toNodes(below[node.code], node.path) } : node)),
    [loaded, below],
  )
  const way = chosen ?? pathAlong(nodes, codes)
  return {
    nodes,
    way,
    status,
    errorMsg,
    retry,
    /** Whether the member has tapped anything yet. */
    isTouched: chosen !== undefined,
    /** Chooses the node. What was chosen already is given up for what lies above it. Answers the new way. */
    toggle(node: TreeNode) {
      const next = isOnWay(node, way) ? node.path.slice(0, -1) : node.path
      choose(next)
      return next
    },
  }
}

export type Tree = ReturnType<typeof useTree>
