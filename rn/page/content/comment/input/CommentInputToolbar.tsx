/*
 * Lays out the row in which a comment is written: the page's own children, the draft's input with
 * an optional tool at its end, and below them emoji for one tap. Text goes through the draft,
 * which DraftInput gets as it is, while presses on emoji, tool and tip are left to the owner. A
 * tip over the tool needs a place first, which useToolTip works out from the two refs and the
 * layout of the toolbar.
 */
import type { ReactNode, Ref } from 'react'
import { Image, type TextInput, View } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { BlueTipParts } from '@/components/overlay/BlueTipParts'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { CommentDraft } from '@/page/content/comment/input/CommentDraft'
import { DraftInput } from '@/page/content/comment/input/DraftInput'
import type { QuickEmoji } from '@/page/content/comment/input/quickEmojis'
import { tipWidth } from '@/page/content/comment/input/toolTipPosition'
import { useToolTip } from '@/page/content/comment/input/useToolTip'

interface Tool {
  /**
   * Always told to screen readers, but seen only in the old style, where the icon turns into a
   * cross.
   */
  isOpen: boolean
  onPress: () => void
  /** Says what the tool is for, until it is put away. */
  tip?: string
  /**
   * Called by a press on the tip. The toolbar does not hide the tip itself: it stays until the
   * owner stops passing the text.
   */
  onTipClose?: () => void
}

interface Props {
  /**
   * Reaches the text input within, not the toolbar around it.
   */
  inputRef?: Ref<TextInput>
  draft: CommentDraft
  placeholder?: string
  numberOfLines?: number
  onFocus?: () => void
  /**
   * An empty list leaves out the whole row. The same emoji may come twice, so keys join id and
   * position. Screen readers get the id without its first and last sign: "[ab]" is read as "ab".
   */
  quickEmojis?: readonly QuickEmoji[]
  /**
   * Nothing is inserted here: the owner puts the emoji into the draft.
   */
  onQuickEmojiPress: (emoji: QuickEmoji) => void
  tool?: Tool
  /**
   * False gives the quick emoji a gray frame and the tool a slightly smaller icon, and it is
   * passed on for the placing of the tip.
   */
  isNewStyle?: boolean
  /** Stands before the input. */
  children?: ReactNode
}

/**
 * Box pads 10 above and below, so a tool 20 high just fills its minHeight of 40. Aligning to
 * flex-start keeps the tool at the first line when the text grows. The tool's hitSlop of 10 on
 * each side widens its 20 by 20 to 40 by 40 for the finger.
 */
const { Toolbar, Row, Box, ToolButton, QuickRow, QuickButton } = makeParts(tokens => ({
  Toolbar: view({ paddingHorizontal: 16 }),
  Row: view({ flexDirection: 'row', alignItems: 'flex-start', gap: 8 }),
  Box: view({
    flexDirection: 'row',
    alignItems: 'flex-start',
    flex: 1,
    gap: 8,
    minHeight: 40,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  ToolButton: touchable({ width: 20, height: 20, alignItems: 'center', justifyContent: 'center' }),
  QuickRow: view({ flexDirection: 'row', justifyContent: 'space-between', paddingTop: 10 }),
  QuickButton: touchable(
    { alignItems: 'center', justifyContent: 'center', width: 36, height: 32 },
    { framed: { borderRadius: 16, backgroundColor: tokens['tag-gray-bg'] } },
  ),
}))
const { TipsView, TipsTxtWrapper, TipsText, TipsArrowDownView } = BlueTipParts
const emojiSize = { width: 24, height: 24 }
const tipText = { paddingVertical: 8, paddingRight: 12 }

/** The input's row: what stands before it, the text, a tool at its end, and emoji for one tap. */
export function CommentInputToolbar({
  inputRef,
  draft,
  placeholder,
  numberOfLines = 5,
  onFocus,
  quickEmojis = [],
  onQuickEmojiPress,
  tool,
  isNewStyle = true,
  children,
}: Props) {
  const { tokens } = useTheme()
  // An empty tip counts as none. The button's ref sits on a View around the tool, and without a
  // tool it stays unset. The tip is drawn only once there is both a place and a text.
  const { toolbar, button, place, measure } = useToolTip(Boolean(tool?.tip), isNewStyle)
  return (
    <Toolbar ref={toolbar} onLayout={measure}>
      <Row>
        {children}
        <Box>
          <DraftInput
            ref={inputRef}
            draft={draft}
            placeholder={placeholder}
            numberOfLines={numberOfLines}
            onFocus={onFocus}
          />
          {tool ? (
            <View ref={button}>
              <ToolButton
                accessibilityLabel="最近提到的人"
                aria-expanded={tool.isOpen}
                hitSlop={10}
                onPress={tool.onPress}
              >
                <IconPicture
                  kind={!isNewStyle && tool.isOpen ? 'close' : 'add-friend'}
                  size={isNewStyle ? 18 : 17}
                  color={tokens['common-secondary']}
                />
              </ToolButton>
            </View>
          ) : null}
        </Box>
      </Row>
      {quickEmojis.length > 0 ? (
        <QuickRow>
          {quickEmojis.map((emoji, index) => (
            <QuickButton
              // biome-ignore lint/suspicious/noArrayIndexKey: one may stand there twice
              key={`${emoji.id}_${index}`}
              framed={!isNewStyle}
              accessibilityLabel={emoji.id.slice(1, -1)}
              onPress={() => onQuickEmojiPress(emoji)}
            >
              <Image source={{ uri: emoji.file }} style={emojiSize} />
            </QuickButton>
          ))}
        </QuickRow>
      ) : null}
      {place && tool?.tip ? (
        <TipsView onPress={tool.onTipClose} style={{ left: place.left, bottom: place.bottom, width: tipWidth }}>
          <TipsTxtWrapper>
            <TipsText style={tipText}>{tool.tip}</TipsText>
          </TipsTxtWrapper>
          <TipsArrowDownView style={{ marginLeft: place.arrowOffset }} />
        </TipsView>
      ) : null}
    </Toolbar>
  )
}
