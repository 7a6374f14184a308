/*
 * Draws a small link of words and an arrow in one theme colour, and leaves the press to the
 * handler it is given.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

const { Row, Words, Arrow } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', height: 17 }),
  Words: text({ fontSize: 12, lineHeight: 17, color: tokens['common-blue'] }),
  Arrow: view({ marginLeft: 2, marginRight: 4 }),
}))

/** Leads to those who went to the same school. */
export function AlumniCircleLink({ handleAlumniPress }: { handleAlumniPress: () => void }) {
  const { tokens } = useTheme()
  // The row is 17 high and hitSlop adds 8 above and below, so presses count over a height of 33.
  return (
    <Row activeOpacity={0.6} hitSlop={8} onPress={handleAlumniPress}>
      <Words>进入校友圈</Words>
      <Arrow>
        <IconPicture kind="right" width={5} height={6} color={tokens['common-blue']} />
      </Arrow>
    </Row>
  )
}
