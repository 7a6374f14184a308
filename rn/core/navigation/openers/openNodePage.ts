/*
 * Joins the node host's base address, a path and a query, and hands the result to the host's
 * open_web; a host without that method opens nothing.
 */
import { AppConfig } from '@/core/config/AppConfig'
import type { Json } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { appendParams } from '@/core/util/urls'

interface Options {
  title?: string
  flag?: boolean
  data?: Json<object> | '' | null
}

/** Opens a page of the web/node host. */
export const openNodePage = (
  path: string,
  query: object = {},
  { title = '', flag = true, data = null }: Options = {},
) => KeltoNative.open_web?.(appendParams(AppConfig.node + path, query), title, flag, data)
