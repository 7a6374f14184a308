/*
 * Renders the one dialog that fits the kind of the TabDialog it is given. Several kinds fill the
 * common OfferSheet with words and an action, the others hand over to a dialog of their own.
 * Contents that come along as config or info are first read through a record, and defaults stand
 * in for some of the words. Whatever the kind, onHide is passed down, and the caller relies on it
 * to learn that the dialog has gone.
 */
import { AvatarStack } from '@/components/avatar/AvatarStack'
import { OfferSheet } from '@/components/overlay/OfferSheet'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openWebPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { listOf, filledText as words } from '@/core/record/values'
import { CareerVipDialog } from '@/page/job/CareerVipDialog'
import { ProfileSyncDialog } from '@/page/job/home/guide/ProfileSyncDialog'
import type { TabDialog } from '@/page/job/home/guide/useTabDialog'
import { openOpportunities } from '@/page/job/home/header/openOpportunities'
import { jobCardRecord } from '@/page/job/JobCardRecord'
import { ping } from '@/page/job/jobPing'
import { LatestWorkExpTagDialog } from '@/page/job/list/LatestWorkExpTagDialog'
import { open_job_detail } from '@/page/job/open_job_detail'
import { jumpModuleList } from '@/page/job/resume/attachedResume'
import { getJobSalaryText } from '@/page/job/salaryTexts'

interface Props {
  dialog: TabDialog
  /** It has gone. */
  onHide: () => void
}

const { Centre, Job, JobTitle, Facts } = makeParts(tokens => ({
  Centre: view({ alignItems: 'center' }),
  Job: view({ gap: 4, marginTop: 16, padding: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  JobTitle: text({ fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Facts: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/**
 * One record serves two kinds: opportunities takes describe, btn_text and logos from it,
 * inwardPosition takes desc and job, and both take the title. A change to a field can touch
 * either.
 */
const offer = record({
  title: words,
  describe: words,
  desc: words,
  btn_text: words,
  logos: listOf(words),
  job: jobCardRecord,
})

/** What the job tab has opened by itself. */
export default function GuideDialog({ dialog, onHide }: Props) {
  // Only inwardPosition needs the page, but a hook has to run on each render in the same order, so
  // it stands before the switch.
  const page = usePageContext()
  // Each case returns by itself. A kind added to TabDialog needs a case here, since nothing is
  // returned after the switch.
  switch (dialog.kind) {
    case 'opportunities': {
      const { title = '机会来了', describe, btn_text = '去看看', logos = [] } = readAs(offer)(dialog.config)
      // Without logos this is false and no stack of avatars is built.
      const faces = logos.length > 0 && (
        <Centre>
          <AvatarStack avatars={logos} defaultAvatar="" />
        </Centre>
      )
      return (
        <OfferSheet
          picture={faces}
          title={title}
          words={describe}
          okText={btn_text}
          onOk={openOpportunities}
          onHide={onHide}
        />
      )
    }
    case 'inwardPosition': {
      const { title = '公司内部有新职位', desc, job: offered } = readAs(offer)(dialog.info)
      // A job without an ejid is treated as no job at all.
      const job = offered?.ejid ? offered : undefined
      // The button text, its action and the job card all hang on the same job, so they come and go
      // together; without one, the title and words remain. Empty facts are filtered out before
      // joining: with no city, the line reads salary·company, without a double dot.
      return (
        <OfferSheet
          title={title}
          words={desc}
          okText={job ? '看看这个职位' : undefined}
          onOk={job && (() => open_job_detail({ react_id: page, value: job, extraQuery: { fr: 'inward_position' } }))}
          onHide={onHide}
        >
          {job ? (
            <Job>
              <JobTitle numberOfLines={1}>{job.position}</JobTitle>
              <Facts numberOfLines={1}>
                {[getJobSalaryText(job), job.city, job.company].filter(Boolean).join('·')}
              </Facts>
            </Job>
          ) : null}
        </OfferSheet>
      )
    }
    case 'careerVip':
      return <CareerVipDialog pop_up={dialog.pop_up} hideCallback={onHide} />
    case 'resumeAssistant': {
      // Takes the first entry of the list, which therefore must not be empty: destructuring
      // undefined would throw during render.
      const [{ title, describe, url, pingKey }] = jumpModuleList
      const open = () => {
        // The tap is reported before the page is opened.
        ping(pingKey)
        openWebPage(url, title)
      }
      return (
        <OfferSheet
          title={title}
          words={describe}
          okText="立即优化"
          onOk={open}
          cancelText="以后再说"
          onHide={onHide}
        />
      )
    }
    case 'weChat':
      // The optional call makes a tap on the button do nothing further in a host that has no
      // showPushDialog. An empty intention_type falls back to job_tab as a missing one does,
      // because of the || operator.
      return (
        <OfferSheet
          title="别错过招聘方的回复"
          words="开启通知，有新消息时第一时间告诉你"
          okText="开启通知"
          onOk={() => KeltoNative.showPushDialog?.(dialog.intention_type || 'job_tab')}
          cancelText="以后再说"
          onHide={onHide}
        />
      )
    case 'profileSync':
      return <ProfileSyncDialog sync_id={dialog.sync_id} onHide={onHide} />
    case 'firstInterest':
      // A plain note: it passes no action and no button texts, just the way to hide it.
      return (
        <OfferSheet
          title="已向招聘方表达兴趣"
          words="对方看过你的简历后会联系你，进展在「投递记录」里查看"
          onHide={onHide}
        />
      )
    case 'workTags':
      return <LatestWorkExpTagDialog onHide={onHide} />
  }
}
