/*
 * Stands in for the list of positions when it is empty. With cards left it leads to the form for
 * publishing a job; without cards it only says whom to ask.
 */
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { usePageContext } from '@/core/page/PageContext'
import { openPublishJobForm } from '@/page/recruit/openPublishJobForm'

/** No position can stand at the top. */
export function ExposureEmpty({ hasCards }: { hasCards: boolean }) {
  const page = usePageContext()
  return hasCards ? (
    <EmptyPageView
      title="暂无可置顶的职位"
      subtitle="预约「职位置顶」，坐收人才简历！"
      btnText="去发布"
      btnClick={() => openPublishJobForm(page)}
    />
  ) : (
    <EmptyPageView title="暂无超级曝光卡" subtitle="请联系管理员获取" />
  )
}
