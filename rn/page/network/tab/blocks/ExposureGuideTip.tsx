/*
 * Shows a dismissible line in the network tab saying which gesture removes an unfamiliar person
 * from the recommendations: a swipe to the left on iOS, a long press elsewhere. Whether it stands
 * is kept by useShowExposureGuide under 'network_tab'. The whole strip is the touch target, so the
 * cross is just a picture without a handler of its own.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import { NETWORK_V6_MODULE_MARGIN_LEFT, NETWORK_V7_MODULE_GAP } from '@/page/network/module/moduleLayout'
import { useShowExposureGuide } from '@/page/network/tab/blocks/useShowExposureGuide'

const { Tip, Words } = makeParts(tokens => ({
  Tip: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: NETWORK_V6_MODULE_MARGIN_LEFT,
    marginBottom: NETWORK_V7_MODULE_GAP,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
}))

/** Says how to have better people recommended, until it is tapped. */
export function ExposureGuideTip() {
  const { tokens } = useTheme()
  const { showExposureGuide, setShowExposureGuide } = useShowExposureGuide('network_tab')
  // Both hooks run before this return, since React needs the same hooks in the same order whether
  // or not the tip is shown.
  if (!showExposureGuide) return null
  return (
    <Tip activeOpacity={0.8} accessibilityHint="关闭提示" onPress={() => setShowExposureGuide(false)}>
      <Words>遇到不认识的人，{isIOS() ? '左滑' : '长按'}移除，推荐会越来越准</Words>
      <IconPicture kind="close" size={12} color={tokens['common-blue']} />
    </Tip>
  )
}
