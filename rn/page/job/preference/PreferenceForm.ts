import { isEqual } from 'es-toolkit'
import { hostDid } from '@/core/host/hostDid'
import { KeltoNative } from '@/core/host/KeltoNative'
import { HeldState } from '@/core/list/HeldState'
import { ListRequests } from '@/core/list/ListRequests'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { isSameId } from '@/core/util/isSameId'
import { type HuntingPreference, type HuntState, industryKey } from '@/page/job/HuntingPreference'
import {
  getHuntingPreference,
  getJobConstants,
  getLevelThree,
  type SavedPreference,
  saveHuntingPreference,
} from '@/page/job/huntingPreferenceApi'
import type { ChosenIndustry } from '@/page/job/industry/industriesChosen'
import type { GetZhaopinConstData, PreferenceState } from '@/page/job/preference/PreferenceState'
import { addPosition, infosOf, rebase, takeIndustries, tooMany, wishesOf } from '@/page/job/preference/preferenceRules'

interface FormState extends PreferenceState {
  jobWantedSettings: HuntingPreference
  /** As it is stored. Not there until it could be loaded. */
  originJobWantedSettings?: HuntingPreference
  /** How open the member is for other work. */
  hunt_state?: HuntState
  jobHuntingStateInfo?: HuntingPreference['job_hunting_entrance_enhanced']
  /** Why the state was asked for by itself. */
  popupStatus?: number
  /** "finished" once the load has ended, whatever came of it. */
  status: 'loading' | 'finished'
}

const getPreference = () => getHuntingPreference({ pos_rec: 1 })

/** A preference that the member edits. What is stored is never replaced by what could not be loaded. */
export class PreferenceForm extends HeldState<FormState> {
  private readonly requests = new ListRequests()
  private storedState?: HuntState
  /** What is stored is known here, and no other page has changed it since. */
  private isCurrent = false
  private latestLoad?: Promise<void>

  constructor() {
    super({ jobWantedSettings: {}, status: 'loading' })
  }

  /** Whatever still comes is for nobody. */
  readonly close = () => {
    this.requests.drop()
    this.latestLoad = undefined
  }

  /** Also brings what another page has changed; the member's edits stay. */
  readonly load = () => {
    this.latestLoad = this.loadOnce()
    return this.latestLoad
  }

  private async loadOnce() {
    this.isCurrent = false
    try {
      const stored = await this.requests.first(getPreference, this.take)
      // A newer load has taken the place of this one.
      if (!stored) await this.latestLoad
    } finally {
      this.change({ status: 'finished' })
    }
  }

  /** Another page has changed it. How open the search is stands here even where the rest does not come. */
  readonly follow = ({ hunt_state }: Pick<HuntingPreference, 'hunt_state'>) => {
    if (hunt_state) {
      this.storedState = hunt_state
      this.change({ hunt_state })
    }
    void this.load().catch(() => {})
  }

  /** What is stored, however it was asked for. */
  readonly take = (stored: HuntingPreference) => {
    const { jobWantedSettings, originJobWantedSettings = {} } = this.state
    const { hunt_state, job_hunting_entrance_enhanced: jobHuntingStateInfo = {} } = stored
    this.change({
      jobWantedSettings: rebase(jobWantedSettings, originJobWantedSettings, stored),
      originJobWantedSettings: stored,
      ...(isEqual(this.state.hunt_state, this.storedState) && { hunt_state }),
      jobHuntingStateInfo,
    })
    this.storedState = hunt_state
    this.isCurrent = true
  }

  /** Goes along without them. */
  readonly getLevelThree = () =>
    getLevelThree().then(
      known => this.change({ level3_map_data: { ...known, ...this.state.level3_map_data } }),
      () => {},
    )

  readonly getZhaopinConstData: GetZhaopinConstData = callback =>
    getJobConstants().then(constData => {
      this.change({ constData })
      callback?.({ constData })
    }, toast_error_handler)

  readonly update = (change: Partial<FormState>) => this.change(change)

  readonly setPositionInfo2 = (levels: string[], lv3_name?: string) => {
    const { jobWantedSettings: before, level3_map_data } = this.state
    const jobWantedSettings = addPosition(before, levels)
    const text = jobWantedSettings === before ? undefined : tooMany(jobWantedSettings)
    if (text) return toast(text)
    const name = levels.at(-1)
    this.change({
      jobWantedSettings,
      ...(name && lv3_name && { level3_map_data: { ...level3_map_data, [name]: lv3_name } }),
    })
  }

  /** An industry of the older tree. */
  readonly setProfession = ({ code, name }: { code: string; name?: string }) => {
    const { p_m_info = [] } = this.state.jobWantedSettings
    if (p_m_info.some(({ profession_code }) => isSameId(profession_code, code))) return false
    this.setIndustries([{ profession_code: code, profession_name: name }, ...p_m_info])
    return true
  }

  readonly setProfession2 = (industry_list: readonly ChosenIndustry[]) =>
    this.setIndustries(takeIndustries(this.state.jobWantedSettings.p_m_info ?? [], industry_list))

  readonly removeExpectIndustry = (industry: Parameters<typeof industryKey>[0]) => {
    const { p_m_info = [] } = this.state.jobWantedSettings
    this.setIndustries(p_m_info.filter(known => industryKey(known) !== industryKey(industry)))
  }

  private setIndustries(p_m_info: HuntingPreference['p_m_info'] = []) {
    const { jobWantedSettings } = this.state
    this.change({
      jobWantedSettings: { ...jobWantedSettings, p_m_info },
      hideExpectIndustryEmpty: p_m_info.length > 0,
    })
  }

  /** Leaving would lose something. */
  readonly checkHuntingChanged = () => {
    const { jobWantedSettings, originJobWantedSettings = {} } = this.state
    return !isEqual(wishesOf(jobWantedSettings), wishesOf(originJobWantedSettings))
  }

  private infosFor(saveModeExp?: string) {
    const { jobWantedSettings, hunt_state, hideExpectIndustryEmpty } = this.state
    return infosOf(jobWantedSettings, { stateId: hunt_state?.id, hideExpectIndustryEmpty, saveModeExp })
  }

  /** Answers whether it is stored: the member may have been told what keeps it from that. */
  readonly save = async (saveModeExp?: string) => {
    // The whole preference is sent: without the rest of it, that would be lost.
    if (!this.isCurrent) this.take(await getPreference())
    let infos: SavedPreference | undefined
    // What the member chooses while it is being saved is saved too, before the page closes.
    while (!isEqual(infos, this.infosFor(saveModeExp))) {
      const { jobWantedSettings, hunt_state } = this.state
      const text = tooMany(jobWantedSettings)
      if (text) {
        toast(text)
        return false
      }
      infos = this.infosFor(saveModeExp)
      await saveHuntingPreference(infos, hunt_state)
      this.change({ originJobWantedSettings: jobWantedSettings })
    }
    if (!hostDid(KeltoNative.toast_v5, '保存成功', '500', '', '', '')) toast('保存成功')
    return true
  }
}
