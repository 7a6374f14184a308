import { useEffect, useRef } from 'react'
import { type Animated, ScrollView } from 'react-native'
import { useStartAt } from '@/components/picker/useStartAt'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { rowHeight, TreeRow } from '@/page/profile/edit/profession/TreeRow'
import type { TreeNode } from '@/page/profile/edit/profession/treeNodes'

interface Props {
  /** Of the top level. Each knows its place: some may be left out. */
  nodes: readonly TreeNode[]
  /** The places that lead to what is chosen. */
  way: readonly number[]
  /** Opens the first entry while nothing is chosen. */
  isFirstOpen?: boolean
  hint?: string
  /** Without them, what lies below an entry may be unknown until it is chosen. */
  hasArrows?: boolean
  translateX?: Animated.Value
  bottomSpace: number
  onCheck: (node: TreeNode) => void
}

/** A tree of two levels, of which one entry is open. */
export function TreeView({ nodes, way, isFirstOpen, hint, hasArrows = true, translateX, bottomSpace, onCheck }: Props) {
  const [top, place] = way
  const opened = nodes.findIndex(({ path }) => path[0] === top)
  const scroll = useStartAt((opened - 1) * rowHeight)
  const check = useEffectEvent(onCheck)

  // What was open above it has closed by now.
  const { ref } = scroll
  const shown = useRef(opened)
  useEffect(() => {
    const isNew = opened !== shown.current
    shown.current = opened
    if (!isNew || opened < 0) return
    const timer = setTimeout(() => ref.current?.scrollTo({ y: opened * rowHeight }), 100)
    return () => clearTimeout(timer)
  }, [opened, ref])

  return (
    <ScrollView {...scroll} contentContainerStyle={{ paddingBottom: bottomSpace }}>
      {nodes.map((node, index) => {
        const isChosen = index === opened
        return (
          <TreeRow
            key={node.code}
            node={node}
            isChosen={isChosen}
            hasArrow={hasArrows}
            isOpen={isChosen || (Boolean(isFirstOpen) && opened < 0 && index === 0)}
            place={isChosen ? place : undefined}
            hint={isChosen && place === undefined ? hint : undefined}
            translateX={isChosen ? translateX : undefined}
            onCheck={check}
          />
        )
      })}
    </ScrollView>
  )
}
