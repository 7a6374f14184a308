/*
 * Shows the attached resume step outside the collection. Its pings carry this page's route,
 * changes of completeness are dropped because no store keeps them here, and moving to the next
 * step closes the page with a message instead.
 */
import { Page } from '@/components/page/Page'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { AttachedResumePage } from '@/page/profile/collection/AttachedResumePage'

/** The resume as a file, on a page of its own. */
export function ResumePage() {
  const { req, react_id } = usePageContext()
  return (
    <Page pageTitle="附件简历">
      <AttachedResumePage
        pageName="resume"
        ping={fields => ping('profile_page_switch', { req, ...fields })}
        changeDone={() => {}}
        scrollToNextPage={() => goBack(react_id, 0, '保存成功')}
      />
    </Page>
  )
}
