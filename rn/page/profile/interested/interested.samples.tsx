/*
 * Shows the row in the states that change its look, by distance, friends in common, an earlier
 * request and the profile's style.
 */
import { people } from '@/components/sample/people'
import { samplesOf } from '@/components/sample/Samples'
import { InterestedContactRow } from '@/page/profile/interested/InterestedContactRow'

const { vip, longName, elite } = people
/**
 * Spread over each person. Where no friends are given, profession and major make the line 咨询｜品牌.
 */
const career = { company: '鹭纸咨询', position: '客户总监', profession: '咨询', major: '品牌' }

export default samplesOf(InterestedContactRow, {
  朋友的朋友: {
    card: { ...vip, ...career, id: 1004, dist: 2 },
    cmf: [elite, vip, people.recruiter],
    cmf_count: 12,
  },
  陌生人: { card: { ...longName, ...career, id: 1022, dist: 3 } },
  已申请: { card: { ...elite, ...career, id: 1001, dist: 2 }, frMeWantHe: true },
  好友: { card: { ...vip, ...career, id: 1004, dist: 1 } },
  在主页上: { card: { ...vip, ...career, id: 1004, dist: 2 }, contactDetailNewStyle: true },
})
