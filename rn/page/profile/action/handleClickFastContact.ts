import { needComplete } from '@/page/person/profileStatus'
import showCompleteDialog from '@/page/profile/guide/showCompleteDialog'
import { Profile_open } from '@/page/profile/open/Profile_open'
import type { OnRoute } from '@/page/profile/open/ProfileProps'

/** Writes to somebody who is no friend yet. Who does that has told who he is himself. */
export default function handleClickFastContact(page: OnRoute) {
  const { basicData = {} } = page
  if (needComplete(basicData.mycard?.status)) showCompleteDialog(basicData)
  else Profile_open.openUhChat(page)
}
