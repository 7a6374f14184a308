import { memo } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { InlineImage } from '@/components/image/InlineImage'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { EmojiImageTable } from '@/components/richText/EmojiImageTable'
import type { NicknameChatMessage } from '@/page/content/anonymous/chat/nicknameChatApi'

interface Props {
  message: NicknameChatMessage
  /** The message before it was written at another time. */
  showsTime: boolean
  /** Opens the anonymous profile of the other one. */
  onPressAvatar: () => void
}

const { Frame, Time, Line, Face, Bubble, Words, Read } = makeParts((tokens, isDark) => ({
  Frame: view({ paddingVertical: 8, paddingHorizontal: 16 }),
  Time: text({ marginBottom: 12, textAlign: 'center', fontSize: 12, color: tokens['common-tertiary'] }),
  Line: view({ flexDirection: 'row', alignItems: 'flex-start', gap: 8 }, { isOwn: { flexDirection: 'row-reverse' } }),
  Face: touchable({ borderRadius: 18 }),
  Bubble: view(
    {
      flexShrink: 1,
      maxWidth: '76%',
      paddingVertical: 9,
      paddingHorizontal: 12,
      borderRadius: 12,
      borderTopLeftRadius: 4,
      backgroundColor: tokens['bg-card'],
    },
    {
      isOwn: {
        borderTopLeftRadius: 12,
        borderTopRightRadius: 4,
        backgroundColor: isDark ? tokens['common-blue-bg'] : '#D6E4FF',
      },
    },
  ),
  Words: text({ fontSize: 16, lineHeight: 22, color: tokens['common-primary'] }),
  Read: text({ alignSelf: 'flex-end', fontSize: 11, color: tokens['common-tertiary'] }),
}))

/** One message. It is drawn anew only when it has changed. */
export const MessageRow = memo(function MessageRow({ message, showsTime, onPressAvatar }: Props) {
  const { avatar, name, content, crtime, is_me, read } = message
  const isOwn = is_me === 1
  const face = <Avatar uri={avatar} size={36} shape="round" />
  return (
    <Frame>
      {showsTime && crtime ? <Time>{crtime}</Time> : null}
      <Line isOwn={isOwn}>
        {isOwn ? (
          face
        ) : (
          <Face accessibilityLabel={`${name ?? ''}的主页`} onPress={onPressAvatar}>
            {face}
          </Face>
        )}
        <Bubble isOwn={isOwn}>
          <Words selectable>{withFaces(content)}</Words>
        </Bubble>
        {isOwn ? <Read>{read ? '已读' : '未读'}</Read> : null}
      </Line>
    </Frame>
  )
})

const inLine = { width: 18, height: 18 }

/** The input writes faces as words in brackets. All else is plain: strangers could write marks that lead anywhere. */
const withFaces = (content: string) =>
  content.split(/(\[[^[\]]+\])/).map((part, index) => {
    const uri = index % 2 ? EmojiImageTable[part] : undefined
    // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a message never change
    return uri ? <InlineImage key={index} source={{ uri }} accessibilityLabel={part} style={inLine} /> : part
  })
