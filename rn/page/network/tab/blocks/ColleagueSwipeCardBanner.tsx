import { useEffect, useRef, useState } from 'react'
import { ImageBackground } from 'react-native'
import { AvatarStack } from '@/components/avatar/AvatarStack'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { broadcastOf } from '@/core/events/broadcastOf'
import { pageSwitched } from '@/core/events/pageSwitch'
import { useBroadcast } from '@/core/events/useBroadcast'
import { readJson } from '@/core/host/Json'
import type { UserV3 } from '@/core/member/UserV3'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { id, listOf, number, text as words } from '@/core/record/values'
import { getABTest } from '@/core/storage/hostConfig'
import { ping } from '@/core/tracking/ping'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import { serverPaths } from '@/page/network/data/serverPaths'
import { useNetworkRequest } from '@/page/network/data/useNetworkRequest'
import { useArrival } from '@/page/network/module/ArriveTogether'
import {
  NETWORK_V5_MODULE_MARGIN_LEFT,
  NETWORK_V6_MODULE_MARGIN_LEFT,
  NETWORK_V7_MODULE_GAP,
} from '@/page/network/module/moduleLayout'
import { openTinder } from '@/page/network/open/swipeCardOpeners'
import { taskAnsweredInTab } from '@/page/network/request/PendingTasksStore'
import { colleagueTitle } from '@/page/network/tab/blocks/colleagueTitle'
import ground from '@/resource/network/tab/colleaguesGround.png'

/** The member has picked somebody on the page behind this block, or passed over. */
const swipeCardUsed = broadcastOf({ action: 'network_recommend_tinder_card_operate' })

const waitingColleagues = record({
  title: words,
  total: number,
  work_exp: record({ id, cid: id, company: words }),
  cname: words,
  avatars: listOf(words),
})

const { Card, Left, Title, SecondLine } = makeParts((tokens, isDark) => ({
  Card: part(
    ImageBackground,
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
      marginHorizontal: NETWORK_V5_MODULE_MARGIN_LEFT,
      marginBottom: NETWORK_V7_MODULE_GAP,
      paddingVertical: 14,
      paddingHorizontal: 12,
      borderRadius: 8,
      overflow: 'hidden',
      backgroundColor: isDark ? tokens['bg-card'] : '#ffffff',
    },
    { isUIV6: { marginHorizontal: NETWORK_V6_MODULE_MARGIN_LEFT } },
  ),
  Left: view({ flex: 1 }),
  Title: text({
    marginBottom: 7,
    fontSize: 16,
    fontWeight: '500',
    color: isDark ? tokens['common-primary'] : '#191C23',
  }),
  SecondLine: text(
    { maxWidth: 260, marginBottom: 8, fontSize: 14, fontWeight: '400', color: tokens['common-blue'] },
    { quiet: { color: isDark ? tokens['common-tertiary'] : '#A6ABB7' } },
  ),
}))

const style = 'network_tab_tinder_banner_style_ab_1'

interface Props {
  /** The member's own record. */
  myInfo?: UserV3 & { dist1_count?: number }
}

/** Says how many colleagues wait to become friends, and leads to them. */
export function ColleagueSwipeCardBanner({ myInfo }: Props) {
  const { auth_info } = usePageContext()
  const isUIV6 = compareVersionV6(auth_info.version)
  const { data, mutate } = useNetworkRequest(serverPaths.waitingColleagues, waitingColleagues, { fallback: {} })
  const [isHidden, setHidden] = useState(false)
  const [group, setGroup] = useState<unknown>()
  /** Whether the member was shown these colleagues, and whether the next answered request may bring others. */
  const state = useRef({ isSeen: false, mayReload: false }).current
  useArrival(data === undefined)

  useEffect(() => {
    getABTest(style).then(setGroup)
  }, [])
  useBroadcast(pageSwitched, () => {
    if (state.isSeen) setHidden(true)
    state.mayReload = true
  })
  useBroadcast(swipeCardUsed, () => {
    Object.assign(state, { isSeen: true, mayReload: true })
    setHidden(true)
  })
  useBroadcast(taskAnsweredInTab, async answered => {
    if (!answered || !state.mayReload) return
    state.mayReload = false
    ping('network_tab_tinder_friend_message_card_click', {
      d1count: myInfo?.dist1_count ?? 0,
      click_type: readJson(answered, { type: '' }).type,
    })
    if (!state.isSeen) return
    state.isSeen = false
    await mutate()
    setHidden(false)
  })

  if (isHidden || !data?.total) return null
  const { cname, avatars = [], work_exp } = data
  const submit = () => {
    state.isSeen = true
    openTinder({
      fr: 'network_tab',
      type: 'work',
      exp_id: work_exp?.id,
      cid: work_exp?.cid,
      company: work_exp?.company,
    })
  }
  return (
    <Card source={ground} resizeMode="cover" isUIV6={isUIV6}>
      <Left>
        <Title>{colleagueTitle(data)}</Title>
        {cname ? (
          <SecondLine numberOfLines={1} quiet={group === 'a'}>
            {cname}
          </SecondLine>
        ) : null}
        <AvatarStack avatars={avatars} defaultAvatar="" />
      </Left>
      <Button type={isUIV6 ? 'button_s_exact_blue_round' : 'button_xs_exact_blue_round'} onClick={submit}>
        去看看
      </Button>
    </Card>
  )
}
