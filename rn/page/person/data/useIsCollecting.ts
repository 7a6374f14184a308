import { record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'

const version = record({ updated: flag })

/** Whether people are collected; else they are followed. Nothing until the server has said so. */
export const useIsCollecting = () =>
  useProfileRequest('sdk/profile/get_network_collect_version_status', version).data?.updated
