/*
 * Puts the rights that are left, the refills and the cards on one page. The default export
 * provides the pay state, and the body inside reads from it whether the member info is there,
 * which decides between loader, error with retry, and content.
 */
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { IosMemberCardStrip } from '@/page/member/ios/IosMemberCardStrip'
import { PayContextIOSProvider } from '@/page/member/ios/PayContextIOSProvider'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { useCentreLoad } from '@/page/member/ios/useCentreLoad'
import { EquityHero } from '@/page/member/unlock/EquityHero'
import { EquityRefillSection } from '@/page/member/unlock/EquityRefillSection'

export const EnterpriseRecruitmentMember = 'enterpriseRecruitmentMember'

/**
 * flexGrow lets the rounded sheet take the height that is left, so its ground does not end below
 * short content.
 */
const { Scroll, Sheet } = makeParts(tokens => ({
  Scroll: scrollView({ flex: 1, paddingTop: 12 }),
  Sheet: view({
    position: 'relative',
    flexGrow: 1,
    paddingTop: 16,
    paddingBottom: 32,
    borderTopLeftRadius: scaleSize(24),
    borderTopRightRadius: scaleSize(24),
    backgroundColor: tokens['bg-card'],
  }),
}))

/**
 * Separate from the page because useIOSPay has to be called beneath the provider.
 */
function Body() {
  // Unlike VipCenter, this page waits for no selected card: the member info alone is passed.
  const { status, retry } = useCentreLoad(useIOSPay().is_member_info)
  return (
    <Page pageTitle="企业招聘会员" loaderStatus={status} onErrorClick={retry}>
      <Scroll>
        <Sheet>
          <EquityHero />
          <EquityRefillSection />
          <IosMemberCardStrip />
        </Sheet>
      </Scroll>
    </Page>
  )
}

/** What recruiting members have left of their rights, and what they can buy. */
export default function EnterpriseRecruitmentMemberPage() {
  return (
    <PayContextIOSProvider type="vip-center-detail">
      <Body />
    </PayContextIOSProvider>
  )
}
