/*
 * Asks the server for a single flag, `show`, and gives no fallback for a failed request.
 */
import { record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { serverPaths } from '@/page/person/data/serverPaths'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'

const answer = record({ show: flag })

export const useFetchProfileJobsTips = () => useProfileRequest(serverPaths.jobsTip, answer)
