import type { Ref } from 'react'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { useFetchBasic } from '@/page/profile/data/useFetchBasic'

/** Lies over the profile. */
export function ProfileTitleBar({ ref }: { ref: Ref<FadingTitleBarHandle> }) {
  const { data } = useFetchBasic()
  return <FadingTitleBar ref={ref} fullMode useSetNativeProps transparentStatusBarBg title={data?.card?.name} />
}
