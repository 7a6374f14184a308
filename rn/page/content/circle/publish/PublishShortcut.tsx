/*
 * Draws the entry for writing in a circle: a button, a box with an invitation, or both. Taps on
 * either go through one handler, which records them and then hands `onPress` a 1 or a 0. The box
 * gets its movement from `useGuideBox`, which starts once the row reports its height and calls
 * back when the box has unfolded and folded.
 */
import type { LayoutChangeEvent } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { getSafeBottomMargin } from '@/core/device/screen'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { unfoldedWidth, useGuideBox } from '@/page/content/circle/publish/useGuideBox'
import { PublishButton } from '@/page/content/feed/pages/subtab/PublishButton'

/**
 * `show_text` alone decides whether there is a box; the other two fields have fallbacks.
 */
interface Guide {
  show_text?: number
  guide_type?: string
  guide_text?: string
}

interface Props {
  guide?: Guide
  webcid: number | string
  /** What is published can be read once. */
  isBurnAfterRead?: boolean
  /** In its tab the host draws the button, and the box alone is left. */
  hasButton: boolean
  /** Gets 1 from the box and 0 from the button. */
  onPress: (is_guide: number) => void
  handleAnimationfinished?: () => void
  /** The box has folded: it does not unfold again by itself. */
  onGuideFinished: () => void
}

const usualType = 'daily_guide'
const usualTexts: Record<string, string> = {
  daily_guide: '今天过得怎么样？和同事说说吧',
  ai_text_guide: '不知道说什么？挑一条改改就能发',
}

/** Records a tap. Answers 1 when it was on the box. */
function tapShortcut(source: string, { guide, webcid, isBurnAfterRead }: Omit<Props, 'hasButton' | 'onPress'>) {
  // The source is the string that the two `onPress` handlers below pass to `tap`; whatever is not
  // the box counts as the button.
  const is_guide = source === 'shortcut_guide_textbox' ? 1 : 0
  trackEvent('shortcut_textbox_click', {
    circle_id: webcid,
    circle_type: 5,
    is_guide,
    shortcut_type: is_guide ? guide?.guide_type || usualType : '',
    ...(isBurnAfterRead && { type: 'burn_after_read' }),
  })
  return is_guide
}

/**
 * The row has the full unfolded width from the start, while the box around it grows and cuts off
 * the rest. The text is therefore laid out in its final lines at once, and the height measured
 * while folded is the one to unfold to.
 */
const { Box, Row, Line, Words } = makeParts(tokens => ({
  Box: animatedView({
    position: 'absolute',
    right: 16,
    bottom: 104 + getSafeBottomMargin(),
    overflow: 'hidden',
    borderRadius: 15,
    backgroundColor: tokens['common-main'],
  }),
  Row: touchable({
    position: 'absolute',
    top: 0,
    right: 0,
    width: unfoldedWidth,
    paddingHorizontal: 14,
    paddingVertical: 12,
  }),
  Line: animatedView({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Words: text({ flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-text-white'] }),
}))

/** The way to write in a circle. Now and then a box unfolds at it and invites to that. */
export function PublishShortcut(props: Props) {
  const { guide, hasButton, onPress } = props
  const tap = useTapOnce((source: string) => onPress(tapShortcut(source, props)))
  // The key gives a guide of another type a fresh box, which is measured and unfolds again. Under
  // the same key the box would keep its first height and stay folded.
  return (
    <>
      {guide?.show_text ? <GuideBox {...props} key={guide.guide_type} onTap={tap} /> : null}
      {hasButton ? <PublishButton isAllowed onPress={() => tap('shortcut')} /> : null}
    </>
  )
}

interface BoxProps extends Pick<Props, 'guide' | 'webcid' | 'handleAnimationfinished' | 'onGuideFinished'> {
  onTap: (source: string) => void
}

function GuideBox({ guide = {}, webcid, onTap, handleAnimationfinished, onGuideFinished }: BoxProps) {
  const { guide_type, guide_text } = guide
  // Used for the record and for the choice of text, so that a guide without a type is shown and
  // counted as the daily one.
  const shortcut_type = guide_type || usualType
  const { tokens } = useTheme()
  const { box, words, measure } = useGuideBox({
    // Recorded when the unfolding starts, not when the box is mounted.
    onUnfold: () => trackEvent('shortcut_textbox_aitext_show', { circle_id: webcid, circle_type: 5, shortcut_type }),
    onFolded() {
      handleAnimationfinished?.()
      onGuideFinished()
    },
  })
  // The server's text wins, then the text of the type, then the daily one. With the type
  // "ai_textbox_exit" and no text, the daily words appear, while the record keeps
  // "ai_textbox_exit".
  return (
    <Box style={box}>
      <Row
        activeOpacity={0.8}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => measure(nativeEvent.layout.height)}
        onPress={() => onTap('shortcut_guide_textbox')}
      >
        <Line style={words}>
          <Words>{guide_text || usualTexts[shortcut_type] || usualTexts[usualType]}</Words>
          <IconPicture kind="right" size={12} color={tokens['common-text-white']} />
        </Line>
      </Row>
    </Box>
  )
}
