import { readRoute } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'

const route = record({ hide_menu: number })

/** A page that lies in another one is opened so: that one has set the bar. */
export const hasOwnStatusBar = (req?: Partial<RouteRecord> | null) => readRoute(req, route).hide_menu !== 1
