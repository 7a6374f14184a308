/*
 * Draws one row in a list of names: avatar, name, and a tick on the chosen one. It keeps no choice
 * of its own: a press, even on the ticked row, only reports the item, and the tick moves when the
 * parent passes changed items.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Props {
  item: CommentUserName
  /**
   * Handed back to `onSelect` as it came; nothing in the row depends on it.
   */
  index: number
  onSelect: (item: CommentUserName, index: number) => void
}

/**
 * `Person` and `Name` may shrink, so a long name is cut in its middle and leaves room for the
 * tick.
 */
const { Row, Person, Face, Name } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 16,
  }),
  Person: view({ flexDirection: 'row', alignItems: 'center', flexShrink: 1 }),
  Face: part(Avatar, { marginRight: 8, backgroundColor: tokens['bg-page'] }),
  Name: text({ flexShrink: 1, maxWidth: 280, fontSize: 14, color: tokens['common-primary'] }),
}))

/** One of the names under which a member may comment. */
export function CommentUserNameItem({ item, index, onSelect }: Props) {
  const { tokens } = useTheme()
  // 0 and a missing flag both mean not chosen. Screen readers and the tick go by this same value.
  const isChosen = Boolean(item.is_default)
  return (
    <Row accessibilityRole="radio" aria-checked={isChosen} activeOpacity={0.7} onPress={() => onSelect(item, index)}>
      <Person>
        <Face uri={item.avatar} size={28} shape="round" />
        <Name numberOfLines={1} ellipsizeMode="middle">
          {item.display_name?.trim()}
        </Name>
      </Person>
      {isChosen ? <IconPicture kind="tick" size={16} color={tokens['common-blue']} /> : null}
    </Row>
  )
}
