import { useRef } from 'react'
import { OpenRowContext } from '@/components/list/OpenRowContext'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePagedList } from '@/core/list/usePagedList'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { ChatRoomRow } from '@/page/content/anonymous/chat/ChatRoomRow'
import { chatRoomChanged } from '@/page/content/anonymous/chat/chatRoomChanged'
import { deleteChat, getChatListData, type ListedRoom } from '@/page/content/anonymous/chat/nicknameChatApi'

const fetchRooms = async (start_id: number) => {
  const { data: { list, next_start_id = -1 } = {} } = await getChatListData(start_id)
  return [{ list, remain: next_start_id !== -1 }, next_start_id] as const
}
const keyOf = ({ room_id }: ListedRoom) => String(room_id)

/** All chats under nicknames. */
export default function NicknameChatList() {
  const rooms = usePagedList({ fetcher: fetchRooms })
  const { list, changeList, refresh } = rooms
  const closeRow = useRef<() => void>(undefined)

  useBroadcast(chatRoomChanged, ({ room_id, ...news }) => {
    const room = list.find(room => room.room_id === room_id)
    if (!room) return refresh()
    const isNew = news.last_msg !== room.last_msg || news.time !== room.time
    const changed = { ...room, ...news, unread_cnt: 0 }
    changeList(rooms =>
      isNew
        ? [changed, ...rooms.filter(other => other !== room)]
        : rooms.map(other => (other === room ? changed : other)),
    )
  })

  const hide = async (hidden: ListedRoom) => {
    try {
      await deleteChat(hidden.room_id)
      changeList(rooms => rooms.filter(({ room_id }) => room_id !== hidden.room_id))
    } catch (error) {
      toast_error_handler(error)
    }
  }
  return (
    <Page pageTitle="小纸条">
      <OpenRowContext value={closeRow}>
        <PagedFlatList
          pages={rooms}
          keyExtractor={keyOf}
          renderItem={({ item }) => <ChatRoomRow room={item} onHide={hide} />}
          emptyText="还没有小纸条"
          onScroll={() => closeRow.current?.()}
        />
      </OpenRowContext>
    </Page>
  )
}
