import { observer } from 'mobx-react-lite'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { usePageContext } from '@/core/page/PageContext'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { openVerificationGuide } from '@/page/content/circle/publish/circlePrompts'

const underReview = 3

interface Props {
  refreshPage: () => void
}

/** What a member sees who is not in the circle, or not yet. */
export const CircleAlternativeContent = observer(function CircleAlternativeContent({ refreshPage }: Props) {
  const page = usePageContext()
  const { circleStatus } = useCircle()
  if (circleStatus === underReview)
    return (
      <EmptyPageView
        title="申请审核中…"
        subtitle="您的申请正在加急审核，马上就能与公司员工一起交流、讨论了～"
        btnText="刷新"
        btnClick={refreshPage}
      />
    )
  return (
    <EmptyPageView
      title="认证工作经历，进入同事圈"
      subtitle="只有同事能看到彼此在说什么。"
      btnText="去认证"
      btnClick={() => openVerificationGuide(page)}
    />
  )
})
