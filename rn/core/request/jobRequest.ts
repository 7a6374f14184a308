import { AppConfig } from '@/core/config/AppConfig'
import { isIOS } from '@/core/device/isIOS'
import { kel_get, kel_post } from '@/core/request/kel_get'

// The job pages' form of the main road: their services live on the web host, and ask who takes the payment.

const withPayment = (params: object) => ({ ...params, use_iap: isIOS() ? 1 : 0 })

export const get = <Fields>(path: string, params: object = {}, host = '') =>
  kel_get<Fields>(path, withPayment(params), host || AppConfig.node)

export const post = <Fields>(path: string, params: object = {}, host = '') =>
  kel_post<Fields>(path, withPayment(params), host || AppConfig.node)
