/*
 * Draws the row of buttons of a comment board: tools on the left, the choice to forward and the
 * send button on the right. It keeps no state of its own. Presses go out through the callbacks,
 * except the forward choice, which is written straight into the draft. As an observer it draws
 * again when the draft fields it has read change, so the send button follows the typing.
 */
import { observer } from 'mobx-react-lite'
import { Button } from '@/components/button/Button'
import { CheckMark } from '@/components/choice/CheckMark'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { BoardProps } from '@/page/content/comment/input/BoardProps'
import type { CommentDraft } from '@/page/content/comment/input/CommentDraft'

export interface BoardButtonsProps extends Pick<BoardProps, 'funcConfig' | 'visibleStatus' | 'showScoreRating'> {
  draft: CommentDraft
  /**
   * Comes ready decided from the owner: funcConfig.forward is not looked at here.
   */
  canForward: boolean
  onPicturePress: () => void
  onMentionPress: () => void
  onEmojiSwitch: () => void
  onSend: () => void
}

/**
 * Room takes the width that is left, which pushes what follows it to the right edge, with or
 * without Forward.
 */
const { Row, Tool, Forward, ForwardText, Room } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', height: 52, paddingLeft: 8, paddingRight: 16 }),
  Tool: touchable({ alignItems: 'center', justifyContent: 'center', width: 44, height: 44 }),
  Forward: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, height: 44, marginRight: 12 }),
  ForwardText: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Room: view({ flex: 1 }),
}))

/** What can go with the text, and the way out. */
export const BoardButtons = observer(function BoardButtons({
  draft,
  canForward,
  funcConfig = {},
  visibleStatus,
  showScoreRating,
  onPicturePress,
  onMentionPress,
  onEmojiSwitch,
  onSend,
}: BoardButtonsProps) {
  const { tokens } = useTheme()
  // Both faces of the switch call the same onEmojiSwitch, so the owner has to tell the direction
  // from its own status.
  const isEmoji = visibleStatus === 'emoji'
  const tool = (label: string, kind: IconKind, onPress: () => void) => (
    <Tool accessibilityLabel={label} onPress={onPress}>
      <IconPicture kind={kind} size={24} color={tokens['common-primary']} />
    </Tool>
  )
  // Picks the colour only, as onSend is handed to the button in both cases. Spaces alone do not
  // count as content. A score of 3 without text gives blue if showScoreRating is set, and gray if
  // it is not.
  const canSend = draft.hasContent || (showScoreRating && draft.score > 0)
  return (
    <Row>
      {funcConfig.pic === false ? null : tool('图片', 'photo', onPicturePress)}
      {funcConfig.at === false ? null : tool('提到', 'at', onMentionPress)}
      {isEmoji ? tool('键盘', 'keys', onEmojiSwitch) : tool('表情', 'face', onEmojiSwitch)}
      <Room />
      {canForward ? (
        <Forward
          accessibilityRole="checkbox"
          aria-checked={draft.forward}
          onPress={() => draft.change({ forward: !draft.forward })}
        >
          <CheckMark checked={draft.forward} />
          <ForwardText>同时转发</ForwardText>
        </Forward>
      ) : null}
      <Button type={canSend ? 'button_s_exact_blue_round' : 'button_s_exact_gray_round'} onClick={onSend}>
        发送
      </Button>
    </Row>
  )
})
