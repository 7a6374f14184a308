/*
 * Draws grey blocks in the outline of a module: a short title, then a square with three lines
 * beside it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'

/**
 * The zero `marginBottom` overrides `margin` on that side, so two placeholders in a column stand
 * 12 apart, not 24.
 */
const { Card, Row, Lines } = makeParts(tokens => ({
  Card: view({
    margin: 12,
    marginBottom: 0,
    padding: 16,
    paddingBottom: 6,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Row: view({ flexDirection: 'row' }),
  Lines: view({ marginLeft: 10 }),
}))

/** The shape of a module while the profile is on its way. */
export const PlaceholderSection = () => (
  <Card>
    <SkeletonBlock width={64} height={16} />
    <Row>
      <SkeletonBlock width={59} height={59} />
      <Lines>
        <SkeletonBlock width={102} />
        <SkeletonBlock width={157} />
        <SkeletonBlock width={157} />
      </Lines>
    </Row>
  </Card>
)
