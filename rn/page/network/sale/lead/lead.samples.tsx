/*
 * Collects sample states of the lead card, the follower tag and the claim button. The card is
 * shown with two leads, one free and one claimed, which share the same buttons.
 */
import { faces } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { elite, longOne } from '@/page/network/card/samplePeople'
import type { Lead } from '@/page/network/sale/Lead'
import { FollowStateButton } from '@/page/network/sale/lead/FollowStateButton'
import MemberSaleFCContactCard from '@/page/network/sale/lead/MemberSaleFCContactCard'
import { OtherFollowerTag } from '@/page/network/sale/lead/OtherFollowerTag'

/**
 * All three types get the sub-buttons, though `SaleCardOperateButton` reads them only for "more".
 */
const buttons = ['follow', 'phone_call', 'more'].map(type => ({
  button_config: { type, sub_button_config: [{ type: 'detail' }, { type: 'chat' }] },
}))
const free: Lead = { ...elite, loc: '杭州', buttons, invitation_info: { status: 1 }, cmf: 12 }
/**
 * Differs from the free lead in what changes the card: it is claimed, three people hold it as an
 * admin sees it, and it has both a news line and an abstract.
 */
const claimed: Lead = {
  ...longOne,
  avatar: faces[1],
  buttons,
  is_follow: true,
  invitation_info: { status: 3 },
  other_followers: { uid2: 1122, total: 3, viewer: 'admin' },
  dynamic_msg: '3天前更新了在找的供应商，并且浏览了你的产品动态',
  abstract: '负责年度采购预算',
}

/**
 * The admin's tag uses a total of 2, the smallest with which it shows.
 */
const samples: Samples[] = [
  {
    name: 'MemberSaleFCContactCard',
    states: {
      可领取: <MemberSaleFCContactCard contact={free} my_card={{ mem_st: 1 }} highlight_words={['产品']} />,
      已领取: <MemberSaleFCContactCard contact={claimed} />,
    },
  },
  samplesOf(
    OtherFollowerTag,
    { 他人: { uid2: 1, total: 1 }, 管理员: { uid2: 1, total: 2, viewer: 'admin' } },
    { inline: true },
  ),
  samplesOf(
    FollowStateButton,
    { 领取: { title: '领取' }, 已领取: { title: '已领取', is_follow: true } },
    { inline: true },
  ),
]

export default samples
