/*
 * Shows the title bar of the list of new people, which follows the scroll offset that the page
 * writes into animateScrollY. The route decides what stands on the left: a cross that closes the
 * page, or whatever TitleBar puts there by itself.
 */
import type { Animated } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import close from '@/resource/kit/bar/close.png'

/**
 * Read as a number, so that the strict comparison with 1 below can hold.
 */
const route = record({ is_pop: number })

const { Close, CloseIcon } = makeParts(() => ({
  Close: touchable({ width: 36, height: 36, marginLeft: 6 }),
  CloseIcon: image({ width: 36, height: 36 }),
}))

/** Opened as a popup, the page has a cross in the place of the way back. */
export function QuickExpansionTitleBar({ animateScrollY }: { animateScrollY: Animated.Value }) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  const isPopup = useRoute(route).is_pop === 1
  // An undefined leftComponent leaves the left side to TitleBar. On a host without close_self the
  // press does nothing.
  return (
    <TitleBar.AnimatedTitleBar
      animateScrollY={animateScrollY}
      scrollTitle="快速拓展好友"
      leftComponent={
        isPopup ? (
          <Close accessibilityLabel="关闭" onPress={() => KeltoNative.close_self?.(react_id)}>
            <CloseIcon source={close} tintColor={tokens['common-primary']} />
          </Close>
        ) : undefined
      }
    />
  )
}
