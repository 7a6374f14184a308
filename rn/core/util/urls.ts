import { fromQuery, toQuery } from '@/core/util/query'

/** Adds a query text to an address that may already hold one. */
export const addQueryStr = (url: string, query: string) => `${url}${url.includes('?') ? '&' : '?'}${query}`

export function appendParams(url: string, params?: object | null) {
  const query = toQuery(params ?? {})
  return url && query ? addQueryStr(url, query) : url
}

/** The address without the given query keys. */
export function removeParams(url: string, keys: string[] = []) {
  const at = url.indexOf('?')
  if (at < 0) return url

  // Piece by piece: a server's address may name a key more than once.
  const fields = url
    .slice(at + 1)
    .split('&')
    .map(fromQuery)
  const rest = fields
    .filter(field => !keys.some(key => Object.hasOwn(field, key)))
    .map(toQuery)
    .filter(Boolean)
    .join('&')
  return rest ? `${url.slice(0, at)}?${rest}` : url.slice(0, at)
}

export const padLeftSlash = (path: string) => (path.startsWith('/') ? path : `/${path}`)
export const delRightSlash = (path: string) => (path.endsWith('/') ? path.slice(0, -1) : path)
