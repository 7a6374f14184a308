/*
 * Draws a blue hint with a small arrow, floating above the view that holds it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const blue = '#3375FF'

/**
 * The bubble is placed against its parent and takes up no space, so the parent must leave room
 * above. The arrow is a box of no size whose top border alone is coloured: a triangle 10 wide and
 * 5 high, just below the bubble.
 */
const { Bubble, Words, Arrow } = makeParts(() => ({
  Bubble: view({
    position: 'absolute',
    right: 0,
    bottom: '100%',
    marginBottom: 8,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: blue,
    pointerEvents: 'none',
  }),
  Words: text({ fontSize: 13, lineHeight: 18, color: 'white' }),
  Arrow: view({
    position: 'absolute',
    right: 16,
    bottom: -5,
    width: 0,
    height: 0,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderTopWidth: 5,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: blue,
  }),
}))

/** Stands over what it speaks of, which holds it. */
export const TipBubble = ({ children }: { children: string }) => (
  <Bubble>
    <Words numberOfLines={1}>{children}</Words>
    <Arrow />
  </Bubble>
)
