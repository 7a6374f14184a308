/*
 * Lists the positions a member shows on the profile, with deleting and adding for the owner and
 * sending a resume for visitors. The route and the account decide whose list it is and who is
 * looking. Loaded records are read into job cards, marked where a resume has been sent meanwhile,
 * and laid over the pages that the list component gets. Broadcasts keep it current: a new job
 * reloads it, a bought membership opens publishing, and a sent resume changes one row.
 */
import { memoize } from 'es-toolkit'
import { useMemo, useState } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { readRoute } from '@/core/config/routeFields'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useShowcaseJobList } from '@/core/member/useShowcaseJobList'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openWebPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { type JobCardRecord, jobCardRecord } from '@/page/job/JobCardRecord'
import { strongIntention } from '@/page/job/jobBroadcasts'
import { getJobStatus } from '@/page/job/jobStatus'
import { open_job_detail } from '@/page/job/open_job_detail'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { showcaseJobAdded } from '@/page/person/showcase/showcaseNews'
import { AddBar } from '@/page/profile/showcase/AddBar'
import { askToDelete } from '@/page/profile/showcase/askToDelete'
import { JobShowcaseRow } from '@/page/profile/showcase/JobShowcaseRow'
import { publishJob } from '@/page/profile/showcase/publishDemand'
import { deleteJob } from '@/page/profile/showcase/showcaseApi'
import { showInterest } from '@/page/profile/showcase/showInterest'
import { useLoadedPages } from '@/page/profile/showcase/useLoadedPages'

const route = record({ uid2: text, isMe: flag, isMember: flag })

/** The membership for recruiters. */
const recruiting = 5
const keyOf = ({ id }: JobCardRecord) => String(id)

/** Whose positions, and whether the viewer may change them. `uid` is the viewer, `uid2` the member. */
function openedList({ req, auth_info }: ReturnType<typeof usePageContext>) {
  const isPaying = auth_info.mem_info?.mem_st === 1
  // The route may state the membership itself; the account's own mem_st counts only when it does
  // not.
  const { uid2, isMe, isMember = isPaying } = readRoute(req, route)
  const own = auth_info.u ?? ''
  // An empty uid2 also means the viewer's own list, which is why this is not `??`.
  const member = uid2 || own
  // An explicit isMe wins over the ids, so the viewer's own list can open as a visitor's with isMe
  // false.
  const isOwner = isMe === undefined ? isSameId(member, own) : Boolean(isMe)
  return { isMe: isOwner, member, isMember: Boolean(isMember) }
}

/** The jobs for which the visitor has sent a resume meanwhile say so, on whatever page that was. */
function useWithSent(jobs: readonly JobCardRecord[]) {
  // Kept beside the list, because the loaded records do not change when a resume is sent. The ids
  // are held as strings, so that 12 and '12' mean the same job.
  const [sent, setSent] = useState<readonly string[]>([])
  useBroadcast(strongIntention, ({ jid }) => jid !== undefined && setSent(sent => [...sent, String(jid)]))
  return useMemo(
    () => jobs.map(job => (sent.includes(String(job.id)) ? { ...job, deliver_status: 1, can_repet_send: 0 } : job)),
    [jobs, sent],
  )
}

/** The positions that a member shows on the profile. */
export default function ProfileJobShowCaseList() {
  const context = usePageContext()
  const { isMe, member, isMember } = openedList(context)
  // The membership counts only as a starting value; after that a purchase can turn it to true
  // while the page stays open.
  const [mayPublish, setMayPublish] = useState(isMember)
  useBroadcast(membershipBought, () => setMayPublish(true))
  const loaded = useShowcaseJobList(!isMe, member)
  const pages = useLoadedPages(loaded)
  useBroadcast(showcaseJobAdded, () => void pages.refresh())
  // A further page leaves the records of the others, and so their rows, as they are.
  const [read] = useState(() => memoize(jobCardRecord))
  // A record that cannot be read is dropped, not shown as an empty row. The inner memo hands
  // useWithSent the same array until the loaded list changes, so its own memo holds too.
  const list = useWithSent(useMemo(() => loaded.list.flatMap(job => read(job) ?? []), [loaded.list, read]))

  const { react_id, req, auth_info } = context
  // Owners may look at the list as visitors see it.
  const mayApply = !isSameId(member, auth_info.u)
  const open = useTapOnce((job: JobCardRecord) => {
    // A job still in censorship does not open for its owner, and the tap is not reported as a
    // click either.
    if (isMe && getJobStatus(job, true) === 'in_censor') return
    contact_detail_new_ping({ event_name: 'job_showcase_list.job_card.click', isMe, job })
    const from = 'profile_showcase'
    if (!isMe) open_job_detail({ react_id, value: job, extraQuery: { from, fr: from } })
    else if (job.share_url) openWebPage(job.share_url, '职位详情')
  })
  const remove = useTapOnce(({ id, ejid }: JobCardRecord) =>
    askToDelete({
      question: '不再在主页展示这个职位？',
      // The request names the job by ejid, while the row is taken out of the loaded list by id, so
      // both are needed from the record.
      request: () => deleteJob({ uid: auth_info.u, shop_window_flag: 1, ejid }),
      onDeleted: () => loaded.deleteById(id),
    }),
  )
  const add = () => {
    contact_detail_new_ping({ event_name: 'job_showcase_list.add_job.click', req })
    // Without a membership the same button leads to the page that sells one; after the purchase
    // the next tap publishes.
    if (mayPublish) publishJob(context, 'profile_job_showcase')
    else openNodePage('uh_memlist', { fr: 'profile_showcase', target_mem_id: recruiting })
  }
  // Left out of the dependencies below: the wrapper is there to see the current context without
  // giving the rows a new renderItem.
  const interest = useEffectEvent((job: JobCardRecord) => showInterest(context, job))
  const renderJob = useMemo(
    () =>
      ({ item }: { item: JobCardRecord }) => (
        <JobShowcaseRow
          job={item}
          isMe={isMe}
          onPress={open}
          onDelete={remove}
          onInterest={mayApply ? interest : undefined}
        />
      ),
    [isMe, mayApply, open, remove],
  )
  // The list with the marks for sent resumes goes over `pages`, so the rows show them while
  // loading further pages still works through `pages`.
  return (
    <Page pageTitle="在招聘">
      <PagedFlatList
        pages={{ ...pages, list }}
        keyExtractor={keyOf}
        renderItem={renderJob}
        emptyText={isMe ? '还没有展示职位' : 'TA 暂时没有在招的职位'}
        footerText="没有更多了"
      />
      {isMe ? <AddBar text="添加职位" onPress={add} /> : null}
    </Page>
  )
}
