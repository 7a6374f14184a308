/*
 * Draws a grey card with a round picture, two lines with a button beside them, a further line and
 * two tags. It has fixed sizes and no state, and needs nothing from its caller.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'

/**
 * The card's bottom padding is only 6 because the tags keep their default margin of 8, which makes
 * 14 in all. `Names` may shrink, so that in a narrow row the button keeps its width of 80.
 */
const { Card, Person, Lines, Ends, Names, Tags } = makeParts(tokens => ({
  Card: view({ padding: 16, paddingBottom: 6, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Person: view({ flexDirection: 'row' }),
  Lines: view({ flex: 1, marginLeft: 8 }),
  Ends: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  Names: view({ flexShrink: 1 }),
  Tags: view({ flexDirection: 'row', gap: 8 }),
}))

/** The shape of a section that begins with a person. */
export const PlaceholderSection = () => (
  <Card>
    <Person>
      <SkeletonBlock width={56} height={56} borderRadius={28} />
      <Lines>
        <Ends>
          <Names>
            <SkeletonBlock width={48} height={16} borderRadius={2} />
            <SkeletonBlock width={184} height={12} borderRadius={2} />
          </Names>
          <SkeletonBlock width={80} height={28} borderRadius={14} />
        </Ends>
        <SkeletonBlock width={184} height={12} borderRadius={2} />
        <Tags>
          <SkeletonBlock width={100} height={20} borderRadius={2} />
          <SkeletonBlock width={100} height={20} borderRadius={2} />
        </Tags>
      </Lines>
    </Person>
  </Card>
)
