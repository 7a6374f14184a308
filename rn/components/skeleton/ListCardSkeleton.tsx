/*
 * Draws one grey card: a title row, lines of text, then a divider with a person and a button under
 * it. Nearly all lengths are shares of a 393-wide drawing, while the corner radii stay the same in
 * each window. A caller's `style` goes to the outer card.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { vw393 } from '@/components/scale/design750'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'

/**
 * The divider's side margins of -12 undo the card's padding of 12, so that it reaches both edges.
 * Change the two together. `Name` is a SkeletonBlock with room on its left, between the picture
 * and the name.
 */
const { Card, Ends, Person, Name, Divider } = makeParts(tokens => ({
  Card: view({
    paddingHorizontal: vw393(12),
    paddingTop: vw393(19),
    paddingBottom: vw393(16),
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Ends: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  Person: view({ flexDirection: 'row', alignItems: 'center' }),
  Name: part(SkeletonBlock, { marginLeft: vw393(8) }),
  Divider: view({
    height: vw393(0.5),
    marginVertical: vw393(16),
    marginHorizontal: vw393(-12),
    backgroundColor: tokens['common-border'],
  }),
}))

/**
 * Heights of a text line and of a title, worked out once as the module loads.
 */
const line = vw393(12)
const title = vw393(16)

/** The shape of a card in a list of jobs or people. */
export const ListCardSkeleton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Card style={style}>
    <Ends>
      <SkeletonBlock width={vw393(134)} height={title} />
      <SkeletonBlock width={vw393(90)} height={title} />
    </Ends>
    <SkeletonBlock width={vw393(184)} height={line} />
    <SkeletonBlock width={vw393(184)} height={line} />
    <SkeletonBlock width={vw393(67)} height={title} />
    <SkeletonBlock height={line} />
    <SkeletonBlock height={line} />
    <SkeletonBlock width={vw393(235)} height={line} />
    <SkeletonBlock width={vw393(84)} height={line} bottom={0} />
    <Divider />
    <Ends>
      <Person>
        <SkeletonBlock width={vw393(32)} height={vw393(32)} borderRadius={16} bottom={0} />
        <Name width={vw393(44)} height={line} bottom={0} />
      </Person>
      <SkeletonBlock width={vw393(64)} height={vw393(28)} borderRadius={14} bottom={0} />
    </Ends>
  </Card>
)
