/*
 * Asks whether the jobs tip is to be shown; the path is the same for each profile.
 */
import { record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { serverPaths } from '@/page/profile/data/serverPaths'
import { useProfileRequest } from '@/page/profile/data/useProfileRequest'

const answer = record({ show: flag })

export const useFetchProfileJobsTips = () => useProfileRequest(serverPaths.jobsTip, answer)
