import { OfferSheet } from '@/components/overlay/OfferSheet'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { usePageContext } from '@/core/page/PageContext'
import { getLatestWorkExp, openTagPage } from '@/page/job/latestWorkExp'
import { tagDialogSource } from '@/page/job/list/LatestWorkExpTagDialogListener'

/** Asks for the skills of the latest job, when the listener of a list says that there is reason to. */
export function LatestWorkExpTagDialog({ onHide }: { onHide: () => void }) {
  const page = usePageContext()
  const open = async () => {
    const exp = await getLatestWorkExp()
    if (exp) openTagPage(page, exp, { source: tagDialogSource })
  }
  return (
    <OfferSheet
      title="为最近的工作添加技能标签"
      words="招聘方更容易看到你，职位推荐也更准"
      okText="添加标签"
      onOk={() => void open().catch(toast_error_handler)}
      cancelText="以后再说"
      onHide={onHide}
    />
  )
}
