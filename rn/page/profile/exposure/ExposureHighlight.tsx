/*
 * Covers its parent with a dark mask that points to the top right corner, where the cards are
 * used. The mask is the only touchable: the pill merely looks like a button, and a tap on it or
 * anywhere else calls onPress. Closing is left to the caller, as nothing here remembers that it
 * was shown.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { ifIphoneX } from '@/core/device/screen'
import bubble from '@/resource/profile/exposure/bubble.png'
import entry from '@/resource/profile/exposure/highlight.png'

interface Props {
  /** On the button. */
  text?: string
  /** A tap anywhere. */
  onPress: () => void
}

/**
 * Corner has no top here because that depends on the device and is set when drawn. Pill gives no
 * left or right, so the centring of Mask places it across the screen.
 */
const { Mask, Corner, Entry, Bubble, Pill, Label } = makeParts(() => ({
  Mask: touchable({
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  }),
  Corner: view({ position: 'absolute', right: 10, alignItems: 'flex-end' }),
  Entry: image({ width: 120, height: 94 }),
  Bubble: image({ width: 243, height: 138 }),
  Pill: view({
    position: 'absolute',
    bottom: 150,
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: 28,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: 'rgba(255, 255, 255, 0.6)',
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  }),
  Label: text({ fontSize: 14, fontWeight: '500', color: '#FFFFFF' }),
}))

/** Shows once where exposure cards are used: at the top right of the screen below. */
export const ExposureHighlight = ({ text = '我知道了', onPress }: Props) => (
  <Mask accessibilityLabel={text} activeOpacity={1} onPress={onPress}>
    <Corner style={{ top: 115 + ifIphoneX(34, 0) }}>
      <Entry source={entry} />
      <Bubble source={bubble} />
    </Corner>
    <Pill>
      <Label>{text}</Label>
    </Pill>
  </Mask>
)
