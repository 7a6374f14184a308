import { useEffect, useState } from 'react'
import { hostRefresh } from '@/core/events/hostRefresh'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { TalentWorkbench } from '@/page/recruit/workbench/TalentWorkbench'
import { WorkbenchStore } from '@/page/recruit/workbench/WorkbenchStore'

/** The number of the host's tab. */
const hostType = 402

/** The host's tab 招人. */
export default function RecruiterIndex() {
  const { react_id } = usePageContext()
  const [workbench] = useState(() => new WorkbenchStore())
  useEffect(() => workbench.open(), [workbench])
  useEffect(
    () =>
      hostRefresh.asked.hear(async asked => {
        if (asked.hosttype !== hostType || !isSameId(asked.react_id, react_id)) return
        await workbench.refresh()
        hostRefresh.complete('', hostType)
      }),
    [workbench, react_id],
  )
  return <TalentWorkbench store={workbench} />
}
