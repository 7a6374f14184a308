import { deployment } from '@/core/config/deployment'

export const AppConfig = {
  ...deployment,
  rn_req_version: 1765185891,
  sentry: '',
  release: '',
  debug_white_list: [] as string[],
}
