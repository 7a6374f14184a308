import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import { getV6LeftButtonWithIconUrl } from '@/components/bar/roundBarButton'
import { useTheme } from '@/components/theme/useTheme'

export function OnlineVisitorsTitleBar({ onClose }: { onClose: () => void }) {
  const { tokens } = useTheme()
  return (
    <FadingTitleBar
      title="在线访客"
      fullMode={false}
      transparentStatusBarBg
      bgColor={tokens['bg-page']}
      style={{ fontWeight: 'bold', color: tokens['common-primary'] }}
      renderLeft={() => getV6LeftButtonWithIconUrl({ onPress: onClose })}
    />
  )
}
