import { HeldState } from '@/core/list/HeldState'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import { storeHuntingPreference, withoutRepeats } from '@/page/job/huntingPreferenceApi'
import { huntingChanged } from '@/page/job/jobBroadcasts'
import type { JobPing } from '@/page/job/jobPing'
import { PreferenceForm } from '@/page/job/preference/PreferenceForm'
import { infosOf } from '@/page/job/preference/preferenceRules'
import {
  getSafeJobHuntData,
  type PrivacyCompanyData,
  type SafeJobHuntStatus,
  type SafeSwitch,
  setPreferSettingsOpen,
  switchSafeJobHunt,
} from '@/page/job/privacy/safeHunting'
import { findUnfinished, isFinished } from '@/page/job/privacy/safeTexts'
import { updateTimeFlags } from '@/page/job/updateTimeFlags'

interface SafeState {
  status: 'loading' | 'finished'
  safeJobHuntStatus: SafeJobHuntStatus
  /** The preference is unfolded. */
  showPInfoOptions: boolean
  /** The switch has been moved since the page opened. */
  toggledPInfoShow: boolean
  privacyCompanyData?: PrivacyCompanyData
  antiHarassmentCnt?: number
  showSwithGuideDialog: boolean
  /** The name of the company that is told nothing. */
  currentCompany?: string
}

type Dialog = 'update' | 'guide'

interface Page {
  context: Pick<PageContextValue, 'auth_info'>
  fr?: string
  ping: JobPing
  open: (dialog: Dialog) => void
}

const saveClicked = 'safe_job_hunt.set_list.prefer_save.click'
const pause = 500

/** How a member looks for work unseen. The preference stores itself. */
export class SafeJobHuntStore extends HeldState<SafeState> {
  readonly form = new PreferenceForm()
  /** With what the page began: each save is recorded beside it. */
  private loaded: HuntingPreference = {}
  private moves = 0
  private loads = 0
  /** The load whose answer is shown: those before it bring nothing newer. */
  private shownLoad = 0
  /** What the server has agreed to last. */
  private agreed: SafeJobHuntStatus = {}
  private lastMove: Promise<unknown> = Promise.resolve()
  private waiting?: ReturnType<typeof setTimeout>
  private lastSave: Promise<unknown> = Promise.resolve()

  constructor(private readonly page: Page) {
    super({
      status: 'loading',
      safeJobHuntStatus: {},
      showPInfoOptions: false,
      toggledPInfoShow: false,
      showSwithGuideDialog: false,
    })
  }

  /** Also when another page has changed something: what is being edited then stays. */
  readonly getInitData = async (isRefresh = false) => {
    const { fr, ping, open } = this.page
    const move = this.moves
    const load = ++this.loads
    try {
      const { preferenceInfo = {}, preferSettingsOpen, ...data } = await getSafeJobHuntData(fr)
      const { safeJobHuntStatus = {}, privacyCompanyData, antiHarassmentCnt, showSwithGuideDialog } = data
      if (load > this.shownLoad) {
        this.shownLoad = load
        this.change({ privacyCompanyData, antiHarassmentCnt })
        if (move === this.moves) {
          this.agreed = safeJobHuntStatus
          this.change({ safeJobHuntStatus })
        }
      }
      if (!isRefresh) {
        this.loaded = withoutRepeats(preferenceInfo)
        this.form.take(this.loaded)
        this.change({
          status: 'finished',
          showPInfoOptions: safeJobHuntStatus.st === 1 || Boolean(preferSettingsOpen),
          showSwithGuideDialog: Boolean(showSwithGuideDialog),
        })
      }
      if (safeJobHuntStatus.needUpdate) {
        ping('safe_job_hunt.update_popup.all.show')
        open('update')
      }
    } catch (error) {
      if (!isRefresh) this.change({ status: 'finished' })
      toast_error_handler(error)
    }
    ping('safe_job_hunt.all.show', { st: this.state.safeJobHuntStatus.st })
  }

