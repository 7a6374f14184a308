/*
 * Searches the chats on the phone for the word of the result list and draws up to two sections,
 * chats first and messages after them. `findChats` shapes the answer into sections that carry
 * their own title, rows, count of what remains and way to open the rest, so the drawing code
 * treats both alike. A section without rows is left out together with its head.
 */
import { use } from 'react'
import { type GestureResponderEvent, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'
import { KeltoNative } from '@/core/host/KeltoNative'
import { useRecord } from '@/core/list/useRecord'
import { ResultListContext } from '@/page/search/list/ResultListContext'
import { markPlain } from '@/page/search/request/markWords'
import { SectionHead } from '@/page/search/result/SectionHead'
import { SectionMoreRow } from '@/page/search/result/SectionMoreRow'
import {
  type FoundChat,
  navigateToMoreDialogs,
  navigateToMoreMessages,
  searchMessages,
} from '@/page/search/result/searchMessages'

const { Row, Lines, Name } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1, gap: 2, pointerEvents: 'none' }),
  Name: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
}))

/** What is said in a chat is for the member alone: it goes into no record. */
async function findChats(keyword: string) {
  const { messages, messagesRemain, dialogs, dialogsRemain } = await searchMessages(keyword)
  // Without its partner a chat cannot be opened.
  const marked = (chats: FoundChat[]) =>
    chats.filter(({ uid }) => uid).map(chat => ({ ...chat, text: markPlain(chat.text, [keyword]) }))
  // Empty sections go after the chats without a partner have been dropped, so a section that held
  // nothing else vanishes too.
  return [
    { title: '聊天', chats: marked(dialogs), remain: dialogsRemain, openAll: navigateToMoreDialogs },
    { title: '聊天记录', chats: marked(messages), remain: messagesRemain, openAll: navigateToMoreMessages },
  ].filter(({ chats }) => chats.length > 0)
}

/** What a word finds in the member's own chats. */
export function MessageResults() {
  const { word } = use(ResultListContext)
  // Until the search has answered there is no data, and nothing is drawn.
  const { data = [] } = useRecord({ fetcher: findChats, filter: word })
  return data.map(({ title, chats, remain, openAll }) => {
    // Preventing the default keeps `SectionMoreRow` from switching tabs: "message" is no tab, and
    // the rest is shown by the host instead.
    const openMore = (event: GestureResponderEvent) => {
      event.preventDefault()
      openAll(word)
    }
    // The key joins partner and message, since several messages found may come from one chat.
    return (
      <View key={title}>
        <SectionHead title={title} />
        {chats.map(chat => (
          <ChatRow key={`${chat.uid} ${chat.mid}`} chat={chat} />
        ))}
        {remain > 0 ? <SectionMoreRow stype="message" moreText={`查看更多${title}`} onPress={openMore} /> : null}
      </View>
    )
  })
}

/**
 * `text` is the marked line here and hides the imported style helper of that name. A chat found
 * without a message id passes null, and on a host that has no `chat` the press does nothing.
 */
function ChatRow({ chat: { mid, uid, name, avatar, text } }: { chat: FoundChat }) {
  const { tokens } = useTheme()
  return (
    <Row pressThrottle={500} onPress={() => KeltoNative.chat?.(mid ?? null, String(uid), false, null, false)}>
      <Avatar uri={avatar} size={40} shape="round" />
      <Lines>
        <Name numberOfLines={1}>{name}</Name>
        <MarkedText text={text} fontSize={13} numberOfLines={1} textColor={tokens['common-secondary']} isInert />
      </Lines>
    </Row>
  )
}
