import { reaction, when } from 'mobx'
import type { ViewToken } from 'react-native'
import { kel_get } from '@/core/request/kel_get'
import type { JobListStore } from '@/page/job/home/JobListStore'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import type { JobPing } from '@/page/job/jobPing'

const picture = '\\.(png|jpe?g|gif|webp)$'

/** Whether a company's logo is one of its own. */
export function logoStatus(logo = '') {
  if (new RegExp(`/default${picture}`, 'i').test(logo)) return 'default'
  return new RegExp(picture, 'i').test(logo) ? '' : 'error'
}

/** A job has come into view. Two reports read the same record, each under its own name. */
export function onJobCardInView(job: JobCardRecord, page_position: number, ping: JobPing, sid: string) {
  const {
    recid,
    stags_list,
    is_new_job,
    id: jid,
    ejid,
    similar_job,
    rec_user,
    rec_text,
    uid: u2,
    cid = '',
    clogo,
  } = job
  const shown = {
    recid,
    page_position,
    stags_list,
    stags_list_cnt: stags_list?.length ?? 0,
    is_new_job,
    job_is_hunter: Boolean(job.hunter_corner),
    jid,
    ejid,
    similar_job,
    type: 'new_tab',
    from: 'new_tab_job_card',
    u2,
    job_rec: Boolean(rec_user?.avatar && rec_text),
    sid,
    jsid: '',
    cid,
    clogo,
    clogo_status: logoStatus(clogo),
    ping_version: '0.0.4',
    creator_login_time: job.user?.creator_login_time,
  }
  ping('job_card_show', shown)
  ping('new_invite_job_card_show', shown)
}

const keyOf = ({ ejid, id }: JobCardRecord) => ejid ?? id

/** Reports each job once for each time that the list is loaded, wherever it has moved to meanwhile. */
export class JobExposure {
  private readonly seen = new Set<unknown>()
  private inView: readonly ViewToken[] = []

  constructor(
    private readonly list: JobListStore,
    private readonly ping: JobPing,
    private readonly sid: string,
  ) {}

  /** After each first page its jobs count again, those too that were in view before. */
  readonly open = () =>
    reaction(
      () => this.list.firstPages,
      () =>
        when(
          () => !this.list.pages.refreshing,
          () => {
            this.seen.clear()
            this.report()
          },
        ),
    )

  readonly onViewableItemsChanged = ({ viewableItems }: { viewableItems: readonly ViewToken[] }) => {
    this.inView = viewableItems
    this.report()
  }

  private report() {
    const { listData, pages } = this.list
    for (const { item } of this.inView) {
      // Above the jobs there are other rows.
      const place = typeof item === 'string' ? -1 : listData.findIndex(job => keyOf(job) === keyOf(item))
      const job = listData[place]
      if (!job || job.hidden || this.seen.has(keyOf(job))) continue
      this.seen.add(keyOf(job))
      onJobCardInView(job, place, this.ping, this.sid)
      // Paid places count their views on the server.
      const { is_super_exposure, show_ping } = job.super_exposure_info ?? {}
      if (is_super_exposure && show_ping && !pages.refreshing) kel_get(show_ping).catch(() => {})
    }
  }
}
