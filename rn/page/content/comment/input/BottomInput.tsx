import { type ReactNode, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { getBottomSpace } from '@/core/device/screen'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { IdentityList } from '@/page/content/comment/input/IdentityList'
import { NameButton } from '@/page/content/comment/input/NameButton'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Props {
  placeholder?: string
  commentUserNames?: readonly CommentUserName[]
  /** Gets the whole list with another name chosen. */
  onUserNameChange?: (names: CommentUserName[]) => void
  onInputPress: () => void
  onEmojiPress?: () => void
  /** Each has the last word before the input or the names open: false, or a promise of it, keeps them closed. */
  beforeInputPress?: () => unknown
  beforeAvatarPress?: () => unknown
  /** Goes into the record of a tap on the emoji, of which there is none without it. */
  trackArgs?: object
  /** The page's own, beside the input. */
  children?: ReactNode
}

const { Bar, Row, Field, Placeholder, Emoji } = makeParts(tokens => ({
  Bar: view({
    borderTopWidth: 0.5,
    borderTopColor: tokens['common-border'],
    paddingBottom: getBottomSpace(),
    backgroundColor: tokens['bg-card'],
  }),
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8, height: 56, paddingHorizontal: 16 }),
  Field: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    flex: 1,
    height: 40,
    paddingLeft: 14,
    borderRadius: 20,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Placeholder: text({ flex: 1, fontSize: 14, color: tokens['common-tertiary'] }),
  Emoji: touchable({ alignItems: 'center', justifyContent: 'center', width: 44, height: 40 }),
}))

/** The input while nobody writes, at the lower edge of a page. */
export function BottomInput({
  placeholder,
  commentUserNames = [],
  onUserNameChange,
  onInputPress,
  onEmojiPress,
  beforeInputPress,
  beforeAvatarPress,
  trackArgs,
  children,
}: Props) {
  const { tokens } = useTheme()
  const [isChoosing, choose] = useState(false)

  const unlessRefused = (guard: (() => unknown) | undefined, open: () => void) => async () => {
    if ((await guard?.()) !== false) open()
  }
  const openEmoji = () => {
    if (trackArgs) trackEvent('comment_pub_board_click', { ...trackArgs, click_area: 'add_emoji' })
    onEmojiPress?.()
  }
  // The board may take a moment to come.
  const pressName = useTapOnce(unlessRefused(beforeAvatarPress, () => choose(true)))
  const pressInput = useTapOnce(unlessRefused(beforeInputPress, onInputPress))
  const pressEmoji = useTapOnce(unlessRefused(beforeInputPress, openEmoji))
  return (
    <Bar>
      <Row>
        <NameButton names={commentUserNames} onPress={pressName} />
        <Field accessibilityRole="none" activeOpacity={1} onPress={pressInput}>
          <Placeholder accessibilityRole="button" accessibilityLabel={placeholder || '写评论'} numberOfLines={1}>
            {placeholder}
          </Placeholder>
          {onEmojiPress ? (
            <Emoji accessibilityLabel="表情" onPress={pressEmoji}>
              <IconPicture kind="face" size={22} color={tokens['common-secondary']} />
            </Emoji>
          ) : null}
        </Field>
        {children}
      </Row>
      <PopupModal visible={isChoosing} title="选择评论身份" footer={null} onClose={() => choose(false)}>
        <IdentityList
          names={commentUserNames}
          onChange={names => {
            choose(false)
            onUserNameChange?.(names)
          }}
        />
      </PopupModal>
    </Bar>
  )
}
