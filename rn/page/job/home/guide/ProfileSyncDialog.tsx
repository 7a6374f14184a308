/*
 * Offers to copy what a resume holds into the profile and sends the answer, sync or cancel, for
 * the given sync_id. The counts only refine the wording: the dialog can be answered before they
 * arrive.
 */
import { OfferSheet } from '@/components/overlay/OfferSheet'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { getResumeProfileSyncModuleCounts, operateResumeProfileSync } from '@/page/job/resume/profileSync'

interface Props {
  sync_id: string
  onHide: () => void
}

/**
 * The keys have to match those of the counts, and their order is the order in the sentence.
 */
const modules = { work_exp: '工作经历', education: '教育经历', project: '项目经历' }

/** "2段工作经历、1段教育经历" */
const listModules = (counts: Record<string, unknown> = {}) =>
  Object.entries(modules)
    .filter(([module]) => Number(counts[module]) > 0)
    .map(([module, name]) => `${counts[module]}段${name}`)
    .join('、')

/** Offers to bring what the resume says into the profile. */
export function ProfileSyncDialog({ sync_id, onHide }: Props) {
  const { data } = useRecord({ fetcher: () => getResumeProfileSyncModuleCounts(sync_id), filter: sync_id })
  // Counts of 2, 0 and 1 give 2段工作经历、1段项目经历. With no data the text is empty and the general
  // sentence is used.
  const found = listModules(data)
  const answer = async (action: 'sync' | 'cancel') => {
    try {
      await operateResumeProfileSync(action, sync_id)
      if (action === 'sync') toast('已同步到个人主页')
    } catch (error) {
      // A failed sync is told to the member, who asked for it; a failed cancel passes silently.
      if (action === 'sync') toast_error_handler(error)
    }
  }
  return (
    <OfferSheet
      title="把简历内容同步到个人主页"
      words={found ? `简历里有${found}还没有写进主页` : '简历里有主页还没有的内容'}
      okText="一键同步"
      onOk={() => void answer('sync')}
      cancelText="暂不同步"
      onCancel={() => void answer('cancel')}
      onHide={onHide}
    />
  )
}
