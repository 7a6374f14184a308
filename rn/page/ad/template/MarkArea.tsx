import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import type { TemplateAd } from '@/page/ad/template/TemplateLook'

interface Props {
  ad: Pick<TemplateAd, 'ad_mark' | 'close'>
  style: StyleProp<ViewStyle>
  onClose: () => void
  children: ReactNode
}

/** Around the mark of an ad: a button where the ad can be closed. A press on it never opens the ad. */
export function MarkArea({ ad, style, onClose, children }: Props) {
  if (!ad.close) return <View style={style}>{children}</View>
  return (
    <KTTouchableOpacity accessibilityLabel="关闭广告" hitSlop={12} style={style} pressThrottle={500} onPress={onClose}>
      {children}
    </KTTouchableOpacity>
  )
}
