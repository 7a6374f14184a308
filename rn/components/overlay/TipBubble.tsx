/*
 * Draws a white note with an arrow above or below it, and keeps for itself whether it is shown. A
 * tap hides it at once and then tells the caller, who need not answer. A changed `visible`
 * overrules what the last tap did.
 */
import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { WhiteTipParts } from '@/components/overlay/WhiteTipParts'
import { pt } from '@/components/scale/base375'

interface Props {
  title?: string
  /** The bubble follows it, where it is given, until the next tap. */
  visible?: boolean
  defaultVisible?: boolean
  arrowDirection?: 'up' | 'down'
  showClose?: boolean
  /** Callers place the bubble with it. */
  style?: StyleProp<ViewStyle>
  arrowStyle?: StyleProp<ViewStyle>
  onClose?: () => void
}

const { TipsView, TipsTxtWrapper, OverflowWraper, TipsText, TipsArrowUpView, TipsArrowDownView, TipsCloseView } =
  WhiteTipParts

/** A small note that points at something. A tap puts it away. */
export function TipBubble({
  title,
  visible,
  defaultVisible = true,
  arrowDirection = 'up',
  showClose = false,
  style,
  arrowStyle,
  onClose,
}: Props) {
  const [isShown, setShown] = useState(visible ?? defaultVisible)
  const [followed, follow] = useState(visible)
  // Set while rendering, so no frame shows the old state. After a tap, `visible` still true equals
  // `followed` and the bubble stays hidden; a change to undefined leaves it as it is.
  if (visible !== followed) {
    follow(visible)
    if (visible !== undefined) setShown(visible)
  }
  if (!title || !isShown) return null

  const close = () => {
    setShown(false)
    onClose?.()
  }
  return (
    <TipsView accessibilityRole={showClose ? 'none' : 'button'} onPress={close} style={style}>
      {arrowDirection === 'up' && <TipsArrowUpView style={arrowStyle} />}
      <TipsTxtWrapper>
        <OverflowWraper>
          <TipsText style={[text, showClose && beforeClose]}>{title}</TipsText>
        </OverflowWraper>
        {showClose ? (
          <OverflowWraper style={whole}>
            <TipsCloseView accessibilityLabel="关闭" hitSlop={7} onPress={close}>
              <IconPicture kind="close" size={10} color="#D1D3DE" />
            </TipsCloseView>
          </OverflowWraper>
        ) : null}
      </TipsTxtWrapper>
      {arrowDirection === 'down' && <TipsArrowDownView style={arrowStyle} />}
    </TipsView>
  )
}

const text = { paddingVertical: pt(9), paddingLeft: pt(12), paddingRight: pt(12) }
/**
 * The cross brings its own padding, so the title gives up its right one.
 */
const beforeClose = { paddingRight: 0 }
/**
 * Keeps the cross at full width while a long title shrinks.
 */
const whole = { flexShrink: 0 }
