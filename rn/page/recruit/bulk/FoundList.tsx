/*
 * Lists the found positions and lets the recruiter look at them, tick them and publish the ticked
 * ones. The selection lives in the shared store: rows and the footer write to it, and the limit is
 * worked out from it afterwards. Which position is open in the detail modal is local state, set by
 * a row and cleared on closing.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { useStore } from '@/core/store/injectStore'
import { watchRecord } from '@/core/store/sharedRecord'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { SelectableJobRow } from '@/page/job/row/SelectableJobRow'
import type { JdInfo } from '@/page/recruit/bulk/foundPositionsApi'
import { IntelligentPositionFooter } from '@/page/recruit/bulk/IntelligentPositionFooter'
import type { IntelligentPositionStore } from '@/page/recruit/bulk/IntelligentPositionStore'
import { JobDetailModal } from '@/page/recruit/bulk/JobDetailModal'
import { exceededLimit } from '@/page/recruit/bulk/publishLimit'
import { askToPublishAgain } from '@/page/recruit/publish/askToPublishAgain'

const { Row } = makeParts(tokens => ({
  Row: view({ marginBottom: 8, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
}))

const keyOf = ({ id }: JdInfo) => String(id)
const loadingFooter = { loadingText: '加载中', imageStyle: { width: 15, height: 15 } }

/** The found positions, each of which can be looked at and chosen. */
export const FoundList = observer(function FoundList() {
  const store = useStore<IntelligentPositionStore>('IntelligentPositionStore')
  const [opened, open] = useState<number>()
  // The state setter never changes, so the empty dependency list is sound and renderItem keeps its
  // identity between renders.
  const renderItem = useCallback(({ item }: { item: JdInfo }) => <FoundRow jd={item} onOpen={open} />, [])
  const { isSending, send: publish } = useSending(async () => {
    ping('intelligence_issue_one_publish_job_click')
    await store.publishJob()
  })
  // The limit comes first, so nobody is asked to confirm a publication that would then be refused.
  // Only then does a possible repeat need a yes; otherwise publishing starts at once.
  const handleIssueJob = useTapOnce(() => {
    const reason = exceededLimit(store)
    if (reason) toast(reason)
    else if (store.mayBePublished) askToPublishAgain(publish)
    else void publish()
  })
  const handleSelectAll = (selected: boolean) => {
    store.updateJobListStatus(selected)
    ping('intelligence_issue_all_select_click', { select_status: selected ? 2 : 1 })
    // Must follow the update, because the limit is judged by the selection now in the store.
    warn(store)
  }
  return (
    <>
      <PagedFlatList
        pages={{ ...store.pages.of(store.jobList), refresh: undefined }}
        keyExtractor={keyOf}
        renderItem={renderItem}
        leastHeight={() => 76}
        contentContainerStyle={{ paddingHorizontal: 12 }}
        loadingFooter={loadingFooter}
        footerText="已经到底了～"
      />
      {store.jobList.length > 0 ? (
        <IntelligentPositionFooter
          selectNum={store.select_num}
          allSelectBtn={store.allSelected}
          handleSelectAll={handleSelectAll}
          issueJob={handleIssueJob}
          isSending={isSending}
        />
      ) : null}
      <JobDetailModal id={opened} getJobDetail={store.getJobDetail} onClose={() => open(undefined)} />
    </>
  )
})

/** More can be chosen than may be published: the recruiter is told, and decides which. */
function warn(store: IntelligentPositionStore) {
  // The selection stays as it is; what stops too many from being published is the same check in
  // handleIssueJob.
  const reason = exceededLimit(store)
  if (!reason) return
  toast(reason)
  ping('intellgence_issue_member_type_tips', { member_type: store.member_type })
}

interface RowProps {
  jd: JdInfo
  onOpen: (id: number) => void
}

const FoundRow = observer(function FoundRow({ jd, onOpen }: RowProps) {
  const store = useStore<IntelligentPositionStore>('IntelligentPositionStore')
  // The tick is read from the watched record, so a change made by "select all" reaches this row
  // too.
  const { id, selected } = watchRecord(jd)
  const onChangeSelectItem = (selected: boolean) => {
    store.updateJobItemStatus(id, selected)
    ping('intelligence_issue_job_item_click', { job_id: id })
    // Unticking runs this as well, so the toast returns until the selection is within the limit.
    warn(store)
  }
  return (
    <Row>
      <SelectableJobRow
        card={jd}
        checked={Boolean(selected)}
        onCheckedChange={onChangeSelectItem}
        onPress={() => onOpen(id)}
      />
    </Row>
  )
})
