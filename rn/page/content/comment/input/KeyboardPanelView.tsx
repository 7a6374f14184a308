/*
 * Lays the board over its page: a dimmed mask, then a panel with names, score, input, picture,
 * buttons and, when asked for, the emoji grid. It does not observe the draft itself; the small
 * observer components inside do, which keeps a keystroke from redrawing everything. Its own task
 * is the focus: visibleStatus decides whether the field has it, and focusing reports back through
 * onFocus.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useLayoutEffect, useRef } from 'react'
import { type TextInput, View } from 'react-native'
import { useKeyboardHeight } from '@/components/hook/useKeyboardHeight'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'
import { getBottomSpace } from '@/core/device/screen'
import { coverPage } from '@/core/page/coverPage'
import type { EmojiCode } from '@/core/util/emoji'
import { BoardButtons, type BoardButtonsProps } from '@/page/content/comment/input/BoardButtons'
import type { BoardProps } from '@/page/content/comment/input/BoardProps'
import type { CommentDraft } from '@/page/content/comment/input/CommentDraft'
import { CommentInputToolbar } from '@/page/content/comment/input/CommentInputToolbar'
import { DraftPicture } from '@/page/content/comment/input/DraftPicture'
import { EmojiPanel } from '@/page/content/comment/input/EmojiPanel'
import { IdentityList } from '@/page/content/comment/input/IdentityList'
import { MentionShortcuts } from '@/page/content/comment/input/MentionShortcuts'
import type { MentionShortcut } from '@/page/content/comment/input/mentionShortcuts'
import { NameButton } from '@/page/content/comment/input/NameButton'
import type { QuickEmoji } from '@/page/content/comment/input/quickEmojis'
import { ScoreInput } from '@/page/content/comment/input/ScoreInput'
import { getDefaultName, mayForward } from '@/page/content/comment/userNames'

interface Props
  extends Omit<BoardButtonsProps, 'canForward'>,
    Pick<
      BoardProps,
      'placeholder' | 'commentUserNames' | 'onUserNameChange' | 'keyboardAvoidanceMode' | 'topNode' | 'supplementNode'
    > {
  isChoosingName: boolean
  onNamePress: () => void
  quickEmojis: readonly QuickEmoji[]
  onEmojiPress: (code: EmojiCode) => void
  onFocus: () => void
  /**
   * An empty list, or funcConfig.at set to false, removes the shortcut tool from the toolbar
   * altogether.
   */
  shortcuts: {
    list: readonly MentionShortcut[]
    isOpen: boolean
    tip?: string
    toggle: () => void
    closeTip: () => void
  }
  onShortcutPress: (person: MentionShortcut) => void
  /** A tap beside the panel. */
  onCancel: () => void
}

/**
 * The mask comes before the panel inside the layer, so the panel lies on top of it and taps on the
 * panel do not cancel.
 */
