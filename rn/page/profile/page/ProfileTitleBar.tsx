import type { Ref } from 'react'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { SearchEntry } from '@/components/bar/SearchEntry'
import { useFetchBasic } from '@/page/profile/data/useFetchBasic'
import { Profile_open } from '@/page/profile/open/Profile_open'
import { profileMenu } from '@/page/profile/page/profileMenu'
import { useTitleIcon } from '@/page/profile/page/useTitleIcon'

const renderSearch = (shown: boolean) => (
  <SearchEntry shown={shown} text="搜索人脉" onPress={Profile_open.openSearchContact} />
)

/** Lies over the profile. */
export function ProfileTitleBar({ ref }: { ref: Ref<FadingTitleBarHandle> }) {
  const { data } = useFetchBasic()
  const icon = useTitleIcon()
  return (
    <FadingTitleBar
      ref={ref}
      fullMode
      useSetNativeProps
      transparentStatusBarBg
      showSearchBar
      renderSearchBar={renderSearch}
      menu={profileMenu(data)}
      {...icon}
    />
  )
}
