/*
 * Shows the chats page by page and keeps them in step with what happens in open rooms. fetchRooms
 * feeds usePagedList, hearRooms gets changeList to work on the loaded rooms, and hide tells of a
 * deleted chat by broadcast. The rows share closeRow through a context, so that scrolling can
 * close an opened one.
 */
import { useEffect, useRef } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { OpenRowContext } from '@/components/list/OpenRowContext'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePagedList } from '@/core/list/usePagedList'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { ChatRoomRow } from '@/page/content/anonymous/chat/ChatRoomRow'
import { chatRoomChanged, chatRoomHidden } from '@/page/content/anonymous/chat/chatRoomChanged'
import { hearRooms } from '@/page/content/anonymous/chat/hearRooms'
import { deleteChat, getChatListData, type ListedRoom } from '@/page/content/anonymous/chat/nicknameChatApi'

const fetchRooms = async (start_id: number) => {
  // A reply without next_start_id counts as the last page: -1 makes remain false.
  const { data: { list, next_start_id = -1 } = {} } = await getChatListData(start_id)
  return [{ list, remain: next_start_id !== -1 }, next_start_id] as const
}
const keyOf = ({ room_id }: ListedRoom) => String(room_id)

async function hide({ room_id }: ListedRoom) {
  try {
    await deleteChat(room_id)
    // Sent after the deletion has succeeded; if it fails, nothing is broadcast and a toast tells
    // of the error.
    chatRoomHidden.send(room_id)
  } catch (error) {
    toast_error_handler(error)
  }
}

const renderRoom = ({ item }: ListRenderItemInfo<ListedRoom>) => <ChatRoomRow room={item} onHide={hide} />

/** All chats under nicknames. */
export default function NicknameChatList() {
  const rooms = usePagedList({ fetcher: fetchRooms })
  const { list, changeList, refresh } = rooms
  const closeRow = useRef<() => void>(undefined)

  useEffect(() => hearRooms(changeList), [changeList])
  useBroadcast(chatRoomChanged, ({ room_id }) => {
    // A room that is not loaded, such as one just made by a first message, has no row to change,
    // so the list is asked for anew.
    if (!list.some(room => room.room_id === room_id)) refresh()
  })

  return (
    <Page pageTitle="小纸条">
      <OpenRowContext value={closeRow}>
        <PagedFlatList
          pages={rooms}
          keyExtractor={keyOf}
          renderItem={renderRoom}
          emptyText="还没有小纸条"
          onScroll={() => closeRow.current?.()}
        />
      </OpenRowContext>
    </Page>
  )
}
