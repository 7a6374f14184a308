/*
 * Sells one kind of membership at a time. The kind comes from the member's choice, the route or
 * the first entry of the list, in that order, and it drives the loading of page data and plans.
 * The loaded plans are dispatched into the context of the pay section, which sits above the
 * component that loads them. Failed lists and failed plans each have their own retry.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { MemberPayBottomSection } from '@/page/member/page/v2/MemberPayBottomSection'
import { MemberTopSection } from '@/page/member/page/v2/MemberTopSection'
import { MoreMemberButton } from '@/page/member/page/v2/MoreMemberButton'
import type { Plan } from '@/page/member/page/v2/newMember'
import { PaySection } from '@/page/member/page/v2/PaySection'
import { PaySectionProvider, usePaySectionContext } from '@/page/member/page/v2/PaySectionProvider'
import {
  useMemberPayV2MemberList,
  useMemberPayV2OfferInfo,
  useMemberPayV2PageInit,
} from '@/page/member/page/v2/useNewMember'
import { useLoopCheckMemSt } from '@/page/member/pay/dealListeners'
import { useIsGooglePlayContext } from '@/page/member/useIsGooglePlay'
import { MemberPayV2Styles } from '@/styles/member/MemberPayV2Styles'
import { memberColor } from '@/styles/member/memberColor'

/**
 * Both ids are accepted; when both are present, mem_id wins over target_mem_id.
 */
const route = record({ target_mem_id: number, mem_id: number, fr: text })

const { Page: Ground, Hero, PaySectionWrap, PlaceholderCard } = MemberPayV2Styles
const { Scroll, Placeholders } = makeParts(() => ({
  Scroll: scrollView({ flex: 1 }),
  Placeholders: view({ gap: 12, paddingTop: 20 }),
}))

const glow = [memberColor.cream, 'rgba(247, 227, 198, 0)']
/**
 * The second stop keeps the same red, green and blue with no opacity, so the glow fades out
 * without a shift in colour.
 */
const darkGlow = ['rgba(237, 205, 159, 0.16)', 'rgba(237, 205, 159, 0)']

/** Sells memberships of one kind at a time, with rights that can be added. */
export function MemberPayV2() {
  const { react_id } = usePageContext()
  const { isDark } = useTheme()
  const { target_mem_id, mem_id = target_mem_id, fr = '' } = useRoute(route)
  useLoopCheckMemSt()
  const { memberList, loading, retry } = useMemberPayV2MemberList()
  // The route gives only the first value; later changes come from the switcher. Without an id this
  // stays undefined, so that memId can follow the list once it arrives.
  const [chosen, choose] = useState(mem_id)
  const memId = chosen ?? memberList[0]?.mem_id
  const { pageInit } = useMemberPayV2PageInit(memId)
  // While the list is loading, a missing kind is no error yet. With an id from the route the page
  // goes on even if the list fails.
  const isNowhere = memId === undefined && !loading
  return (
    <Page
      CustomTitleBar={
        <TitleBar
          title="开通会员"
          rightComponent={
            <MoreMemberButton more_member_schema={pageInit.more_member_schema} fr={fr} react_id={react_id} />
          }
        />
      }
    >
      {isNowhere ? (
        <BlockLoader status="error" loaderErrorTitle="会员加载失败" onErrorClick={retry} />
      ) : (
        <Ground>
          <Scroll keyboardShouldPersistTaps="handled">
            <Hero>
              <AngleGradient degree={180} colors={isDark ? darkGlow : glow} style={StyleSheet.absoluteFill} />
            </Hero>
            <MemberTopSection
              pageInit={pageInit}
              memId={memId}
              memberList={memberList}
              fr={fr}
              onMemIdChange={choose}
            />
            <PaySectionProvider fr={fr} mem_id={memId}>
              <Offers memId={memId} />
            </PaySectionProvider>
            <MemberPayBottomSection pageInit={pageInit} fr={fr} />
          </Scroll>
        </Ground>
      )}
    </Page>
  )
}

export default MemberPayV2

/** The phone's shop sells a plan alone, and takes the money itself. */
const withoutChoices = ({ equity_offer, default_selected_offer_ids, pay_type_list, ...plan }: Plan): Plan => plan

/** The plans of one kind, once they are there: nobody buys a plan of another kind meanwhile. */
function Offers({ memId }: { memId?: number }) {
  const { dispatch } = usePaySectionContext()
  const { offerInfo, loading, retry } = useMemberPayV2OfferInfo(memId)
  const { is_google_play } = useIsGooglePlayContext()
  // True for iOS and for Google Play, where the plans lose their add-ons and ways to pay before
  // they reach the pay section.
  const inShop = isIOS() || Boolean(is_google_play)
  // Drops whatever offerInfo holds while another kind is loading, so the effect empties the pay
  // section and the old plans cannot be bought.
  const plans = loading ? undefined : offerInfo?.offer_list
  useEffect(() => {
    // The empty array is made inside the effect: as a default outside it would be new at each
    // render and, being a dependency, would start the effect again and again.
    const payload = plans ?? []
    dispatch({ type: 'set-plan-list', payload: inShop ? payload.map(withoutChoices) : payload })
  }, [plans, inShop, dispatch])
  // The returns come after the effect, since hooks have to run in the same order at each render
  // and the section must be emptied during loading too.
  if (loading) {
    return (
      <PaySectionWrap>
        <Placeholders aria-label="加载中">
          <PlaceholderCard />
          <PlaceholderCard />
          <PlaceholderCard />
        </Placeholders>
      </PaySectionWrap>
    )
  }
  // An empty list is treated like a failed one: there is nothing to sell, and the member can ask
  // again.
  if (!plans?.length) return <BlockLoader status="error" loaderErrorTitle="套餐加载失败" onErrorClick={retry} />
  return <PaySection />
}
