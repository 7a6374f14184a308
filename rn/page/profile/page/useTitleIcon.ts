/*
 * Works out the title bar's second icon from the profile, the relation and the member's stored
 * marks. One flag decides whether the icon stands for collecting or following, and with it which
 * state is read and which action a tap starts. Both actions are wrapped against repeated taps
 * before getTitleRightIcon2Config receives them together with the skin guide.
 */
import { useEffect, useState } from 'react'
import { readBooleanByUser, writeBooleanByUser } from '@/core/storage/memberMarks'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { useTapOnce } from '@/core/util/useTapOnce'
import { isWikiUser } from '@/page/person/data/ProfileBasicData'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchCollectTipStatus } from '@/page/person/data/useFetchCollectTipStatus'
import { useFetchOther } from '@/page/person/data/useFetchOther'
import { useIsCollecting } from '@/page/person/data/useIsCollecting'
import followAction from '@/page/profile/action/followAction'
import { getTitleRightIcon2Config } from '@/page/profile/header/getTitleRightIcon2Config'
import { Profile_open } from '@/page/profile/open/Profile_open'
import { useCollect } from '@/page/profile/relation/useCollect'

/**
 * The key of the stored mark. Another name would show the guide again to owners who have already
 * followed it.
 */
const guided = 'profile_skin_guided'

/** Invites owners to choose a skin, until they have looked at them once. */
function useSkinGuide() {
  const { data } = useFetchBasic()
  // Starts as guided, so the invitation cannot flash up before the stored mark has been read.
  const [isGuided, setGuided] = useState(true)
  useEffect(() => {
    readBooleanByUser(guided, false, setGuided)
  }, [])

  // Undefined until the profile has loaded, which keeps the guide hidden, as does a
  // home_style_name already chosen.
  const member = data?.memlist?.mem_info?.member
  return {
    showsSkinGuide: !isGuided && Boolean(member) && !member?.home_style_name,
    // Sets the state as well as the mark: the state hides the guide now, the mark on later visits.
    openSkins() {
      if (!data) return
      setGuided(true)
      writeBooleanByUser(guided, true)
      Profile_open.openChangeSkin(data)
    },
  }
}

/** The second icon of the title bar: the own looks, or whether somebody is collected or followed. */
export function useTitleIcon() {
  const { data } = useFetchBasic()
  const { data: relation, mutate: changeRelation } = useFetchOther()
  const { data: tip } = useFetchCollectTipStatus()
  // An icon that came later would push the search field aside.
  const isCollecting = Boolean(useIsCollecting() ?? true)
  // Called for every profile, before the early return below, to keep the order of hooks.
  const guide = useSkinGuide()
  const { id, is_co } = data?.card ?? {}
  // Collecting is read from the profile's card, following from the relation, which is a separate
  // request.
  const isChosen = isCollecting ? is_co === 1 : Boolean(relation?.is_follow)
  const collect = useTapOnce(useCollect())
  // isWanted is the state to reach, while followAction takes the present one: to follow, isWanted
  // is true and is_follow is sent as false. Without an id, or when the action does not succeed,
  // the cached relation stays as it was.
  const follow = useTapOnce(async (isWanted: boolean) => {
    if (id === undefined || !(await followAction({ is_follow: !isWanted, uid2: id }))) return
    changeRelation(now => ({ ...now, is_follow: isWanted, is_show_popover: false }), false)
  })
  const change = useDeliberateTap(isChosen, isCollecting ? collect : follow)
  // For following, the relation must have arrived, or isChosen would read false for somebody
  // already followed. The own page needs no relation.
  const isKnown = isCollecting || data?.isMe || relation
  if (!data || isWikiUser(data) || !isKnown) return {}
  return getTitleRightIcon2Config(data, isCollecting, isChosen, {
    ...guide,
    collect: change,
    follow: change,
    showsTip: Boolean(tip?.show),
  })
}
