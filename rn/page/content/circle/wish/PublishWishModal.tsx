/*
 * Shows a popup in which the member writes a wish, picks the name it appears under and publishes
 * it. The text is what was typed or else the server's proposal, and the picture and the input bar
 * both show that same text. Sending checks the text, then the profile, then publishes, and hands
 * the new wish to onPublished. Closing the popup is left to the caller, also after publishing.
 */
import { useState } from 'react'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { toJson } from '@/core/host/Json'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { OtherWishesEntry } from '@/page/content/circle/wish/OtherWishesEntry'
import { mostCharacters, WishInputBar } from '@/page/content/circle/wish/WishInputBar'
import { WishPicture } from '@/page/content/circle/wish/WishPicture'
import type { WishIdentities } from '@/page/content/circle/wish/wishIdentities'
import type { WishText } from '@/page/content/circle/wish/wishRecords'
import { CommentUserNameType } from '@/page/content/comment/userNames'
import { publishGossip } from '@/page/content/gossip/publishGossip'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props {
  visible: boolean
  /** The circle in which the wish is published. */
  webcid: number | string
  /**
   * Drawn behind the text and also sent along with the wish.
   */
  cover: string
  /** What the server proposes. */
  wishContent?: WishText
  userInfo?: WishIdentities
  onClose: () => void
  onPublished: (wish: Gossip) => void
  /**
   * Without it the row that leads to other wishes is not drawn.
   */
  openOtherWishes?: () => void
}

const { Body } = makeParts(() => ({
  Body: view({ gap: 12, padding: 16 }),
}))

/** Where a member writes a wish. What was typed stays until it is published. */
export function PublishWishModal({ visible, webcid, cover, wishContent, userInfo = {}, ...props }: Props) {
  const { react_id } = usePageContext()
  // Undefined means nothing was typed yet, which differs from an empty text.
  const [typed, setTyped] = useState<string>()
  const [username_type, choose] = useState<number>(CommentUserNameType.nickname)
  // With the proposal 'A', undefined shows 'A', but once the member deletes everything typed is ''
  // and the field stays empty. With || the proposal would come back at that moment.
  const content = typed ?? wishContent?.content ?? ''

  // The real name is offered only when real is there. An empty name falls back to a general label,
  // so no chip is blank.
  const { gossip, real } = userInfo
  // What the deployment offers may come late, and must not put another name under the text.
  const names = [
    { type: CommentUserNameType.nickname, name: gossip?.name || '社区昵称' },
    ...(real ? [{ type: CommentUserNameType.realName, name: real.name || '实名' }] : []),
  ]

  const { isSending, send } = useSending(async () => {
    // Only the check trims; the text is published with its outer spaces.
    if (!content.trim()) return toast('先写下你的愿望')
    // Exactly mostCharacters still passes. length counts UTF-16 units, so many an emoji counts as
    // two.
    if (content.length > mostCharacters) return toast(`愿望最多${mostCharacters}个字`)
    // Asked after the text checks, so an empty or overlong text ends before it. A falsy answer
    // stops the sending and keeps the text.
    if (!(await badProfileIntercept())) return
    const wish_card = toJson({ cover })
    const { gossip } = await publishGossip(content, webcid, {
      username_type,
      wish_card,
      extra_infomation: { react_id },
    })
    // Reached only when publishing did not throw, so a failed attempt keeps the text. Going back
    // to undefined shows the proposal again for the next wish.
    setTyped(undefined)
    // Hands over a shallow copy; an answer without a gossip becomes an empty object, so the
    // receiver has to cope with a wish that has no id.
    props.onPublished({ ...gossip })
  })

  return (
    <PopupModal visible={visible} title="许下一个愿望" footer={null} onClose={props.onClose}>
      <Body>
        <WishPicture cover={cover} content={content || '我的愿望...'} />
        <ChoiceChips
          size="m"
          isSingle
          options={names.map(({ type, name }) => ({ value: type, label: name }))}
          chosen={[username_type]}
          onToggle={choose}
        />
        <WishInputBar content={content} setContent={setTyped} handleConfirm={send} sending={isSending} />
      </Body>
      {props.openOtherWishes ? <OtherWishesEntry onPress={props.openOtherWishes} /> : null}
    </PopupModal>
  )
}
