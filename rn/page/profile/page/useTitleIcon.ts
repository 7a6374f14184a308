import { useEffect, useState } from 'react'
import { readBooleanByUser, writeBooleanByUser } from '@/core/storage/memberMarks'
import { useFetchBasic } from '@/page/profile/data/useFetchBasic'
import { getTitleRightIcon2Config } from '@/page/profile/header/getTitleRightIcon2Config'
import { Profile_open } from '@/page/profile/open/Profile_open'

const guided = 'profile_skin_guided'

/** Invites owners to choose a skin, until they have looked at them once. */
function useSkinGuide() {
  const { data } = useFetchBasic()
  const [isGuided, setGuided] = useState(true)
  useEffect(() => {
    readBooleanByUser(guided, false, setGuided)
  }, [])

  const member = data?.memlist?.mem_info?.member
  return {
    showsSkinGuide: !isGuided && Boolean(member) && !member?.home_style_name,
    openSkins() {
      if (!data) return
      setGuided(true)
      writeBooleanByUser(guided, true)
      Profile_open.openChangeSkin(data)
    },
  }
}

/** The second icon of the title bar. */
export function useTitleIcon() {
  const { data } = useFetchBasic()
  const guide = useSkinGuide()
  return data?.isMe ? getTitleRightIcon2Config(data, false, false, guide) : {}
}
