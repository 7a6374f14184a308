import { AppConfig } from '@/core/config/AppConfig'

/** Where membership and its payment are served. */
export const HOST = AppConfig.node
