/*
 * Shows the activity text of the surrounding card, where a visitor's text wins over the general
 * one, and reports that it was shown. Without a text it draws and reports nothing.
 */
import { useEffect } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { infoColumnParts } from '@/page/network/card/parts/infoColumnParts'

const { ActiveTime } = infoColumnParts

const { PlainTime } = makeParts((tokens, isDark) => ({
  PlainTime: text({
    marginLeft: 6,
    fontSize: 12,
    lineHeight: 16,
    color: isDark ? tokens['vip-text'] : '#956935',
  }),
}))

const beside = { marginLeft: 4 }

/** When the card's person was here last. Who sees it is recorded. */
export function ActiveTimeMark({ activeStyle, style }: { activeStyle?: string; style?: StyleProp<TextStyle> }) {
  const { activeText, visitorActiveText, _ping } = useContactCard()
  const words = visitorActiveText || activeText
  // Stands before the early return because hooks must run on every render. It reports on mounting
  // and again when the text or `_ping` changes, not on other redraws.
  useEffect(() => {
    if (words) _ping?.pingActiveShow()
  }, [words, _ping])

  if (!words) return null
  // The caller's `style` comes last, so its margin overrides `beside`.
  return activeStyle === 'green' ? (
    <ActiveTime numberOfLines={1} style={[beside, style]}>
      {words}
    </ActiveTime>
  ) : (
    <PlainTime numberOfLines={1} style={style}>
      {words}
    </PlainTime>
  )
}
