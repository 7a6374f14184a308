import { kel_get } from '@/core/request/kel_get'

/** Callers read the replies themselves. */
const ask = (name: string) => (params: object) => kel_get(`/go_gossip_zephrin/external/v2/${name}`, params)

/** The circles that the member looks after. */
export const getCompanyCirclesApi = ask('company_circle_manager_entrance')
export const applyCompanyOpenApi = ask('apply_open_company_circle')

export const switchCircleStatusApi = ask('company_circle_manager_switch')
export const switchInternCircleStatusApi = ask('intern_circle_manager_switch')
