/*
 * Gathers the checks of the core on one page, and picks what to show by the route's `show`.
 * Without it all cards stand in one scroll view; `rows` and `step` each show a single part outside
 * that view. Any other value leaves just the title bar.
 */
import { ScrollView } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { plainReq } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { createRootPage } from '@/core/store/createRootPage'
import { HostChecks } from './HostChecks'
import { MemberChecks } from './MemberChecks'
import { MessageChecks } from './MessageChecks'
import { count, PageChecks } from './PageChecks'
import { RequestChecks } from './RequestChecks'
import { ShareChecks } from './ShareChecks'
import { TrackedRows } from './TrackedRows'
import { WorkflowChecks } from './WorkflowChecks'
import { WorkflowStep } from './WorkflowStep'

const { Page } = makeParts(tokens => ({ Page: view({ flex: 1, backgroundColor: tokens['bg-page'] }) }))

/** The services of the core, to be tried by hand: `CoreChecks?show=rows` opens the tracked list. */
function CoreChecks() {
  const { show } = plainReq(usePageContext().req)
  return (
    <Page>
      <TitleBar title="核心服务" />
      {show === 'rows' && <TrackedRows />}
      {show === 'step' && <WorkflowStep />}
      {!show && (
        <ScrollView>
          <PageChecks />
          <RequestChecks />
          <MessageChecks />
          <MemberChecks />
          <WorkflowChecks />
          <ShareChecks />
          <HostChecks />
        </ScrollView>
      )}
    </Page>
  )
}

/**
 * The key names the slice of the store: `PageChecks` selects `state.count` and dispatches the
 * `tap` that this reducer counts. Renaming it here alone would break that selector.
 */
export default createRootPage(CoreChecks, { count })
