/*
 * Draws a card with the number of waiting colleagues, their pictures and a button that opens the
 * swipe cards. useWaitingColleagues decides whether there is anything to show, and markSeen tells
 * it that the member has gone there. The version of the interface sets margin and button, and an
 * A/B test sets the colour of the second line.
 */
import { useEffect, useState } from 'react'
import { ImageBackground } from 'react-native'
import { AvatarStack } from '@/components/avatar/AvatarStack'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import type { UserV3 } from '@/core/member/UserV3'
import { usePageContext } from '@/core/page/PageContext'
import { getABTest } from '@/core/storage/hostConfig'
import { useTapOnce } from '@/core/util/useTapOnce'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import {
  NETWORK_V5_MODULE_MARGIN_LEFT,
  NETWORK_V6_MODULE_MARGIN_LEFT,
  NETWORK_V7_MODULE_GAP,
} from '@/page/network/module/moduleLayout'
import { openTinder } from '@/page/network/open/swipeCardOpeners'
import { colleagueTitle } from '@/page/network/tab/blocks/colleagueTitle'
import { useWaitingColleagues } from '@/page/network/tab/blocks/useWaitingColleagues'
import ground from '@/resource/network/tab/colleaguesGround.png'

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
  myInfo?: UserV3
}

/** Says how many colleagues wait to become friends, and leads to them. */
export function ColleagueSwipeCardBanner({ myInfo }: Props) {
  const { auth_info } = usePageContext()
  const isUIV6 = compareVersionV6(auth_info.version)
  // Undefined until the test has answered. Only the group 'a' turns the second line grey, so it is
  // blue until then and for other groups.
  const [group, setGroup] = useState<unknown>()
  // While the member's record is missing, the count passed on is 0.
  const { colleagues, markSeen } = useWaitingColleagues(myInfo?.dist1_count ?? 0)
  useEffect(() => {
    getABTest(style).then(setGroup)
  }, [])
  const submit = useTapOnce(() => {
    // Without work_exp the three fields are undefined, and the cards are opened all the same, with
    // only fr and type set.
    const { id: exp_id, cid, company } = colleagues?.work_exp ?? {}
    markSeen()
    openTinder({ fr: 'network_tab', type: 'work', exp_id, cid, company })
  })
  // Must stay below the hooks, which have to run in the same order on every render, with
  // colleagues or without.
  if (!colleagues) return null

  const { cname, avatars } = colleagues
  return (
    <Card source={ground} resizeMode="cover" isUIV6={isUIV6}>
      <Left>
        <Title>{colleagueTitle(colleagues)}</Title>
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
