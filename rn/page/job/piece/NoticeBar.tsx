/*
 * Draws a strip with a short notice and, if the caller passes `onClose`, a cross. It keeps no
 * state: the strip goes when the caller stops rendering it or empties `text`.
 */
import { Image, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view, text as words } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { useTheme } from '@/components/theme/useTheme'
import { ICON_CLOSE } from '@/page/job/piece/iconAddresses'
import { NETWORK_V6_MODULE_MARGIN_LEFT } from '@/page/network/module/moduleLayout'

interface Props {
  text?: string
  /** Without it the notice stays. */
  onClose?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * Two lines of 18 make 36 and fit into the height of 48; a third would not.
 */
const { Strip, Words, Close } = makeParts((tokens, isDark) => ({
  Strip: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: NETWORK_V6_MODULE_MARGIN_LEFT,
    backgroundColor: isDark ? tokens['common-blue-bg'] : '#E7ECFA',
  }),
  Words: words({ flex: 1, fontSize: 12, lineHeight: 18, color: isDark ? tokens['common-blue'] : '#1963FF' }),
  Close: touchable({ marginLeft: 20 }),
}))

/** A word from the app at the top of a list. */
export function NoticeBar({ text, onClose, style }: Props) {
  const { tokens } = useTheme()
  // Stands after `useTheme`, because React needs the same hooks in each render, with a text or
  // without.
  if (!text) return null
  return (
    <Strip style={style}>
      <Words numberOfLines={2}>{text}</Words>
      {onClose ? (
        <Close accessibilityLabel="关闭" hitSlop={aboveAndBelow} onPress={onClose}>
          <Image source={{ uri: ICON_CLOSE }} tintColor={tokens['common-blue']} style={square(12)} />
        </Close>
      ) : null}
    </Strip>
  )
}

/**
 * Adds 8 above and 8 below the cross of 12, which makes 28 to the touch.
 */
const aboveAndBelow = { top: 8, bottom: 8 }
