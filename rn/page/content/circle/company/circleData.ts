/*
 * Turns a server reply about a company circle into the flat state that its page shows. CircleData
 * holds the defaults and makes each field observable, and circleDataOf builds a plain object with
 * the same fields, filling gaps with the same empty values. Tabs and objects from the reply are
 * observed by reference: replacing one is noticed, a change inside it is not.
 */
import { makeObservable, observable, observableRef } from 'mobx'
import { isSameId } from '@/core/util/isSameId'
import type { CircleTab, CompanyCircleFeedsReply, MedalWindow } from '@/page/record/circle/CompanyCircleFeedsReply'

type Id = number | string

/** What a circle is, as its page shows it. */
export class CircleData {
  tabs: readonly CircleTab[] = []
  activeTabIndex = 0
  isCombinationCircle = 0
  comboCircleType?: string = undefined
  circleStatus?: number = undefined
  circleJudge?: number = undefined
  /** The member is in the circle without being verified. */
  showFreeVerify = false
  failFast = false
  /**
   * Kept as text, even where the server sends a number, so that ids can be compared with ===. It
   * is '' when the reply names no circle.
   */
  selectedWebcid = ''
  isCurrentCompany?: boolean | number = undefined
  circleTop?: CompanyCircleFeedsReply['circle_top'] = undefined
  medalInfo: MedalWindow = {}
  enablePublish?: boolean | number = undefined
  publishUser?: object = undefined
  tabNotice = 0
  exCompanyFreeTalkApplyCount = 0
  exCompanyTalkApplyTargetId: Id = 0
  needReload = false
  tipDialogue?: unknown = undefined
  operationType?: number = undefined
  needShowFreeAuthTipModal?: boolean | number = undefined

  constructor() {
    makeObservable(this, {
      tabs: observableRef,
      activeTabIndex: observable,
      isCombinationCircle: observable,
      comboCircleType: observable,
      circleStatus: observable,
      circleJudge: observable,
      showFreeVerify: observable,
      failFast: observable,
      selectedWebcid: observable,
      isCurrentCompany: observable,
      circleTop: observableRef,
      medalInfo: observableRef,
      enablePublish: observable,
      publishUser: observableRef,
      tabNotice: observable,
      exCompanyFreeTalkApplyCount: observable,
      exCompanyTalkApplyTargetId: observable,
      needReload: observable,
      tipDialogue: observableRef,
      operationType: observable,
      needShowFreeAuthTipModal: observable,
    })
  }
}

const freeVerify = 5

/** The circle that was shown stays when the server could not show the one that was asked for. */
export function circleDataOf(reply: CompanyCircleFeedsReply, shown: string): CircleData {
  // A combo that is present counts as a combination circle even with empty fields, so empty ones
  // have to be dropped before this. For the id, 0 counts as none: selected_webcid 0 with
  // combo_circle_id 7 gives '7'. Only fail_fast 1 keeps the id in shown.
  const { tab_config, combo_circle_info: combo, fail_fast } = reply
  const tabs = tab_config?.circle_tabs ?? []
  // Without a matching tab this is -1, which Math.max below turns into 0, the first tab.
  const current = tabs.findIndex(({ id }) => isSameId(id, tab_config?.cur_circle_tab))
  return {
    tabs,
    activeTabIndex: Math.max(0, current),
    isCombinationCircle: combo ? 1 : 0,
    comboCircleType: combo?.type,
    circleStatus: reply.circle_status,
    circleJudge: reply.circle_judge,
    showFreeVerify: reply.circle_status === freeVerify,
    failFast: Boolean(fail_fast),
    selectedWebcid: fail_fast === 1 ? shown : String(reply.selected_webcid || combo?.combo_circle_id || ''),
    isCurrentCompany: reply.is_current_company,
    circleTop: reply.circle_top,
    medalInfo: reply.medal_window ?? {},
    enablePublish: reply.enable_publish,
    publishUser: reply.user,
    tabNotice: reply.tab_notice ?? 0,
    exCompanyFreeTalkApplyCount: reply.ex_company_free_talk_apply_count ?? 0,
    exCompanyTalkApplyTargetId: reply.item_id ?? 0,
    needReload: Boolean(reply.webcid_invalid),
    tipDialogue: reply.tip_dialogue,
    operationType: reply.operation_type,
    needShowFreeAuthTipModal: reply.show_free_auth_tip,
  }
}
