import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { AppConfig } from '@/core/config/AppConfig'
import { ListRequests } from '@/core/list/ListRequests'
import { toast } from '@/core/message/toast'
import { readAs, record } from '@/core/record/record'
import { listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { type CueGroupKey, type CueGroupOption, cueGroupOptions, GROUP_TYPE_MAP } from '@/page/network/circle/cueGroups'
import {
  CueStatus,
  resetStatusBarClosedState,
  setStatusBarText,
  updateSocialStatus,
} from '@/page/network/circle/socialStatus'
import { serverPaths } from '@/page/network/data/serverPaths'

const config = record({
  cue_status: number,
  /** The groups that are chosen already. */
  cue_groups: listOf(text),
  uncued_all_friend: number,
  non_co_friend_count: number,
  non_acquaint_friend_count: number,
  text,
})

const getCuedGroupConfigApi = () => kel_get(serverPaths.cueGroups, null, AppConfig.node).then(readAs(config))

/** Without a number the page shows none. */
const defaultCount = 0

/** Whose news the member brings into the friend feed. */
export class CueGroupStore {
  isLoading = false
  status: number = CueStatus.NO_GUIDE
  canSkip = false
  chosenGroups: readonly CueGroupOption[] = []
  current: CueGroupKey = 'all'
  counts: Record<CueGroupKey, number> = { all: defaultCount, partial: defaultCount, circles: defaultCount }
  text = ''
  /** The member has chosen: an answer that comes later leaves that alone. */
  private hasChosen = false
  private readonly requests = new ListRequests()

  constructor() {
    makeObservable(this, {
      isLoading: observable,
      status: observable,
      canSkip: observable,
      chosenGroups: observableRef,
      current: observable,
      counts: observableRef,
      text: observable,
      choose: action,
    })
  }

  readonly choose = (group: CueGroupKey) => {
    this.current = group
    this.hasChosen = true
  }

  /** Never fails: the page then stays as it is. */
  readonly loadCuedGroupConfig = async () => {
    this.isLoading = true
    // One that was asked for before an import knows nothing of it.
    await this.requests.first(
      () => getCuedGroupConfigApi().catch(() => undefined),
      answer =>
        runInAction(() => {
          if (answer?.cue_status !== undefined) this.take(answer, answer.cue_status)
          this.isLoading = false
        }),
    )
  }

  /** Starts the import, of which status bars speak even if the member has closed one about an earlier import. */
  readonly importGroup = async () => {
    await kel_get(serverPaths.importCueGroup, { group: GROUP_TYPE_MAP[this.current] }, AppConfig.node)
    resetStatusBarClosedState()
    await this.loadCuedGroupConfig()
  }

  private take(answer: Awaited<ReturnType<typeof getCuedGroupConfigApi>>, status: number) {
    const { cue_groups = [], text } = answer
    this.status = status
    this.canSkip = status === CueStatus.CAN_SKIP
    this.counts = {
      all: answer.uncued_all_friend || defaultCount,
      partial: answer.non_co_friend_count || defaultCount,
      circles: answer.non_acquaint_friend_count || defaultCount,
    }
    const chosen = cueGroupOptions.filter(({ apiParam }) => cue_groups.includes(apiParam))
    if (chosen[0]) {
      this.chosenGroups = chosen
      if (!this.hasChosen) this.current = chosen[0].value
    }
    if (text) {
      this.text = text
      setStatusBarText(text)
    }
    updateSocialStatus(status)
    if (status === CueStatus.IMPORTED) toast(text || '现在可以看好友的推荐动态了')
  }
}
