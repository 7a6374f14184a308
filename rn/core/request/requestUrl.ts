import { AppConfig } from '@/core/config/AppConfig'
import { ownHosts } from '@/core/config/deployment'
import type { RequestOptions } from '@/core/host/methods/RequestMethods'
import { currentPage } from '@/core/page/currentPage'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import { appendParams, delRightSlash, isWebAddress, padLeftSlash } from '@/core/util/urls'

/** Where a request goes, and what it may carry there. */
export interface Destination {
  url: string
  params: object
  /** Whether the address lies on the network's own hosts: the member's credentials go nowhere else. */
  own: boolean
}

export function destinationOf(path: string, params?: object | null, host?: string): Destination {
  const url = requestUrl(path, host)
  return { url: fitFor(url, url), params: fitFor(url, params ?? {}), own: isOwnHost(url) }
}

/** What may go to the address. Many callers add the whole login record to whatever they send. */
export const fitFor = <T>(address: string, value: T) => (isOwnHost(address) ? value : withoutCredentials(value))

/** The address of a path on a host. A path that is a whole address stands for itself. */
const requestUrl = (path: string, host?: string) =>
  isWebAddress(path) ? path : delRightSlash(host || AppConfig.online_url) + padLeftSlash(path)

const originOf = (url: string) => /^https?:\/\/[^/?#\\]+/i.exec(url)?.[0].toLowerCase()
export const ownOrigins = ownHosts.flatMap(host => originOf(host) ?? [])
export const isOwnHost = (url: string) => ownOrigins.includes(originOf(url) ?? '')

/** The address with the login record, for requests that the host does not sign. */
export const signedUrl = ({ url, own }: Destination) => (own ? appendParams(url, currentPage.credentials) : url)

/** The parameters of any other method travel in its body. */
export const withQuery = (url: string, { params }: Destination, { method = 'GET' }: RequestOptions) =>
  method.toUpperCase() === 'GET' ? appendParams(url, params) : url
