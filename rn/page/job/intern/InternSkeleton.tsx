/*
 * Draws grey placeholder cards in the shape of an internship card while the list loads. It takes
 * no props and holds no state.
 */
import { range } from 'es-toolkit'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'

/**
 * The list hides what overflows, so seven cards can be drawn on a small screen without making it
 * scroll or grow.
 */
const { List, Card, Lines } = makeParts(tokens => ({
  List: view({ flex: 1, overflow: 'hidden' }),
  Card: view({
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 12,
    marginBottom: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1 }),
}))

/**
 * Widths of the lines in a card, from top to bottom. Each serves as its line's key as well, so no
 * two may be equal.
 */
const lines = [88, 55, 211, 136]
/** In a column of its own it would leave no room for the longest. */
const besideShortLines = { position: 'absolute', top: 12, right: 12 } as const

/** Internships that are on their way. */
export const InternSkeleton = () => (
  <List accessibilityRole="progressbar" accessibilityLabel="加载中">
    {range(7).map(place => (
      <Card key={place}>
        <SkeletonBlock width={40} height={40} borderRadius={6} />
        <Lines>
          {lines.map(width => (
            <SkeletonBlock key={width} width={width} />
          ))}
        </Lines>
        <SkeletonBlock width={56} height={24} borderRadius={12} style={besideShortLines} />
      </Card>
    ))}
  </List>
)
