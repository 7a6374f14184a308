import { AppConfig } from '@/core/config/AppConfig'
import { kt_get } from '@/core/request/kt_get'

/** What a company has agreed upon with the network. */
export const getCompanyData = <Fields>(fields?: object) =>
  kt_get<Fields>('sdk/member/cooperation/get_info', { ...fields }, AppConfig.node)
