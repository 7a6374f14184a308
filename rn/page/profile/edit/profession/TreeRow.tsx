/*
 * Draws one entry of the top level and, while it is open, the chips of what lies below it. The row
 * keeps no choice of its own: TreeView decides what is open and chosen, and both the row and its
 * chips report a tap through onCheck with the node concerned. An entry with nothing below it acts
 * as a radio button with a tick, the others as buttons that expand. Being memoised, a row draws
 * again when one of its props or the theme changes.
 */
import { memo } from 'react'
import { Animated } from 'react-native'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { TreeNode } from '@/page/profile/edit/profession/treeNodes'

interface Props {
  node: TreeNode
  /** Shows what lies below it. */
  isOpen: boolean
  /**
   * May be false while isOpen is true: TreeView can open the first entry before anything is
   * chosen.
   */
  isChosen: boolean
  /** Says that something lies below it. */
  hasArrow: boolean
  /** The place of the chosen one below it. */
  place?: number
  /** Asks for a choice below it. */
  hint?: string
  /** How far those below it are moved aside. */
  translateX?: Animated.Value
  /**
   * Must keep its identity between renders, or memo compares in vain and the rows draw again on a
   * tap that does not concern them.
   */
  onCheck: (node: TreeNode) => void
}

/**
 * TreeView multiplies this by an index to find where to scroll, so a closed row must be exactly
 * this high: the entry at index 3 starts at 3 * 52 = 156.
 */
export const rowHeight = 52

const { Row, Name, Below, HintLine, Hint } = makeParts((tokens, isDark) => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: rowHeight,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
  Name: text(
    { flex: 1, marginRight: 12, fontSize: 16, color: tokens['common-primary'] },
    { chosen: { fontWeight: '600', color: tokens['common-blue'] } },
  ),
  Below: view({ gap: 10, paddingHorizontal: 16, paddingVertical: 14 }),
  HintLine: view({ flexDirection: 'row', alignItems: 'center', gap: 4, width: '100%' }),
  Hint: text({ flexShrink: 1, fontSize: 13, color: isDark ? tokens['vip-text'] : '#FF9600' }),
}))

/** An entry of the top level; while it is open, with those below it. */
export const TreeRow = memo(function TreeRow({
  node,
  isOpen,
  isChosen,
  hasArrow,
  place,
  hint,
  translateX,
  onCheck,
}: Props) {
  const { tokens, isDark } = useTheme()
  // The second tap of a double tap would close it again.
  const check = useTapOnce(() => onCheck(node))
  // Also true while what lies below is not yet known; such a row shows no arrow and opens nothing,
  // even with isOpen set.
  const isLeaf = node.sub.length === 0
  const tint = isChosen ? tokens['common-blue'] : tokens['common-tertiary']
  // The chips use positions in node.sub as values. Place 0 is a real choice, hence the comparison
  // with undefined and not a test for truth.
  return (
    <>
      <Row
        activeOpacity={0.6}
        onPress={check}
        accessibilityRole={isLeaf ? 'radio' : 'button'}
        {...(isLeaf ? { 'aria-checked': isChosen } : { 'aria-expanded': isOpen })}
      >
        <Name numberOfLines={2} chosen={isChosen}>
          {node.name}
        </Name>
        {isLeaf
          ? isChosen && <IconPicture kind="tick" size={16} color={tint} />
          : (isOpen || hasArrow) && <IconPicture kind={isOpen ? 'down' : 'right'} size={12} color={tint} />}
      </Row>
      {isOpen && !isLeaf ? (
        <Animated.View style={translateX && { transform: [{ translateX }] }}>
          <Below>
            {hint ? (
              <HintLine>
                <IconPicture kind="info" size={14} color={isDark ? tokens['vip-text'] : '#FF9600'} />
                <Hint>{hint}</Hint>
              </HintLine>
            ) : null}
            <ChoiceChips
              isSingle
              onPage
              options={node.sub.map(({ name }, at) => ({ value: at, label: name }))}
              chosen={place === undefined ? [] : [place]}
              onToggle={at => node.sub.slice(at, at + 1).forEach(onCheck)}
            />
          </Below>
        </Animated.View>
      ) : null}
    </>
  )
})
