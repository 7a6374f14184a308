/*
 * Builds the title bar of the friends' page: a button on the left that closes, a title that
 * depends on whether the circle is the only tab, and a button on the right that leads to managing
 * the circle. Dark mode takes its colours from the theme tokens, light mode uses fixed ones.
 */
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import { getV6LeftButtonWithIconUrl, getV6RightButtonWithIconUrl } from '@/components/bar/roundBarButton'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { useTheme } from '@/components/theme/useTheme'
import friends from '@/resource/kit/bar/friends.png'

interface Props {
  /** The friend circle can be changed from here. */
  tabConfigDone?: boolean
  /**
   * Called only from the right button, so it has no effect unless tabConfigDone is set.
   */
  openAcquaintFriendManage: () => void
  /** The page has no other tab. */
  onlyAcquaintTab?: boolean
}

const bold = { fontWeight: '600' } as const

export function FriendFeedTitleBar({ tabConfigDone, openAcquaintFriendManage, onlyAcquaintTab }: Props) {
  const { isDark, tokens } = useTheme()
  // The hook must be called here, while rendering; the button merely calls the function it
  // returned.
  const close = useGuideStepClose()
  return (
    <FadingTitleBar
      bgColor={isDark ? tokens['bg-page'] : '#F4F5FA'}
      transparentStatusBarBg
      title={onlyAcquaintTab ? '好友圈' : '好友动态'}
      getTitleColor={() => (isDark ? tokens['common-primary'] : '#1C1E21')}
      style={bold}
      renderLeft={() => getV6LeftButtonWithIconUrl({ onPress: () => close({ closeByDone: false, from: 'Title6' }) })}
      renderRight={() =>
        tabConfigDone
          ? getV6RightButtonWithIconUrl({ icon: friends, label: '管理好友圈', onPress: openAcquaintFriendManage })
          : null
      }
    />
  )
}
