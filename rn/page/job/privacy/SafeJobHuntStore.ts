import { Setting, type SettingOptions } from '@/core/form/Setting'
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
  hidingChanged,
  type PrivacyCompanyData,
  type SafeJobHuntData,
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
  context: Pick<PageContextValue, 'auth_info' | 'react_id'>
  fr?: string
  ping: JobPing
  open: (dialog: Dialog) => void
}

const saveClicked = 'safe_job_hunt.set_list.prefer_save.click'
const pause = 500

/** How a member looks for work unseen. The preference stores itself. */
export class SafeJobHuntStore extends HeldState<SafeState> {
  readonly form = new PreferenceForm()
  readonly hiding: Setting<SafeSwitch>
  /** With what the page began: each save is recorded beside it. */
  private loaded: HuntingPreference = {}
  private hasBegun = false
  /** How often the server has said since the page opened whether the search is hidden. */
  private switches = 0
  private loads = 0
  /** The load whose answer is shown: those before it bring nothing newer. */
  private shownLoad = 0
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
    const course: SettingOptions<SafeSwitch> = {
      title: '安全求职',
      save: this.switch,
      ask: async () => {
        const data = await getSafeJobHuntData(page.fr)
        if (!this.hasBegun) this.begin(data)
        return data.safeJobHuntStatus?.st
      },
      tell: st => {
        this.switches += 1
        hidingChanged.send({ st })
      },
    }
    this.hiding = new Setting(course, undefined, page.context.react_id)
  }

  /** Also when another page has changed something: what is being edited then stays. */
  readonly getInitData = async (isRefresh = false) => {
    const { fr, ping, open } = this.page
    const { switches } = this
    const load = ++this.loads
    try {
      const data = await getSafeJobHuntData(fr)
      const { safeJobHuntStatus = {}, privacyCompanyData, antiHarassmentCnt } = data
      if (load > this.shownLoad) {
        this.shownLoad = load
        this.change({ safeJobHuntStatus, privacyCompanyData, antiHarassmentCnt })
        // The answer may be older than the last switch.
        if (switches === this.switches) this.hiding.hear(safeJobHuntStatus.st)
      }
      if (!isRefresh) this.begin(data)
      if (safeJobHuntStatus.needUpdate) {
        ping('safe_job_hunt.update_popup.all.show')
        open('update')
      }
    } catch (error) {
      if (!isRefresh) this.change({ status: 'finished' })
      toast_error_handler(error)
    }
    ping('safe_job_hunt.all.show', { st: this.hiding.getState().value })
  }

  private begin({ preferenceInfo = {}, preferSettingsOpen, safeJobHuntStatus, ...data }: SafeJobHuntData) {
    this.hasBegun = true
    this.loaded = withoutRepeats(preferenceInfo)
    this.form.take(this.loaded)
    this.change({
      status: 'finished',
      showPInfoOptions: safeJobHuntStatus?.st === 1 || Boolean(preferSettingsOpen),
      showSwithGuideDialog: Boolean(data.showSwithGuideDialog),
    })
  }

  readonly fold = () => this.change({ showPInfoOptions: !this.state.showPInfoOptions })

  readonly switchTo = (st: SafeSwitch) => {
    const { showPInfoOptions, toggledPInfoShow } = this.state
    this.page.ping('safe_job_hunt.all.switch.click', { eventData: st, needOpenSettings: !showPInfoOptions })
    const unfolds = st === 1 && !toggledPInfoShow && !showPInfoOptions
    if (unfolds) setPreferSettingsOpen()
    this.change({ toggledPInfoShow: true, showPInfoOptions: showPInfoOptions || unfolds })
    void this.hiding.choose(st)
  }

  /** The member says that it should go on. */
  readonly renew = () => switchSafeJobHunt(this.hiding.getState().value ?? 1)

  private readonly switch = async (st: SafeSwitch) => {
    const company = await switchSafeJobHunt(st)
    if (st === 1 && this.hiding.getState().wished === 1) this.explain(company)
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
