/*
 * Turns the balance of friend requests into three items for the quota popup, and holds the rules
 * shown below them. The basic and activity items differ only in their numbers, while memberPart
 * chooses the text, button and link of the membership item by its state. Nothing is fetched or
 * opened here: the links are just strings that the popup opens on a press.
 */
import type { IconKind } from '@/components/icon/iconPictures'
import { AppConfig } from '@/core/config/AppConfig'
import { screenRoute } from '@/core/navigation/screenRoute'
import { appendParams } from '@/core/util/urls'
import type { AddFriendQuotaBalance } from '@/page/network/limit/quotaRequests'

export interface QuotaItem {
  icon: IconKind
  title: string
  titleDesc?: string
  desc: string
  /** Empty for none. */
  btnText: string
  btnUrl: string
  btnTip?: string
  /**
   * Serves as the key of the row, so two items must not share one.
   */
  biz: 'common' | 'activity' | 'member'
}

/**
 * The fr tells the member centre which button led there.
 */
const memberCentre = (fr: string) => appendParams(`${AppConfig.node}uh_memlist`, { fr })

const topUp = screenRoute('MemberPayPop', {
  animation_disabled: 1,
  transparent: 1,
  fr: 'addfr_member_topup',
  type: 2,
  equity_type: 'addfr',
  modal_id: 'addfr_member_topup',
})

const ofMembers = '会员专享，添加付费人脉为好友时使用'

/**
 * The cases are tried in order. An active member can top up, however the other fields stand. A
 * membership over for 30 days with 5 requests left can be renewed, but at 31 days it is offered
 * anew. Who was never a member has 0 days and 0 left, so the check for a remainder is what keeps
 * him out of the renewal.
 */
function memberPart({ mem_st, mem_expire_days, mem_quota_remain }: AddFriendQuotaBalance) {
  if (Number(mem_st) === 1) return { desc: ofMembers, btnText: '充值', btnUrl: topUp }
  if (mem_expire_days <= 30 && mem_quota_remain > 0) {
    return {
      desc: '会员已过期，超过30天未续费额度将清零',
      btnText: '立即续费',
      btnUrl: memberCentre('addfr_member_renewal'),
    }
  }
  return { desc: ofMembers, btnText: '开通会员', btnUrl: memberCentre('addfr_member_amount') }
}

/** The three kinds of requests, in the order in which they are used up. */
export const buildQuotaItems = (balance: AddFriendQuotaBalance): QuotaItem[] => [
  {
    icon: 'add-friend',
    title: `基础额度 ${balance.month_quota_base_remain}个`,
    titleDesc: `(共${balance.month_quota_base}个)`,
    desc: '免费人脉（如一、二度人脉）范围内可使用，每日使用上限10个',
    btnText: '',
    btnUrl: memberCentre('addfr_basic_amount'),
    btnTip: '',
    biz: 'common',
  },
  {
    icon: 'like',
    title: `活动额度 ${balance.reward_quota_remain}个`,
    titleDesc: `(共${balance.reward_quota}个)`,
    desc: '免费人脉（如一、二度人脉）范围内可使用，参与活动获得，月底自动清零',
    btnText: '',
    btnUrl: '',
    biz: 'activity',
  },
  { icon: 'crown', title: `会员额度 ${balance.mem_quota_remain}个`, ...memberPart(balance), biz: 'member' },
]

/**
 * Same order as the items above. The popup uses each title as a key and joins it with its lines
 * into one text.
 */
export const QUOTA_RULES = [
  {
    title: '1. 基础额度',
    descList: [
      '所有用户每月可免费使用，优先消耗，仅限添加免费人脉（如一度、二度人脉）时使用。',
      '每月1日自动刷新，未使用的额度不累计到下月。',
    ],
  },
  {
    title: '2. 活动额度',
    descList: [
      '通过参与平台任务与活动获得，在基础额度用完后开始消耗，仅限添加免费人脉时使用。',
      '限当月使用，月底自动清零。',
    ],
  },
  {
    title: '3. 会员额度',
    descList: [
      '会员用户专享。会员身份有效期内可用，主要用于添加会员付费人脉。',
      '特别说明：为了不影响你的使用体验，当基础额度与活动额度均用尽后，后续添加好友（包括免费人脉与付费人脉）将自动开始消耗会员额度。',
    ],
  },
]
