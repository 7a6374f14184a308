/*
 * Lays out the sales page for one membership: title bar, offers, equity and advantages, all below
 * a provider that holds the kind and where the visitor came from. The kind is read from the route
 * once here and handed to the title, the provider and the advantages. SinglePayEntry takes no
 * props and reads the same route for itself.
 */
import { TitleBar } from '@/components/bar/TitleBar'
import { MemId } from '@/components/member/MemId'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'
import { isIOS } from '@/core/device/isIOS'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { MemberAdvantages } from '@/page/member/equity/MemberAdvantages'
import { SinglePayMoreButton } from '@/page/member/ios/SinglePayMoreButton'
import { SinglePayProvider } from '@/page/member/ios/SinglePayProvider'
import { SwiperEquity } from '@/page/member/ios/SwiperEquity'
import { SinglePayEntry } from '@/page/member/page/SinglePayEntry'
import { useLoopCheckMemSt } from '@/page/member/pay/dealListeners'
import { useSaleTitle } from '@/page/member/pay/useSaleTitle'

const route = record({ target_mem_id: number, fr: text })

const { Scroll } = makeParts(() => ({
  Scroll: scrollView({ flex: 1, paddingHorizontal: 12, paddingTop: 12, paddingBottom: calcPaddingBottom() }),
}))

/** Sells one kind of membership, and closes once it is bought. */
export default function SinglePayPage() {
  // SinglePayEntry falls back to the same MemId.Business on its own. The two defaults have to
  // change together, or title and offers would be for different memberships.
  const { target_mem_id = MemId.Business, fr } = useRoute(route)
  // Called for its effect alone: it takes nothing and its result is not used.
  useLoopCheckMemSt()
  const title = useSaleTitle(target_mem_id)
  return (
    <SinglePayProvider target_mem_id={target_mem_id} fr={fr}>
      <Page CustomTitleBar={<TitleBar title={title} rightComponent={isIOS() ? <SinglePayMoreButton /> : null} />}>
        <Scroll>
          <SinglePayEntry />
          <SwiperEquity />
          <MemberAdvantages mem_id={target_mem_id} />
        </Scroll>
      </Page>
    </SinglePayProvider>
  )
}
