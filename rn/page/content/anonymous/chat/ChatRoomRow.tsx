/*
 * Draws one chat as a row of fixed height with face, name, time, newest words and unread count. A
 * press opens the room by its room_id, and the swipe action hands the whole room to onHide. The
 * row keeps no state of its own and removes nothing itself; that is left to the list that draws
 * it.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { SwipeRow } from '@/components/list/SwipeRow'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { ListedRoom } from '@/page/content/anonymous/chat/nicknameChatApi'

interface Props {
  room: ListedRoom
  /**
   * Gets the room of the row that was swiped, so one function can serve all rows.
   */
  onHide: (room: ListedRoom) => void
}

const { Row, Lines, Line, Name, Time, Newest } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 72,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1, gap: 4 }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Name: text({ flex: 1, fontSize: 16, fontWeight: '500', color: tokens['common-primary'] }),
  Time: text({ fontSize: 12, color: tokens['common-tertiary'] }),
  Newest: text({ flex: 1, fontSize: 14, color: tokens['common-secondary'] }),
}))

/** A chat in the list of all, with what was said last. */
export function ChatRoomRow({ room, onHide }: Props) {
  const context = usePageContext()
  // Without unread_cnt the count is 0 and the badge stays hidden; a count of 3 would show it.
  const { room_id, name, avatar, last_msg, time, unread_cnt = 0 } = room
  return (
    <SwipeRow label="删除" onAction={() => onHide(room)}>
      <Row onPress={() => openSchemaThrottle(context, screenRoute('NicknameChatRoom', { room_id }))}>
        <Avatar uri={avatar} size={48} shape="round" />
        <Lines>
          <Line>
            <Name numberOfLines={1}>{name || '匿名用户'}</Name>
            <Time>{time}</Time>
          </Line>
          <Line>
            <Newest numberOfLines={1}>{last_msg}</Newest>
            <CountBadge show={unread_cnt > 0} count={unread_cnt} />
          </Line>
        </Lines>
      </Row>
    </SwipeRow>
  )
}
