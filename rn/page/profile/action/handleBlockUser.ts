import { Profile_open } from '@/page/profile/open/Profile_open'
import type { ProfileProps } from '@/page/profile/open/ProfileProps'

/** Blocking is one of the permissions. */
export default function handleBlockUser(profile: ProfileProps) {
  Profile_open.openSetPermissionPage(profile, 'menu')
}
