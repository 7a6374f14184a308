import type { Branch } from '@/core/member/Branch'

export interface TreeNode extends Branch {
  sub: TreeNode[]
  /** The places from the top down to it. */
  path: readonly number[]
}

/** What was chosen, as readers of a choice expect it: they take the entry of the highest level. */
export interface ChosenNode {
  code: string
  name: string
  level: number
}

export const toNodes = (branches: readonly Branch[] = [], above: readonly number[] = []): TreeNode[] =>
  branches.map(({ code, name, sub }, place) => {
    const path = [...above, place]
    return { code, name, path, sub: toNodes(sub, path) }
  })

/** The way along the codes, as far as there are nodes for them. */
export function pathAlong(nodes: readonly TreeNode[], [code, ...below]: readonly string[]): readonly number[] {
  const node = nodes.find(node => node.code === code)
  if (!node) return []
  const further = pathAlong(node.sub, below)
  return further.length > 0 ? further : node.path
}

/** The nodes on the way, the top one first. */
export function nodesAlong(nodes: readonly TreeNode[], [place, ...below]: readonly number[]): TreeNode[] {
  const node = place === undefined ? undefined : nodes[place]
  return node ? [node, ...nodesAlong(node.sub, below)] : []
}

export const chosenAlong = (nodes: readonly TreeNode[], path: readonly number[]): ChosenNode[] =>
  nodesAlong(nodes, path).map(({ code, name }, at) => ({ code, name, level: at + 1 }))

/** Whether the way leads to the node, or through it. */
export const isOnWay = ({ path }: TreeNode, way: readonly number[] = []) => path.every((place, at) => way[at] === place)
