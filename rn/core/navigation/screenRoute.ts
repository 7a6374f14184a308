import { appendParams } from '@/core/util/urls'

/** The app route of a registered screen. */
export const screenRoute = (component: string, query: object = {}) =>
  appendParams('vornkelto://rct', { component, ...query })
