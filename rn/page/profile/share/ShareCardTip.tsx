/*
 * Draws a bubble under the top bar once there is a text and useHintTurn lets it through, and
 * reports through onShown that it stands there. It keeps no record itself: a press and a close go
 * to the caller, who takes the bubble away by clearing the text.
 */
import { useEffect } from 'react'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { iconPictures } from '@/components/icon/iconPictures'
import { BlueTipParts } from '@/components/overlay/BlueTipParts'
import { useHintTurn } from '@/core/page/useHintTurn'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Props {
  text?: string
  onShown: () => void
  onPress: () => void
  onClose: () => void
}

const { TipsView, TipsTxtWrapper, TipsText, TipsArrowUpView, TipsCloseView, TipsCloseIcon } = BlueTipParts

/** Hangs from the button of the menu, and invites the owner to share the own card. */
export function ShareCardTip({ text, onShown, onPress, onClose }: Props) {
  const isShown = useHintTurn(Boolean(text))
  const tellShown = useEffectEvent(onShown)
  // Follows isShown and not the text, so the caller notes the time of a bubble that is really
  // drawn, not of one still waiting for its turn.
  useEffect(() => {
    if (isShown) tellShown()
  }, [isShown])

  if (!isShown) return null
  return (
    <TipsView accessibilityRole="none" pressThrottle={1000} onPress={onPress} style={place}>
      <TipsArrowUpView style={underButton} />
      <TipsTxtWrapper>
        <TipsText>{text}</TipsText>
        <TipsCloseView accessibilityLabel="关闭" hitSlop={8} onPress={onClose}>
          <TipsCloseIcon source={iconPictures.close} style={white} />
        </TipsCloseView>
      </TipsTxtWrapper>
    </TipsView>
  )
}

const place = { top: BAR_HEIGHT - 4, right: 10, maxWidth: 300 }
const underButton = { alignSelf: 'flex-end', marginRight: 10 } as const
const white = { tintColor: '#FFFFFF' }
