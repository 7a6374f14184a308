/*
 * Checks that ids of delivered jobs are kept apart by account, by signing in as one member, then
 * another, then the first again.
 */
import { expect, test } from 'vitest'
import { setCurrentPage } from '@/core/page/currentPage'
import { getDeliveryResumeSuccessIds, saveDeliveryResumeSuccessIds } from '@/page/job/deliveredJobs'

const signIn = (u: string) => setCurrentPage({ auth_info: { u }, req: { component: '' }, react_id: '1' })

test('another account on the phone does not see for which jobs a member has sent a resume', () => {
  signIn('1001')
  saveDeliveryResumeSuccessIds('e501')
  signIn('1002')
  expect([...getDeliveryResumeSuccessIds()]).toEqual([])
  // The first member's id must still be there, so changing accounts hides it without losing it.
  signIn('1001')
  expect([...getDeliveryResumeSuccessIds()]).toEqual(['e501'])
})
