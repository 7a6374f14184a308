import { AppConfig } from '@/core/config/AppConfig'
import { delRightSlash, padLeftSlash } from '@/core/util/urls'

/** The address of a path on a host. A path that is a whole address stands for itself. */
export const requestUrl = (path: string, host: string = AppConfig.online_url) =>
  /^https?:\/\//i.test(path) ? path : delRightSlash(host) + padLeftSlash(path)

const originOf = (url: string) => /^https?:\/\/[^/?#\\]+/i.exec(url)?.[0].toLowerCase()

/** Whether an address lies on the network's own hosts: the member's credentials go nowhere else. */
export const isOwnHost = (url: string) => [AppConfig.node, AppConfig.online_url].map(originOf).includes(originOf(url))
