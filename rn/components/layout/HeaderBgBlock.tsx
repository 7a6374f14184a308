/*
 * Draws a row of step marks on a capsule, with a blue fill behind them that grows with
 * `completeStep`. The fill's width is computed from the screen's width and the margins, while
 * flexbox spreads the marks; the two meet because both reckon with cells of `markSize`. Without
 * marks nothing is drawn.
 */
import { Dimensions, Image, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import stepDone from '@/resource/kit/badge/stepDone.png'

interface Props {
  /** One for each step. */
  markConfig?: { icon: string }[]
  /**
   * Counts the finished steps, so it is also the index of the step at hand.
   */
  completeStep: number
  marginHorizontal?: number
  style?: StyleProp<ViewStyle>
}

/**
 * Read once, when the module loads; a later change of the window's size does not reach it.
 */
const screenWidth = Dimensions.get('window').width
const markSize = 24
const blue = '#6A9BFF'

/**
 * `Fill` is absolute, so it takes no part in spreading the cells, and as the first child it lies
 * beneath them.
 */
const { Capsule, Fill, Cell, Mark } = makeParts((tokens, isDark) => ({
  Capsule: view({
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: markSize,
    borderRadius: markSize,
    backgroundColor: isDark ? tokens['common-blue-bg'] : '#E6ECFF',
  }),
  Fill: view({
    position: 'absolute',
    left: 0,
    height: markSize,
    borderRadius: markSize,
    backgroundColor: blue,
  }),
  Cell: view({ ...circle(markSize), alignItems: 'center', justifyContent: 'center' }),
  Mark: view({ ...circle(18), overflow: 'hidden', backgroundColor: blue }, { done: { backgroundColor: '#FFFFFF' } }),
}))

const pictureSize = { width: 18, height: 18 }

/** The steps of a guide on a capsule, which fills up to the one at hand. */
export function HeaderBgBlock({ markConfig = [], completeStep, marginHorizontal = 16, style }: Props) {
  const marks = markConfig.length
  if (marks === 0) return null
  // Counts only `marginHorizontal`; a margin set through `style` would not enter the fill's width.
  const track = screenWidth - 2 * marginHorizontal
  // A single mark has no way to go, and the check avoids dividing by 0. With four marks, one step
  // done and a track of 343, the share is 1/3 and the fill 319 / 3 + 24, about 130: right up to
  // the end of the second cell.
  const share = marks > 1 ? Math.min(1, Math.max(0, completeStep / (marks - 1))) : 0
  return (
    <Capsule style={[{ marginHorizontal }, style]}>
      <Fill style={{ width: (track - markSize) * share + markSize }} />
      {markConfig.map(({ icon }, index) => {
        // The step at hand is not done yet: at `completeStep` 1 only the first mark gets the tick,
        // while the fill already reaches the second.
        const done = completeStep > index
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place
          <Cell key={index}>
            <Mark done={done}>
              <Image source={done ? stepDone : { uri: icon }} style={pictureSize} />
            </Mark>
          </Cell>
        )
      })}
    </Capsule>
  )
}
