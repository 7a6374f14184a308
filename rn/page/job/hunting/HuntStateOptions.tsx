/*
 * Draws the job-hunting states as a radio group, one row for each option, and reports a press to
 * the caller. It keeps no selection itself: the tick moves only when the caller passes another
 * `selectionStateId`. Highlighting and selection are separate matters, since the colours follow
 * the fixed open state and the tick follows the selected id.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { HuntStateOption } from '@/page/job/hunting/HuntStateOption'

interface Props {
  /**
   * Rows appear in this order, and `id` serves as the React key, so it must be unique among the
   * options.
   */
  options: readonly HuntStateOption[]
  /** Not set: the open state carries the mark. 0 for none. */
  selectionStateId?: number
  onChoose: (option: HuntStateOption) => void
}

/** Open to talk about opportunities: always stands out. */
const openState = 1

const { List, Row, Icon, Lines, Value, Desc } = makeParts((tokens, isDark) => ({
  List: view({ gap: 12 }),
  Row: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 56,
      paddingVertical: 8,
      paddingHorizontal: 16,
      borderRadius: 8,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { open: { backgroundColor: isDark ? tokens['common-blue-bg'] : '#F0F5FF' } },
  ),
  Icon: netImage({ width: 24, height: 24 }),
  Lines: view({ flex: 1 }),
  Value: text(
    { fontSize: 15, fontWeight: '500', lineHeight: 22, color: isDark ? tokens['common-primary'] : '#161720' },
    { open: { fontWeight: '400', color: tokens['common-blue'] } },
  ),
  Desc: text(
    { fontSize: 12, lineHeight: 17, color: isDark ? tokens['common-primary'] : '#161720' },
    { open: { color: tokens['common-blue'] } },
  ),
}))

/** How open the member can be for other work. */
export function HuntStateOptions({ options, selectionStateId = openState, onChoose }: Props) {
  // The default replaces only undefined, so a caller that passes 0 keeps 0, and no row is ticked
  // as long as no option has that id.
  const { tokens } = useTheme()
  return (
    <List accessibilityRole="radiogroup">
      {options.map(option => {
        const { id, val, option_desc, icon } = option
        // With `selectionStateId` 2, row 1 still has the blue text and the open background, but
        // the tick and `aria-checked` are on row 2.
        const isOpen = id === openState
        const isChosen = id === selectionStateId
        return (
          <Row
            key={id}
            open={isOpen}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(option)}
          >
            {icon ? <Icon source={{ uri: icon }} /> : null}
            <Lines>
              <Value open={isOpen}>{val}</Value>
              {option_desc ? <Desc open={isOpen}>{option_desc}</Desc> : null}
            </Lines>
            {isChosen ? <IconPicture kind="tick" size={16} color={tokens['common-blue']} /> : null}
          </Row>
        )
      })}
    </List>
  )
}
