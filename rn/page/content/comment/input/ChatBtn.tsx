import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { openAnonymousChat } from '@/page/content/gossip/open/openAnonymousChat'

interface Props {
  /** Of the author who is being answered. */
  empid?: string
  /** The comment that is being answered. */
  mpid?: number | string
  /** 1 in a company's circle, else 0. */
  roomOrigin?: 0 | 1
  afterClick?: () => void
}

const { Chat, Label } = makeParts(tokens => ({
  Chat: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 4,
    height: 32,
    marginRight: 16,
    marginBottom: 12,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Label: text({ fontSize: 13, color: tokens['common-primary'] }),
}))

/** Above the keyboard: a talk under nicknames with whom the member answers. */
export function ChatBtn({ empid, mpid, roomOrigin = 0, afterClick }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  const open = () => {
    openAnonymousChat({ context, empid, mpid, fr: 'comment_keyboard', room_origin: roomOrigin })
    afterClick?.()
  }
  return (
    <Chat onPress={open}>
      <IconPicture kind="comment" size={16} color={tokens['common-primary']} />
      <Label>私下聊聊</Label>
    </Chat>
  )
}
