/*
 * Draws the bar above the online visitors, with a bold title and one button at the left. The theme
 * picks the button, but both kinds call the same `onClose`, so closing is left to the page.
 */
import { BackButton } from '@/components/bar/BackButton'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import { getV6LeftButtonWithIconUrl } from '@/components/bar/roundBarButton'
import { useTheme } from '@/components/theme/useTheme'

export function OnlineVisitorsTitleBar({ onClose }: { onClose: () => void }) {
  const { tokens, isDark } = useTheme()
  return (
    <FadingTitleBar
      title="在线访客"
      fullMode={false}
      transparentStatusBarBg
      bgColor={tokens['bg-page']}
      style={{ fontWeight: 'bold', color: tokens['common-primary'] }}
      // The round one is white in both themes.
      renderLeft={() => (isDark ? <BackButton onPress={onClose} /> : getV6LeftButtonWithIconUrl({ onPress: onClose }))}
    />
  )
}
