/*
 * Puts together the bar above the profile: search entry, menu, icon and the tip about sharing the
 * own card. `useOwnCardShare` feeds both the menu and the tip, so it is called once here. The
 * caller's `ref` goes through to `FadingTitleBar`, which is how scrolling reaches it.
 */
import type { Ref } from 'react'
import { useWindowDimensions } from 'react-native'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { SearchEntry } from '@/components/bar/SearchEntry'
import { Profile_open } from '@/page/profile/open/Profile_open'
import { useProfileMenu } from '@/page/profile/page/useProfileMenu'
import { useTitleIcon } from '@/page/profile/page/useTitleIcon'
import { ShareCardTip } from '@/page/profile/share/ShareCardTip'
import { useOwnCardShare } from '@/page/profile/share/useOwnCardShare'

/** Beside the invitation to choose a skin, narrower phones have no room for more words. */
const widthForWords = 350

function ProfileSearch({ shown }: { shown: boolean }) {
  // Follows the window: a width of 349 shows the short text, 350 the long one.
  const { width } = useWindowDimensions()
  const text = width < widthForWords ? '搜索' : '搜索人脉'
  return <SearchEntry shown={shown} text={text} onPress={Profile_open.openSearchContact} />
}

/**
 * Kept outside the component so that the bar gets the same function on each render. It returns an
 * element because `ProfileSearch` uses a hook.
 */
const renderSearch = (shown: boolean) => <ProfileSearch shown={shown} />

/** Nothing of the head's picture shines through. */
const menuGround = { backgroundColor: '#26272E' }

/** Lies over the profile. */
export function ProfileTitleBar({ ref }: { ref: Ref<FadingTitleBarHandle> }) {
  const icon = useTitleIcon()
  const { share, tip, onTipShown, pressTip, closeTip } = useOwnCardShare()
  const menu = useProfileMenu(share)
  return (
    <>
      <FadingTitleBar
        ref={ref}
        fullMode
        useSetNativeProps
        transparentStatusBarBg
        showSearchBar
        renderSearchBar={renderSearch}
        menu={menu}
        menuWrapStyle={menuGround}
        {...icon}
      />
      <ShareCardTip text={tip} onShown={onTipShown} onPress={pressTip} onClose={closeTip} />
    </>
  )
}
