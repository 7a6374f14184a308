/*
 * Shows the name of the chosen position as a button and, beside it, the place of the résumé on
 * screen among the total. It keeps no state: the values come from the parent, which also handles
 * the tap.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { determineIosFontWeight500 } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  /**
   * Without a name the button shows the arrow alone, and still works.
   */
  selectPosition: { name?: string }
  /** How many résumés there are. */
  total: number
  /** The place of the one on screen, from 1. */
  current: number
  onClickPositionChange: () => void
  /**
   * Hides the counter while a list is loading, so that no numbers of the previous position stand
   * beside the new name.
   */
  dataFetching: boolean
}

/**
 * Position and Name may both shrink, so a long name is cut to one line instead of pushing the
 * counter out. The baseline alignment lets the larger current number stand level with the smaller
 * words.
 */
const { Row, Position, Name, Pager, Word, Current } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginTop: 18,
    paddingLeft: 16,
    paddingRight: 21,
    backgroundColor: tokens['bg-page'],
  }),
  Position: touchable({ flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 2 }),
  Name: text({ flexShrink: 1, fontSize: 15, color: tokens['common-primary'] }),
  Pager: view({ flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end' }),
  Word: text({ fontSize: 14, fontWeight: 'normal', color: tokens['common-primary'] }),
  Current: text({ fontSize: 16, fontWeight: determineIosFontWeight500(), color: tokens['common-primary'] }),
}))

/** Of which position the résumés are, and where among them one is. */
export function HeadFilter({ selectPosition, total, current, onClickPositionChange, dataFetching }: Props) {
  // With current 3 and total 12 the counter reads 第3/12. With a total of 0 it is left out.
  const { tokens } = useTheme()
  return (
    <Row>
      <Position accessibilityRole="button" hitSlop={8} onPress={onClickPositionChange}>
        <Name numberOfLines={1}>{selectPosition.name}</Name>
        <IconPicture kind="down" size={12} color={tokens['common-primary']} />
      </Position>
      {!dataFetching && total > 0 ? (
        <Pager>
          <Word>第</Word>
          <Current>{current}</Current>
          <Word>/{total}</Word>
        </Pager>
      ) : null}
    </Row>
  )
}