  readonly fold = () => this.change({ showPInfoOptions: !this.state.showPInfoOptions })

  /** Shows at once. Answers whether the server has agreed; the member is told if not. */
  readonly switchTo = async (st: SafeSwitch) => {
    const { showPInfoOptions, toggledPInfoShow, safeJobHuntStatus } = this.state
    this.page.ping('safe_job_hunt.all.switch.click', { eventData: st, needOpenSettings: !showPInfoOptions })
    const unfolds = st === 1 && !toggledPInfoShow && !showPInfoOptions
    if (unfolds) setPreferSettingsOpen()
    this.change({
      safeJobHuntStatus: { ...safeJobHuntStatus, st },
      toggledPInfoShow: true,
      showPInfoOptions: showPInfoOptions || unfolds,
    })

    this.moves += 1
    const move = this.moves
    // The server hears of the moves in their order.
    const answer = this.lastMove.then(() => switchSafeJobHunt(st))
    this.lastMove = answer.catch(() => {})
    try {
      const company = await answer
      this.agreed = { ...this.agreed, st }
      if (move !== this.moves) return true
      // A refresh may have brought the state of before.
      this.change({ safeJobHuntStatus: this.agreed })
      if (st === 1) this.explain(company)
      return true
    } catch (error) {
      if (move === this.moves) this.change({ safeJobHuntStatus: this.agreed })
      toast_error_handler(error)
      return false
    }
  }

  /** After the first switching on. */
  private explain(currentCompany?: string) {
    if (!this.state.showSwithGuideDialog) return
    this.change({ showSwithGuideDialog: false, currentCompany })
    updateTimeFlags('safeJobHuntSwitchDialog', this.page.context)
    this.page.ping('safe_job_hunt.switch_popup.all.show')
    this.page.open('guide')
  }

  /** An industry that the member has chosen elsewhere. */
  readonly addIndustry = ({ code, name }: { code: string; name?: string }) => {
    const { jobWantedSettings } = this.form.getState()
    const { p_m_info = [] } = jobWantedSettings
    if (p_m_info.some(({ profession_code }) => isSameId(profession_code, code))) return
    const added = { profession_code: code, profession_name: name }
    this.form.update({ jobWantedSettings: { ...jobWantedSettings, p_m_info: [...p_m_info, added] } })
    this.saveSoon()
  }

  /** What is wrong with the preference. One that could not be loaded, and was not touched, is no fault of the member's. */
  readonly findUnfinished = () => {
    const { jobWantedSettings, originJobWantedSettings } = this.form.getState()
    const isUnknown = !originJobWantedSettings && Object.keys(jobWantedSettings).length === 0
    return isUnknown ? { emptyPrefer: [], maxPrefer: [] } : findUnfinished(jobWantedSettings)
  }

  /** Stores the preference once the member pauses. */
  readonly saveSoon = () => {
    clearTimeout(this.waiting)
    this.waiting = setTimeout(this.saveWaiting, pause)
  }

  /** Stores at once what waits for that. */
  readonly saveWaiting = () => {
    if (this.waiting === undefined) return
    clearTimeout(this.waiting)
    this.waiting = undefined
    // An older preference must not arrive after a newer one.
    this.lastSave = this.lastSave.then(() => this.save()).catch(toast_error_handler)
  }

  private async save() {
    const { ping } = this.page
    ping(saveClicked, { eventStatue: 'init' })
    // Without what is stored, the rest of it would be lost.
    if (!this.form.getState().originJobWantedSettings) await this.form.load()
    const { jobWantedSettings } = this.form.getState()
    if (!isFinished(findUnfinished(jobWantedSettings))) return
    ping(saveClicked, { eventStatue: 'submit' })
    const pInfos = infosOf(jobWantedSettings, {})
    await storeHuntingPreference(pInfos)
    this.form.update({ originJobWantedSettings: jobWantedSettings })
    ping(saveClicked, { eventStatus: 'success', pInfos, originParam: { originJobWantedSettings: this.loaded } })
    huntingChanged.send({})
  }
}
