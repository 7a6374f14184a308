/*
 * Draws the button that blesses a wish, with its score, its lantern and the texts that rise from
 * it. A tap resets the idle swing and goes to useBlessing, which works out what it is worth and
 * calls celebrate with the result. From there the press animation and, for special taps, the
 * fireworks start. The score comes back from the same hook and becomes the label. The lantern
 * swings by itself only while the button is in view.
 */
import { useState } from 'react'
import { Animated, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { usePressAnimation } from '@/components/motion/usePressAnimation'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, image, text, touchable, view } from '@/components/parts/Part'
import { useInView } from '@/core/exposure/useInView'
import { CONSTANTS, type ScoreResult } from '@/page/content/gossip/wish/blessingRules'
import { formatBlessValue } from '@/page/content/gossip/wish/formatBlessValue'
import { type BlessingOptions, useBlessing } from '@/page/content/gossip/wish/useBlessing'
import { useIdleSwingAnimation } from '@/page/content/gossip/wish/useIdleSwingAnimation'
import { type PopupText, usePressAnimations } from '@/page/content/gossip/wish/usePressAnimations'
import lantern from '@/resource/wish/lantern.png'

/**
 * useBlessing needs a number as its initial score. Callers may leave it out here, so the field is
 * omitted from the options and declared again as optional.
 */
interface Props extends Omit<BlessingOptions, 'initialScore'> {
  /** What others have given so far. */
  initialScore?: number
  buttonStyle?: StyleProp<ViewStyle>
  popupTextStyle?: StyleProp<TextStyle>
  buttonIconStyle?: StyleProp<ImageStyle>
}

/**
 * The button is 32 high and the popups start at 38, which leaves a gap of 6 between them. They are
 * placed absolutely, so a popup does not move the button or what stands around it.
 */
const { Place, Button, Lantern, Label, Popups, Popup, PopupLabel } = makeParts(tokens => ({
  Place: view({ alignSelf: 'flex-end' }),
  Button: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingLeft: 8,
    paddingRight: 12,
    borderRadius: 16,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Lantern: image({ width: 22, height: 22 }),
  Label: text({ fontSize: 13, fontWeight: '600', color: tokens['vip-text'], fontVariant: ['tabular-nums'] }),
  Popups: view({ position: 'absolute', right: 0, bottom: 38, width: 240, height: 28 }),
  // The text of a quick tap covers that of the one before.
  Popup: animatedView({
    position: 'absolute',
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    height: 28,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: tokens['bg-card'],
  }),
  PopupLabel: text(
    { fontSize: 13, fontWeight: '600', color: tokens['vip-text'] },
    { strong: { fontSize: 15, color: tokens['common-red'] } },
  ),
}))

/**
 * Made once outside the component, so that usePressAnimation gets the same object on each render.
 */
const fireWork = { icons: CONSTANTS.FIRE_WORK_ICONS, size: 20 }

/** Blesses a wish, with each tap once more. */
export function WishScore({ initialScore = 0, buttonStyle, popupTextStyle, buttonIconStyle, ...options }: Props) {
  const [isInView, setInView] = useState(false)
  const place = useInView({ onShow: () => setInView(true), onHide: () => setInView(false) })
  // Out of view the period is 0, which clears the timer. Back in view, the wait of ten seconds
  // starts anew.
  const { swingStyle, resetIdleTimer } = useIdleSwingAnimation(isInView ? CONSTANTS.IDLE_TIMEOUT : 0)
  const { scaleAnim, popupTexts, playPressAnimation } = usePressAnimations()
  const { animatedIcons, play } = usePressAnimation('firework', fireWork)

  const celebrate = (result: ScoreResult) => {
    playPressAnimation(result)
    // The first blessing is worth 15 but is not marked as critical, so both flags must be asked. A
    // plain tap of 1 gets no fireworks.
    if (result.isCritical || result.isFirstClick) play()
  }
  // The score was taken out of the options above to give it a default, so it has to be put back.
  const { score, bless } = useBlessing({ ...options, initialScore }, celebrate)
  // The timer starts again even if the validator then refuses the tap.
  const press = () => {
    resetIdleTimer()
    bless()
  }
  // Without a score the button invites instead of showing 0. 8820 stays as it is, and 12345
  // becomes 1.23万.
  const label = score > 0 ? formatBlessValue(score) : '送祝福'

  // The press scales the lantern and the fireworks together, while the swing turns the lantern
  // alone. The popups take no touches, so they do not block what lies under them.
  return (
    <Place ref={place}>
      <Button
        activeOpacity={0.8}
        accessibilityLabel={score > 0 ? `祝福 ${label}` : label}
        onPress={press}
        style={buttonStyle}
      >
        <Animated.View style={{ transform: [{ scale: scaleAnim }] }}>
          <Animated.View style={swingStyle}>
            <Lantern source={lantern} style={buttonIconStyle} />
          </Animated.View>
          {animatedIcons}
        </Animated.View>
        <Label>{label}</Label>
      </Button>
      <Popups pointerEvents="none">
        {popupTexts.map(popup => (
          <Popup key={popup.id} style={rising(popup)}>
            <PopupLabel strong={popup.isCritical || popup.isFirstClick} numberOfLines={1} style={popupTextStyle}>
              {popup.text}
            </PopupLabel>
          </Popup>
        ))}
      </Popups>
    </Place>
  )
}

/**
 * The text rises while the value falls from 1 to 0. At 1 it rests in its place, at 0.5 it is 24
 * higher and still opaque, and at 0 it is 48 higher and gone.
 */
const rising = ({ animation }: PopupText) => ({
  opacity: animation.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 1, 1] }),
  transform: [{ translateY: animation.interpolate({ inputRange: [0, 1], outputRange: [-48, 0] }) }],
})
