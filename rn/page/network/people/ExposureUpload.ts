import { AppConfig } from '@/core/config/AppConfig'
import { currentPage } from '@/core/page/currentPage'
import { readAs, record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const usual = 5000
/** While nobody new comes into view. */
const quiet = 30_000
/** More at once are followed by more. */
const many = 100

const role = record({ is_recruiter: flag })

/** Tells the server whom the lists of a page have shown, several at a time. */
export class ExposureUpload {
  private readonly exposed = new Set<string>()
  private interval = usual
  private timer?: ReturnType<typeof setInterval>
  /** Whether the member recruits. Unknown until it was asked. */
  isReruiterRole?: boolean = undefined

  /** For callers who name it. Who cannot be asked about counts as a recruiter. */
  readonly loadIsReruiter = async () => {
    const { is_recruiter } = await kel_get('/job/v3/is_user_recruiter')
      .then(readAs(role))
      .catch(() => ({ is_recruiter: true }))
    this.isReruiterRole = Boolean(is_recruiter)
  }

  readonly add = (ktid?: string) => {
    if (ktid) this.exposed.add(ktid)
  }

  readonly uploadExposureData = () => {
    this.close()
    this.timer = setInterval(this.upload, this.interval)
  }

  readonly close = () => {
    clearInterval(this.timer)
    this.timer = undefined
  }

  private readonly upload = async () => {
    if (this.exposed.size === 0) return this.goOn(quiet)
    const sent = [...this.exposed]
    const params = { u: currentPage.auth_info.u, uids: sent.join(',') }
    try {
      await kel_get('/sdk/profile/upload_exposured_users', params, AppConfig.node)
    } catch {
      // They go again next time.
      return
    }
    if (this.exposed.size > many && this.timer) this.goOn(usual)
    for (const id of sent) this.exposed.delete(id)
  }

  private goOn(interval: number) {
    this.interval = interval
    this.uploadExposureData()
  }
}
