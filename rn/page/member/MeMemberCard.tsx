/*
 * Loads the membership card and shows it as a banner, with a sign-in line and an optional line on
 * benefits. It loads when mounted, and again after a purchase, when `turn` grows, or when the
 * sign-in line asks. The last good answer is kept in a ref, which the loader and `reload` share,
 * so a failure changes nothing on screen. A tap opens the server's target or else the member
 * centre.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { AppConfig } from '@/core/config/AppConfig'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { DEFAULT_MEMBER_INFO, fetchMemberInfo, type MemberCard } from '@/page/member/memberCard'
import { renderRichDesc } from '@/page/member/piece/renderRichDesc'
import { SignInLine } from '@/page/member/sign/SignInLine'
import { GoldBannerCardStyles } from '@/styles/member/GoldBannerCardStyles'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  /** Grows each time that the page around it is loaded anew. */
  turn?: number
}

const { Content, Left, Title, Desc, DescText, Right } = GoldBannerCardStyles
const { Card, Banner, Welfare, WelfareText } = makeParts((tokens, isDark) => ({
  Card: view({ marginBottom: 12, marginHorizontal: 12, borderRadius: 8, overflow: 'hidden' }),
  Banner: touchable({}),
  Welfare: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    paddingHorizontal: 12,
    backgroundColor: isDark ? tokens['bg-card'] : '#FEF7EE',
  }),
  WelfareText: text({
    flex: 1,
    fontSize: 12,
    lineHeight: 17,
    color: isDark ? memberColor.champagne : memberColor.gold,
  }),
}))

const gold = ['#FBEBD0', '#F3D6A6']
/**
 * Used where the server names no target.
 */
const memberCentre = `${AppConfig.node}uh_memlist?fr=me_tab`

/** The own membership, or what one would bring. */
export function MeMemberCard({ turn = 0 }: Props) {
  const page = usePageContext()
  const { isDark } = useTheme()
  // Starts with the default card, which is shown until the first answer.
  const shown = useRef<MemberCard>(DEFAULT_MEMBER_INFO)
  const { data = shown.current, retry } = useRecord({
    // Without an answer, what is shown stays.
    fetcher: async () => {
      // The catch turns a failure into the last good card, so this fetcher does not reject and the
      // record gets no error from it.
      shown.current = await fetchMemberInfo().catch(() => shown.current)
      return shown.current
    },
  })
  useBroadcast(membershipBought, retry)
  useEffect(() => {
    // Turn 0 is the first mount, when the record loads by itself; a retry then would ask twice.
    if (turn > 0) retry()
  }, [turn, retry])

  // The defaults let the reads below work when the server leaves a part out.
  const { level_info = {}, member_info = {}, rank_info, welfare_desc } = data
  // A title A with tag B is shown as `A · B`, without a tag as A alone. `desc_new` wins over
  // `desc` once one of its pieces has text; a list of empty pieces still falls back to `desc`.
  const { title, tag, desc, desc_new, btn, schema } = member_info
  // Tells the sign-in line whether today now counts as signed. It reads the ref because `data` in
  // this closure belongs to the render before the reload. After a failed reload the answer rests
  // on the older card.
  const reload = async () => {
    await retry()
    return Boolean(shown.current.rank_info?.signed_today)
  }
  // `||` also sends an empty target to the member centre. The line on benefits tries
  // `level_info.schema` first, then `schema`.
  const open = (target?: string) => openSchemaThrottle(page, target || memberCentre)
  return (
    <Card>
      <Banner onPress={() => open(schema)}>
        <Content>
          <AngleGradient degree={90} colors={gold} style={StyleSheet.absoluteFill} />
          <Left>
            <Title numberOfLines={1}>{[title || '会员中心', tag].filter(Boolean).join(' · ')}</Title>
            <Desc>
              <DescText numberOfLines={1}>
                {desc_new?.some(({ text }) => text) ? renderRichDesc(desc_new) : desc || '看看会员能为你做什么'}
              </DescText>
            </Desc>
          </Left>
          <Right>{btn || '去看看'}</Right>
        </Content>
      </Banner>
      <SignInLine rank={rank_info} turn={turn} reload={reload} />
      {welfare_desc ? (
        <Welfare onPress={() => open(level_info.schema || schema)}>
          <WelfareText numberOfLines={1}>{welfare_desc}</WelfareText>
          <IconPicture kind="right" size={12} color={isDark ? memberColor.champagne : memberColor.gold} />
        </Welfare>
      ) : null}
    </Card>
  )
}