const { Layer, Mask, Panel, Names, Undecided } = makeParts(tokens => ({
  Layer: view({ position: 'absolute', inset: 0, zIndex: 10, justifyContent: 'flex-end', overflow: 'hidden' }),
  Mask: touchable({ position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.4)' }),
  Panel: view({
    paddingTop: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Names: view({ marginBottom: 12, borderBottomWidth: 0.5, borderBottomColor: tokens['common-border'] }),
  Undecided: text({ paddingHorizontal: 16, paddingBottom: 4, fontSize: 13, color: tokens['common-red'] }),
}))

// Android makes the window smaller.
const usualMode = () => (isIOS() ? 'spacer' : 'window-resize')

/** The look of the board: all that it shows is in the draft and its properties. */
export function KeyboardPanelView({ draft, keyboardAvoidanceMode = usualMode(), ...props }: Props) {
  const { visibleStatus, commentUserNames = [], isChoosingName, shortcuts, onEmojiPress } = props
  const name = getDefaultName(commentUserNames)
  // There are names but none is the default, so the list is forced open with a red note until one
  // is picked. An empty list does not count as undecided, as there is nothing to choose.
  const isUndecided = !name && commentUserNames.length > 0
  const input = useRef<TextInput>(null)
  const layer = useRef<View>(null)
  // A layout effect runs once the ref is set but before the first paint. What coverPage returns
  // goes to React as the cleanup.
  useLayoutEffect(() => coverPage(layer.current), [])
  // 'emoji' and 'pause' both take the focus away, which hides the keyboard.
  useEffect(() => {
    if (visibleStatus !== 'text') input.current?.blur()
    else if (!input.current?.isFocused()) {
      // This runs only if the field is not focused yet. When a member taps into the text while the
      // emoji panel is open, the focus comes first and the status follows; placing the cursor then
      // would move it away from where they tapped.
      input.current?.focus()
      draft.placeCursor()
    }
  }, [visibleStatus, draft])

  // Focusing the field calls onFocus, through which KeyboardBoard closes the list and leaves the
  // emoji panel, so writing can go on at once.
  const changeNames: typeof props.onUserNameChange = names => {
    props.onUserNameChange?.(names)
    input.current?.focus()
  }

  return (
    <Layer ref={layer}>
      <Mask accessibilityLabel="收起评论" activeOpacity={1} onPress={props.onCancel} />
      {props.topNode}
      <Panel>
        {isChoosingName || isUndecided ? (
          <Names>
            {isUndecided ? <Undecided>这里不能用原来的评论身份，请重新选择</Undecided> : null}
            <IdentityList names={commentUserNames} onChange={changeNames} />
          </Names>
        ) : null}
        {props.supplementNode}
        {props.showScoreRating ? <DraftScore draft={draft} /> : null}
        <CommentInputToolbar
          inputRef={input}
          draft={draft}
          placeholder={props.placeholder}
          onFocus={props.onFocus}
          quickEmojis={props.quickEmojis}
          onQuickEmojiPress={({ id }) => onEmojiPress(id)}
          tool={
            props.funcConfig?.at === false || shortcuts.list.length === 0
              ? undefined
              : {
                  ...shortcuts,
                  tip: isChoosingName ? undefined : shortcuts.tip,
                  onPress: shortcuts.toggle,
                  onTipClose: shortcuts.closeTip,
                }
          }
        >
          <NameButton names={commentUserNames} isOpen={isChoosingName} onPress={props.onNamePress} />
        </CommentInputToolbar>
        {shortcuts.isOpen ? <MentionShortcuts list={shortcuts.list} onPress={props.onShortcutPress} /> : null}
        <DraftPicture draft={draft} />
        <BoardButtons
          draft={draft}
          canForward={props.funcConfig?.forward !== false && mayForward(name)}
          funcConfig={props.funcConfig}
          visibleStatus={visibleStatus}
          showScoreRating={props.showScoreRating}
          onPicturePress={props.onPicturePress}
          onMentionPress={props.onMentionPress}
          onEmojiSwitch={props.onEmojiSwitch}
          onSend={props.onSend}
        />
        {visibleStatus === 'emoji' ? <EmojiPanel onPress={onEmojiPress} onErase={() => draft.erase()} /> : null}
        {keyboardAvoidanceMode === 'spacer' ? <KeyboardRoom /> : <View style={{ height: getBottomSpace() }} />}
      </Panel>
    </Layer>
  )
}

/**
 * An observer of its own, because the view around it would not redraw when the score changes.
 */
const DraftScore = observer(function DraftScore({ draft }: { draft: CommentDraft }) {
  return <ScoreInput score={draft.score} onChange={score => draft.change({ score })} />
})

/**
 * Reads the keyboard height in a component of its own, so that a change of it redraws this spacer
 * and not the whole board.
 */
function KeyboardRoom() {
  const { keyboard_height } = useKeyboardHeight()
  // The larger value counts, not the sum: a keyboard of 280 over a bottom space of 34 gives 280,
  // and with the keyboard hidden the 34 remain.
  return <View style={{ height: Math.max(keyboard_height, getBottomSpace()) }} />
}
