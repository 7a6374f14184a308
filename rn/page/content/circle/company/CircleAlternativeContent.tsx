/*
 * Stands in for the posts when the member may not see them, and chooses between two views by
 * circleStatus. While an application is under review it offers a refresh, which the surrounding
 * page carries out; otherwise it leads to verification.
 */
import { observer } from 'mobx-react-lite'
import { Button } from '@/components/button/Button'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { ApplicationUnderReviewView } from '@/page/content/circle/modal/ApplicationUnderReviewView'
import { openVerificationGuide } from '@/page/content/circle/publish/circlePrompts'

const underReview = 3

const { Column } = makeParts(() => ({ Column: view({ alignItems: 'center', gap: 24 }) }))

interface Props {
  /**
   * Loads the page again. This component fetches nothing itself and changes only when circleStatus
   * in the store does.
   */
  refreshPage: () => void
}

/** What a member sees who is not in the circle, or not yet. */
export const CircleAlternativeContent = observer(function CircleAlternativeContent({ refreshPage }: Props) {
  const page = usePageContext()
  const { circleStatus } = useCircle()
  // Both hooks stand before the branch, since hooks must run in the same order on each render.
  const refresh = useTapOnce(refreshPage)
  const verify = useTapOnce(() => openVerificationGuide(page))
  if (circleStatus === underReview)
    return (
      <Column>
        <ApplicationUnderReviewView />
        <Button type="button_s_fixed_blue_round" onClick={refresh}>
          刷新
        </Button>
      </Column>
    )
  // Reached with every status but underReview, also while none is set.
  return (
    <EmptyPageView
      title="认证工作经历，进入同事圈"
      subtitle="只有同事能看到彼此在说什么。"
      btnText="去认证"
      btnClick={verify}
    />
  )
})
