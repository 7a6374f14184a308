import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { KeltoNative } from '@/core/host/KeltoNative'
import { trackEvent } from '@/core/tracking/trackEvent'

interface Props {
  /** Who wrote the post. */
  userId?: number | string
  contentId?: number | string
  /** Has its turn before the chat opens, and may name a message to open it at. */
  beforeOpenIm?: () => string | undefined
}

const { Entry, Words } = makeParts(tokens => ({
  Entry: touchable({ alignItems: 'center', justifyContent: 'center', minWidth: 40, height: 40 }),
  Words: text({ marginTop: 2, fontSize: 10, lineHeight: 12, color: tokens['common-secondary'] }),
}))

/** Beside the input of a post whose author wants to be written to. */
export function DetailChatEntry({ userId, contentId, beforeOpenIm }: Props) {
  const { tokens } = useTheme()
  if (!userId) return null
  const openChat = () => {
    trackEvent('detail_chat_entry_click', { content_id: contentId, u2: userId })
    KeltoNative.chat?.(beforeOpenIm?.() ?? null, String(userId), false, null, false)
  }
  return (
    <Entry onPress={openChat}>
      <IconPicture kind="comment" size={20} color={tokens['common-primary']} />
      <Words>私聊</Words>
    </Entry>
  )
}
