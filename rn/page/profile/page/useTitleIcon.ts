import { useEffect, useState } from 'react'
import { readBooleanByUser, writeBooleanByUser } from '@/core/storage/memberMarks'
import { isWikiUser } from '@/page/profile/data/ProfileBasicData'
import { useFetchBasic } from '@/page/profile/data/useFetchBasic'
import { useFetchCollectTipStatus } from '@/page/profile/data/useFetchCollectTipStatus'
import { getTitleRightIcon2Config } from '@/page/profile/header/getTitleRightIcon2Config'
import { Profile_open } from '@/page/profile/open/Profile_open'
import { useCollect } from '@/page/profile/relation/useCollect'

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

/** The second icon of the title bar: the own looks, or whether somebody is collected. */
export function useTitleIcon() {
  const { data } = useFetchBasic()
  const { data: tip } = useFetchCollectTipStatus()
  const guide = useSkinGuide()
  const collect = useCollect()
  if (!data || isWikiUser(data)) return {}
  return getTitleRightIcon2Config(data, true, data.card?.is_co === 1, {
    ...guide,
    collect,
    showsTip: Boolean(tip?.show),
  })
}
