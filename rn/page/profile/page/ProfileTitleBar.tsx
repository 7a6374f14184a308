import type { Ref } from 'react'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { SearchEntry } from '@/components/bar/SearchEntry'
import { Profile_open } from '@/page/profile/open/Profile_open'
import { useProfileMenu } from '@/page/profile/page/useProfileMenu'
import { useTitleIcon } from '@/page/profile/page/useTitleIcon'

const renderSearch = (shown: boolean) => (
  <SearchEntry shown={shown} text="搜索人脉" onPress={Profile_open.openSearchContact} />
)

/** Lies over the profile. */
export function ProfileTitleBar({ ref }: { ref: Ref<FadingTitleBarHandle> }) {
  const icon = useTitleIcon()
  const menu = useProfileMenu()
  return (
    <FadingTitleBar
      ref={ref}
      fullMode
      useSetNativeProps
      transparentStatusBarBg
      showSearchBar
      renderSearchBar={renderSearch}
      menu={menu}
      {...icon}
    />
  )
}
