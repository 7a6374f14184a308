import AsyncStorage from '@react-native-async-storage/async-storage'
import dayjs from 'dayjs'
import { makeObservable, observable, runInAction } from 'mobx'
import { askHost, inTime } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'
import { getCache } from '@/core/storage/hostStorage'
import { Timers } from '@/core/util/Timers'
import { RC_STATUS_ADOPT, RC_STATUS_INAPPROPRIATE } from '@/page/recruit/recruiterConstants'
import { fetchAiRecBadge } from '@/page/recruit/resume/aiTalentApi'

// The list is to be seen first.
const noticeDelay = 1000
const noticeTime = 3000

const highlightKey = (status: number) => `show_highlight_type_${status}`
const noticeKey = 'recuitor_index_recomend_list_tips_date'
const motivateKey = () => `close_resume_motivate_tip_${currentPage.auth_info.u ?? ''}`

/** What the workbench says once, or once a day. */
export class WorkbenchTips {
  /** Where somebody has gone: the status of those who are found there now. */
  highlightType = 0
  highlightShow = false
  /** So many were newly recommended today. */
  showRecomendNumber = 0
  /** Until it is known, the reward is not spoken of. */
  close_resume_motivate_tip = true
  private readonly shown = new Set<number>()
  private readonly timers = new Timers()

  constructor() {
    makeObservable(this, {
      highlightType: observable,
      highlightShow: observable,
      showRecomendNumber: observable,
      close_resume_motivate_tip: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly open = () => {
    for (const status of [RC_STATUS_ADOPT, RC_STATUS_INAPPROPRIATE]) {
      getCache(highlightKey(status)).then(mark => mark && this.shown.add(status))
    }
    AsyncStorage.getItem(motivateKey())
      .then(mark => runInAction(() => (this.close_resume_motivate_tip = Boolean(mark))))
      .catch(() => {})
    return this.timers.clear
  }

  /** Somebody has left for the list of this status. While one list is pointed at, no other is: its turn comes later. */
  readonly highlight = (status: number) => {
    if (this.highlightShow || this.shown.has(status)) return
    this.shown.add(status)
    KeltoNative.putCache?.(highlightKey(status), '1')
    runInAction(() => Object.assign(this, { highlightType: status, highlightShow: true }))
  }

  readonly handleCloseHighlightTip = () => runInAction(() => (this.highlightShow = false))

  readonly onCloseResumeMotivate = () => {
    AsyncStorage.setItem(motivateKey(), '1').catch(() => {})
    runInAction(() => (this.close_resume_motivate_tip = true))
  }

  /** Says at most once a day how many are new among the recommended. */
  readonly showRecomendToast = async (project_id: number | string) => {
    const today = dayjs().format('YYYY-MM-DD')
    if ((await inTime(askHost(KeltoNative.getCache, noticeKey))) === today) return
    const { data } = await fetchAiRecBadge({ project_id }).catch(() => ({ data: undefined }))
    const count = data?.new_count ?? 0
    if (count <= 0) return
    KeltoNative.putCache?.(noticeKey, today)
    this.timers.later(noticeDelay, () => runInAction(() => (this.showRecomendNumber = count)))
    this.timers.later(noticeDelay + noticeTime, () => runInAction(() => (this.showRecomendNumber = 0)))
  }
}
