import type { RouteRecord } from '@/core/page/RouteRecord'
import { findTab, findTabOf, type HomeTab, tabRoute } from './homeTabs'
import { nativeTitles } from './nativeTitles'

/** What a page is opened with. */
export interface Opening {
  kind: 'screen' | 'web' | 'native'
  /** The screen's registered name, the web address, or the route of a page that only the native app has. */
  target: string
  title?: string
  req: RouteRecord
  /** Drawn over the page below, which stays in sight. */
  transparent?: boolean
  /** Not set: animated. */
  animated?: boolean
  /** It stands in a tab of the home, not above it. */
  tab?: HomeTab
}

type Fields = Record<string, string>

export type Destination =
  | { kind: 'page'; opening: Opening }
  /** `anew`: the page that the tab showed before is closed. `refresh`: it is asked to refresh. */
  | { kind: 'home'; opening: Opening; anew: boolean; refresh: boolean }
  | { kind: 'ping'; event: string; fields: Fields }
  /** The host's editor for posts. */
  | { kind: 'publish'; options: Fields }
  /** Takes back a post that is on its way. */
  | { kind: 'unpublish'; hash: string }
  /** The host's viewer, with a list of pictures as text. */
  | { kind: 'images'; images: string; index: number }
  /** Counts that the member has seen, or all of them, to be told again. */
  | { kind: 'badges'; seen?: string; circle?: string }
  | { kind: 'otherApp' }

/** Where an app route, a web address or a registered screen's name with its query leads. */
export function readTarget(target: string, data?: unknown): Destination {
  if (/^https?:\/\//i.test(target)) return { kind: 'page', opening: webPage(target, '', data) }

  const [, scheme, path = '', queryText = ''] = /^(?:([a-z][\w+.-]*):(?:\/\/)?)?([^?]*)\??(.*)$/is.exec(target) ?? []
  const query = Object.fromEntries(new URLSearchParams(queryText))
  if (!scheme) {
    // What is a tab can also be a page of its own.
    const tab = query.display === 'page' ? undefined : findTabOf(path)
    return tab ? home(tab, query, data, { anew: true }) : screen(path, query, data)
  }
  if (scheme !== 'vornkelto') return { kind: 'otherApp' }

  const { component = '', event = '', hash = '', images = '', selected, badges_type } = query
  switch (path) {
    case 'rct':
      return screen(component, without(query, 'component'), data)
    case 'feeddetail':
      return screen('FeedDetailPage', query, data)
    case 'home': {
      const { hosttype, refresh, hostrefresh: _hostrefresh, ...rest } = query
      return home(findTab(hosttype), rest, data, { refresh: Number(refresh) === 1 })
    }
    case 'pingv2':
      return { kind: 'ping', event, fields: without(query, 'event') }
    case 'postpub':
    case 'friendfeedpub':
      return { kind: 'publish', options: query }
    case 'delete_publish_task':
      return { kind: 'unpublish', hash }
    case 'browser_images':
      return { kind: 'images', images, index: Number(selected) }
    case 'clearbadge':
    case 'refreshbadge':
      return { kind: 'badges', seen: badges_type, circle: query.circle_id }
    default:
      return {
        kind: 'page',
        opening: { kind: 'native', target, title: nativeTitles[path], req: record(path, query, data) },
      }
  }
}

/** A member's profile on the web: the application has a page of its own for it. Those of companies are on the web alone. */
const profilePage =
  /^https:\/\/web\.kelto\.example\/(?:contact\/detail\/|profile\/detail\?dstu=)(?!(?:2\d{6}|3000000)\b)(\w+)/i

/** Those of companies too. */
const companyPage = /^https:\/\/(?:web|www)\.kelto\.example\/bizjobs\/company\?(.+)/i

export function webPage(address: string, title: string, data?: unknown): Opening {
  const [, dstu] = profilePage.exec(address) ?? []
  if (dstu) return screenPage('ContactDetail', { uid: dstu, dstu }, data)
  const [, query] = companyPage.exec(address) ?? []
  if (query) return screenPage('CompanyRedirectSwitch', Object.fromEntries(new URLSearchParams(query)), data)
  return { kind: 'web', target: address, title, req: record('', {}, data) }
}

/** Texts in a route, numbers or booleans in a record. */
export const pageOptions = ({ transparent, animation_disabled }: Record<string, unknown>) => ({
  transparent: Number(transparent) === 1,
  animated: Number(animation_disabled) !== 1,
})

const home = (
  tab: HomeTab,
  query: Fields,
  data: unknown,
  { anew = false, refresh = false }: { anew?: boolean; refresh?: boolean },
): Destination => {
  const page = tab.screen
    ? screenPage(tab.screen, { ...tab.query, ...query }, data)
    : { kind: 'native' as const, target: tabRoute(tab), title: tab.title, req: record('home', query, data) }
  return { kind: 'home', opening: { ...page, tab, animated: false }, anew, refresh }
}

const screen = (component: string, query: Fields, data: unknown): Destination => ({
  kind: 'page',
  opening: screenPage(component, query, data),
})

const screenPage = (component: string, query: Fields, data: unknown): Opening => ({
  kind: 'screen',
  target: component,
  req: record(component, query, data),
  ...pageOptions(query),
})

const record = (component: string, query: Fields, data: unknown): RouteRecord =>
  data === undefined || data === null ? { component, query } : { component, query, data }

const without = (fields: Fields, name: string) =>
  Object.fromEntries(Object.entries(fields).filter(([key]) => key !== name))
