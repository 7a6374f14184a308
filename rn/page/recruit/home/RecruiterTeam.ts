import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { Timers } from '@/core/util/Timers'
import { updateTimeFlags } from '@/page/job/updateTimeFlags'
import { pingWithSeat } from '@/page/recruit/contact/talentRecords'
import { serverPaths } from '@/page/recruit/serverPaths'
import { fetchWorkbenchVersion } from '@/page/recruit/talent/fetchWorkbenchVersion'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'
import { teamChangeReload } from '@/page/recruit/teamChangeReload'

const team = record({ co_id: id, name: text }, 'co_id')
/** A team as the server sends it, with the recruiter's seats. */
export interface TeamRecord extends Shaped<typeof team> {}

const teamsReply = readAs(record({ data: record({ current_team: record({ co_id: id }), teams: listOf(team) }) }))
const chooseReply = readAs(record({ data: record({ hadTeamShow: number }) }))
const tipsReply = readAs(record({ data: record({ showTips: number }) }))

/** The workbench that belongs to a team. */
export const teamVersion = 4
const dialogDelay = 200
const tipTime = 6000

interface Options {
  page: Pick<PageContextValue, 'auth_info'>
  /** The recruiter is to choose a team now. */
  offerChoice: () => void
  /** The server's answer on that also changes the subscriptions. */
  reloadSubscriptions: () => unknown
}

/** For whom the recruiter works. All records of recruiters tell it: the host keeps it for them. */
export class RecruiterTeam {
  version?: number = undefined
  /** It is not known yet. */
  loadingTeam = true
  selectTeams: readonly TeamRecord[] = []
  currentTeam?: TeamRecord = undefined
  showChangeTeamTips = false
  /** Who has done so need not be asked to, nor told where. */
  private hasChosen = false
  private readonly timers = new Timers()

  constructor(private readonly options: Options) {
    makeObservable(this, {
      version: observable,
      loadingTeam: observable,
      selectTeams: observableRef,
      currentTeam: observableRef,
      showChangeTeamTips: observable,
    })
  }

  /** With 1 whoever has several teams is to choose one. A failure ends it, and what was known stays. */
  readonly getWorkbenchData = async (asksToChoose?: number) => {
    try {
      await this.load(asksToChoose)
    } catch {
      // Nothing is shown of it: records tell the seat that was known before.
    }
    this.endLoading()
  }

  /** All pages load anew once the host knows the new seat. */
  readonly choose = async ({ co_id }: TeamRecord) => {
    await workbenchGet(serverPaths.chooseTeam, { co_id }, { outlivesPage: true })
    this.hasChosen = true
    await this.getWorkbenchData()
    teamChangeReload()
  }

  readonly closeTip = () => runInAction(() => (this.showChangeTeamTips = false))

  readonly close = () => this.timers.clear()

  private async load(asksToChoose?: number) {
    const version = await fetchWorkbenchVersion()
    runInAction(() => (this.version = version))
    if (version !== teamVersion) return this.keep({ currentTeam: {}, teams: [], version })

    const { current_team = {}, teams = [] } = teamsReply(await workbenchGet(serverPaths.teams)).data ?? {}
    const currentTeam = teams.find(({ co_id }) => co_id === current_team.co_id)
    this.keep({ currentTeam, teams, version })
    this.endLoading()
    const message = { action: 'job_h5_reload_workbench_data', from: 'rn', data: toJson({}) }
    sendNativeBroadcast('broadcast_to_webview', message)
    runInAction(() => {
      this.selectTeams = teams
      this.currentTeam = currentTeam
    })

    if (this.hasChosen && asksToChoose !== 1) return
    const { hadTeamShow = 0 } = chooseReply(await workbenchGet(serverPaths.chooseTeamState)).data ?? {}
    if (hadTeamShow === 1) await this.options.reloadSubscriptions()
    if (hadTeamShow === 1 || (asksToChoose === 1 && teams.length > 1)) return this.timers.later(dialogDelay, this.offer)

    const { showTips = 0 } = tipsReply(await workbenchGet(serverPaths.changeTeamTips)).data ?? {}
    runInAction(() => (this.showChangeTeamTips = showTips === 1))
    if (showTips === 1) this.timers.later(tipTime, this.closeTip)
  }

  private endLoading() {
    runInAction(() => (this.loadingTeam = false))
  }

  private readonly offer = () => {
    this.options.offerChoice()
    pingWithSeat('jobs_recruiter_team_change_show', {})
    updateTimeFlags('hadShowChooseTeamPop', this.options.page)
  }

  /** With whose it is: other accounts on the phone read the same place. */
  private keep(data: object) {
    KeltoNative.putCache?.('workbench_team_data', toJson({ ...data, u: currentPage.auth_info.u }))
  }
}
