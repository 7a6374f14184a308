import { KeltoNative } from '@/core/host/KeltoNative'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, number, text } from '@/core/record/values'
import { getData, saveData } from '@/core/storage/hostStorage'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { ShareMpConfig } from '@/page/person/data/ProfileBasicData'
import { getShareEventNameWithType, isInExperiment3, type ShareEvent } from '@/page/profile/share/shareTexts'

const lastTip = record({
  lastTime: number,
  /** The member has closed it, and does not want the next one so soon. */
  manualClose: flag,
  group: text,
  /** Counts the turns of the groups. */
  index: number,
  /** "1" once the tip was shown: the next one is another turn. */
  shouldIncreaseIndex: text,
  showScreener: flag,
})

interface LastTip extends Shaped<typeof lastTip> {}

const day = 86_400_000
const highestIndex = 1_048_576
const screener = '3.5'
const DATA_KEY_MP_SHARE_TIPS1_LAST_CLOSE = 'profile_mp_share_tips1_last_close'
const DATA_KEY_MP_SHARE_TIPS1_LAST_CLOSE_EXP3 = 'profile_mp_share_tips1_last_close_exp3'

/** These records are told once for each profile page. */
const toldOnce: readonly ShareEvent[] = [0, 5]

/** When owners are invited to share their card, and with which words: two experiments decide. */
export class MpShareTips {
  shareMpCfgV2?: ShareMpConfig
  addExpAndModifyContact?: boolean
  mpShareTips1LastClose?: LastTip
  mpShareTips1LastClose_exp3?: LastTip
  mShowScreener = false
  /** Whose tip stands there. */
  private shownBy?: 'exp2' | 'exp3'
  private readonly told = new Set<string>()

  constructor(
    readonly mReq: RouteRecord,
    /** Whether the page is the member's own. */
    readonly isMeProxy: () => boolean,
    /** Several accounts may use one phone. */
    private readonly member: string | number = '',
  ) {}

  readonly setShareMpCfgV2 = (config?: ShareMpConfig) => {
    this.shareMpCfgV2 = config
  }

  readonly setAddExpAndModifyContact = (hasChanged?: boolean) => {
    this.addExpAndModifyContact = hasChanged
  }

  /** Reads when the last tips were shown. */
  async init() {
    if (!this.isMeProxy() || !KeltoNative.getData) return
    const [last, last_exp3] = await Promise.all([
      getData(this.keyOf(DATA_KEY_MP_SHARE_TIPS1_LAST_CLOSE)),
      getData(this.keyOf(DATA_KEY_MP_SHARE_TIPS1_LAST_CLOSE_EXP3)),
    ])
    this.mpShareTips1LastClose = lastTip(last) ?? {}
    this.mpShareTips1LastClose_exp3 = lastTip(last_exp3) ?? {}
  }

  shouldShowMpShareTips1Exp2() {
    if (!this.isMeProxy()) return false
    this.checkMpShareExp2Ping(0)
    const last = this.mpShareTips1LastClose
    if (this.shareMpCfgV2?.bucket_exp2 !== 'A' || !last || !this.addExpAndModifyContact) return false
    if (Date.now() - (last.lastTime ?? 0) <= day) return false
    this.shownBy = 'exp2'
    this.checkMpShareExp2Ping(5)
    return true
  }

  /** Ask it once for each visit, and only where the other experiment shows nothing: each tip is another turn. */
  shouldShowMpShareTips1Exp3() {
    if (!this.isMeProxy()) return false
    const isDue = this.isExp3Due()
    if (isDue) {
      this.shownBy = 'exp3'
      this.advanceTurn()
      this.checkMpShareExp3Ping(5)
    }
    this.checkMpShareExp3Ping(0)
    return isDue
  }

