import { AppConfig } from '@/core/config/AppConfig'
import { readRecord } from '@/core/events/formatData'
import { kel_get } from '@/core/request/kel_get'
import { useCachedFetch } from '@/core/storage/useCachedFetch'

type DotConfig = Record<string, unknown>

const none: DotConfig = {}

/** Where the app has something new to show. Never fails: without an answer there is nothing new. */
export const fetchGlobalDotConfig = () =>
  kel_get<{ data?: unknown }>('/n/platform/api/global-dot', undefined, AppConfig.node)
    .then(({ data }): DotConfig => readRecord(data))
    .catch(() => none)

/** The same for all pages, and asked for again by each page that opens. */
export const useGlobalDotConfig = () =>
  useCachedFetch('/global_dot_config', fetchGlobalDotConfig, none, { cacheLevel: 'page' })
