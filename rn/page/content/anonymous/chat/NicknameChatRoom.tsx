/*
 * Shows one chat and ties its parts to a single NicknameChatRoomStore. The route either names a
 * room or describes a person, and the store loads the page from that. Messages lie newest first in
 * an inverted list, so reaching its end loads older ones. Sending, blocking and panel changes go
 * through the store, and the observer draws the page again from what they leave there. Coming back
 * to the foreground asks for new messages.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { KTFlatList } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { readRoute } from '@/core/config/routeFields'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useAppState } from '@/core/page/useAppState'
import { record } from '@/core/record/record'
import { number, text as words } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { ChatFoot, refusal } from '@/page/content/anonymous/chat/ChatFoot'
import { MessageRow } from '@/page/content/anonymous/chat/MessageRow'
import { NicknameChatRoomStore } from '@/page/content/anonymous/chat/NicknameChatRoomStore'
import type { NicknameChatMessage } from '@/page/content/anonymous/chat/nicknameChatApi'
import KeyboardPanel from '@/page/content/comment/input/KeyboardPanel'

const route = record({ room_id: number, empid: words, mpid: words, fr: words, room_origin: words })

/**
 * sendText passes on nothing but text, so the panel offers no pictures, forwarding or mentions.
 */
const wordsAlone = { pic: false, forward: false, at: false }
/** The list stands on its head: a short chat begins at the top of the page all the same. */
const fromTop = { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: 8 } as const
const whole = { flex: 1 }

const { Greeting } = makeParts(tokens => ({
  Greeting: text({ marginTop: 24, textAlign: 'center', fontSize: 13, color: tokens['common-tertiary'] }),
}))

/** A chat between two who know each other by nicknames. */
const NicknameChatRoom = observer(function NicknameChatRoom() {
  const { react_id, req } = usePageContext()
  // The initialiser runs once, so the store and its loaded messages last as long as the page.
  const [store] = useState(() => new NicknameChatRoomStore())
  // headCount is not observable. It is still up to date here because the store changes it in the
  // same action as msgList, which is.
  const { msgList, headCount, moreStatus, isBlockedByMe, dialogVisible } = store

  // Also runs when the member taps the error page. Without a room_id, the store first asks whether
  // the two already have a room.
  const open = () => {
    const { room_id, empid, mpid, fr, room_origin } = readRoute(req, route)
    // 0 is none.
    return room_id ? store.getPageData(room_id) : store.enter({ empid, mpid, fr, room_origin })
  }
  const openFirst = useEffectEvent(open)
  // `void` drops the promise, since React would take a returned value for the cleanup of the
  // effect.
  useEffect(() => void openFirst(), [])
  // Does nothing before the page has loaded or while there is no room yet.
  useAppState({ onForeground: store.refresh })

  const openProfile = useEffectEvent(() =>
    openSchemaThrottle(react_id, screenRoute('GossipProfile', { guid: store.recevierGuid })),
  )
  const { isSending: isChanging, send: changeBlock } = useSending(async () => {
    // changeBlockReq turns the block to its opposite; without a ret the store has kept the old
    // state, and the toast says so.
    const { ret } = await store.changeBlockReq()
    if (!ret) toast('操作失败，请稍后再试')
  })
  // Tells the panel whether the message went out; after a refusal or failure it gives false and
  // the text stays in the input. On a ret of 2 the store has also marked the chat as refused,
  // which changes the foot.
  const sendText = async ({ text = '' }) => {
    const { ret } = await store.sendMsg({ text })
    if (ret !== 1) toast(ret === 2 ? refusal : '发送失败，请稍后再试')
    return ret === 1
  }

  // Counts from the head so that messages keep their keys. With headCount 0, three messages have
  // 0, -1 and -2; a new one makes headCount 1 and takes key 1, while the others move down one
  // index and keep theirs. Older pages join at the end with -3 and below.
  const keyOf = useCallback((_: NicknameChatMessage, index: number) => String(headCount - index), [headCount])
  // index + 1 is the message written before this one, so a time stands above the first of a run
  // that shares it. The oldest has nothing to compare with and shows its time.
  const renderMessage = useCallback(
    ({ item, index }: ListRenderItemInfo<NicknameChatMessage>) => (
      <MessageRow message={item} showsTime={item.crtime !== msgList[index + 1]?.crtime} onPressAvatar={openProfile} />
    ),
    [msgList],
  )
  return (
    <Page
      CustomTitleBar={
        <TitleBar
          title={store.pageStatus === 'success' ? store.receiverName || '小纸条' : '小纸条'}
          handleMore={msgList.length > 0 ? () => store.changeDialogVisible(true) : undefined}
        />
      }
      loaderStatus={store.pageStatus}
      loaderErrorTitle={store.errorText}
      onErrorClick={open}
    >
      {msgList.length === 0 ? <Greeting>你们只看得到对方的昵称，先打个招呼吧</Greeting> : null}
      <KTFlatList
        inverted
        data={msgList}
        keyExtractor={keyOf}
        renderItem={renderMessage}
        onEndReachedThreshold={0.5}
        onEndReached={() => {
          // What has failed waits for a tap.
          if (moreStatus !== 'error') store.loadHistoryMsg()
        }}
        ListFooterComponent={
          moreStatus === 'success' ? null : (
            <FooterLoader status={moreStatus} errorText="加载失败，点击重试" onErrorClick={store.loadHistoryMsg} />
          )
        }
        contentContainerStyle={fromTop}
        style={whole}
      />
      <ChatFoot store={store} isUnblocking={isChanging} onUnblock={changeBlock} />
      <KeyboardPanel
        // The same before and after the first message has made the room.
        cacheKey={`nickname_chat_${store.recevierGuid}`}
        placeholder="写小纸条"
        emptyTip="写点什么吧"
        visibleStatus={store.panelStatus}
        changePanelVisible={store.changePanelStatus}
        commentUserNames={store.user}
        funcConfig={wordsAlone}
        sendComment={sendText}
      />
      <ConfirmDialog
        visible={dialogVisible}
        title={isBlockedByMe ? '解除屏蔽？' : '屏蔽对方？'}
        contentText={isBlockedByMe ? '你们又可以互发小纸条。' : '你们不能再互发小纸条，之后可以随时解除。'}
        okText={isBlockedByMe ? '解除' : '屏蔽'}
        onOk={() => {
          // Closed before the request, because title and text follow isBlockedByMe and would turn
          // into the opposite question once the block has changed.
          store.changeDialogVisible(false)
          changeBlock()
        }}
        onRequestClose={() => store.changeDialogVisible(false)}
      />
    </Page>
  )
})

export default NicknameChatRoom