  /** Keeps the tip from coming back at once. */
  saveMpShareTips1LastShow(manualClose = false) {
    if (!this.shownBy || !this.shareMpCfgV2 || !KeltoNative.saveData) return
    const lastTime = Date.now()
    if (this.shownBy === 'exp2') {
      this.mpShareTips1LastClose = { lastTime }
      return saveData(this.keyOf(DATA_KEY_MP_SHARE_TIPS1_LAST_CLOSE), this.mpShareTips1LastClose)
    }
    this.keepExp3({
      lastTime,
      manualClose,
      group: this.shareMpCfgV2.group_exp3,
      index: this.getExp3GroupIndex(),
      shouldIncreaseIndex: '1',
      showScreener: this.mShowScreener,
    })
  }

  /** The group whose words the tip has. */
  getRealExp3Group() {
    const { bucket_exp3, group_exp3, alternate_group_exp3: groups = [] } = this.shareMpCfgV2 ?? {}
    if (!bucket_exp3) return undefined
    if (this.mShowScreener && this.shouldUseGroupScreener()) return screener
    if (bucket_exp3 === 'B' && groups.length > 1) return groups[this.getExp3GroupIndex() % groups.length]
    return group_exp3
  }

  getExp3GroupIndex() {
    const { index = 0 } = this.mpShareTips1LastClose_exp3 ?? {}
    return index > 0 && index <= highestIndex ? index : 0
  }

  shouldUseGroupScreener() {
    const { bucket_exp3, alternate_group_exp3 = [] } = this.shareMpCfgV2 ?? {}
    return bucket_exp3 === 'C' && alternate_group_exp3.includes(screener)
  }

  checkMpShareExp2Ping(type: ShareEvent) {
    const { bucket_exp2 } = this.shareMpCfgV2 ?? {}
    if (bucket_exp2 && this.addExpAndModifyContact) this.tell('exp2', type, { bucket: '2.1', group: bucket_exp2 })
  }

  checkMpShareExp3Ping(type: ShareEvent) {
    const { bucket_exp3 } = this.shareMpCfgV2 ?? {}
    const bucket = this.getRealExp3Group()
    if (bucket_exp3 && bucket && this.mpShareTips1LastClose_exp3) {
      this.tell('exp3', type, { bucket, group: bucket_exp3 })
    }
  }

  /** What the member does with the tip concerns its experiment alone, a share both. */
  tellTap(type: ShareEvent) {
    const isOfTip = type === 6 || type === 7
    if (!isOfTip || this.shownBy === 'exp2') this.checkMpShareExp2Ping(type)
    if (!isOfTip || this.shownBy === 'exp3') this.checkMpShareExp3Ping(type)
  }

  private isExp3Due() {
    const last = this.mpShareTips1LastClose_exp3
    const { shareMpCfgV2 } = this
    if (!last || !shareMpCfgV2 || !isInExperiment3(shareMpCfgV2)) return false
    const pause = (last.manualClose ? 7 : 3) * day
    return Date.now() - (last.lastTime ?? 0) > pause || last.group !== shareMpCfgV2.group_exp3
  }

  private advanceTurn() {
    const last = this.mpShareTips1LastClose_exp3
    if (!last || !['B', 'C'].includes(this.shareMpCfgV2?.bucket_exp3 ?? '')) return
    this.mShowScreener = false
    this.mShowScreener = !last.showScreener && this.shouldUseGroupScreener() && this.getRealExp3Group() !== screener
    if (last.shouldIncreaseIndex !== '1') return
    this.keepExp3({ ...last, index: Math.max(0, last.index ?? 0) + 1, shouldIncreaseIndex: undefined })
  }

  private keepExp3(last: LastTip) {
    this.mpShareTips1LastClose_exp3 = last
    saveData(this.keyOf(DATA_KEY_MP_SHARE_TIPS1_LAST_CLOSE_EXP3), last)
  }

  private keyOf(name: string) {
    return `${name}_${this.member}`
  }

  private tell(experiment: string, type: ShareEvent, extra: object) {
    const once = `${experiment} ${type}`
    if (toldOnce.includes(type)) {
      if (this.told.has(once)) return
      this.told.add(once)
    }
    contact_detail_new_ping({ event_name: getShareEventNameWithType(type), req: this.mReq, extra })
  }
}
