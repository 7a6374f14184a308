import { fromQuery, toQuery } from '@/core/util/query'

/** Opened in a web view, and requested as it stands. */
export const isWebAddress = (address: unknown) => typeof address === 'string' && /^https?:\/\//i.test(address)

/** The address before its first question mark, and what follows it. */
function splitUrl(url: string): [path: string, query?: string] {
  const at = url.indexOf('?')
  return at < 0 ? [url] : [url.slice(0, at), url.slice(at + 1)]
}

/** Adds a query text to an address that may already hold one. */
export const addQueryStr = (url: string, query: string) => `${url}${url.includes('?') ? '&' : '?'}${query}`

export function appendParams(url: string, params?: object | null) {
  const query = toQuery(params ?? {})
  if (!url || !query) return url
  return `${url}${url.indexOf('?') > 0 ? '&' : '?'}${query}`
}

/** The address without the given query keys. */
export function removeParams(url: string, keys: string[] = []) {
  const [path, query] = splitUrl(url)
  if (query === undefined) return url

  // Piece by piece: a server's address may name a key more than once.
  const fields = query.split('&').map(fromQuery)
  const rest = fields
    .filter(field => !keys.some(key => Object.hasOwn(field, key)))
    .map(toQuery)
    .filter(Boolean)
    .join('&')
  return rest ? `${path}?${rest}` : path
}

/** The address without the first field of that name. The rest stays letter for letter. */
export function removeUrlParam(url: string, name: string) {
  const [path, query = ''] = splitUrl(url)
  const pairs = query.split('&')
  const found = pairs.findIndex(pair => pair.split('=')[0] === name)
  return found < 0 ? url : `${path}?${pairs.filter((_, index) => index !== found).join('&')}`
}

/** The query fields of an address as they stand there: nothing is decoded. */
export function urlToObject(url: string): Record<string, string> {
  const [, query = ''] = splitUrl(url)
  const pairs = query.split('&').filter(Boolean)
  return Object.fromEntries(pairs.map(pair => pair.split('=')).map(([key, value = '']) => [key, value]))
}

export const padLeftSlash = (path: string) => (path.startsWith('/') ? path : `/${path}`)
export const delRightSlash = (path: string) => (path.endsWith('/') ? path.slice(0, -1) : path)
