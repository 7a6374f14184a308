import { AppConfig } from '@/core/config/AppConfig'
import { readJson } from '@/core/host/Json'
import type { RequestMethods, RequestOptions } from '@/core/host/methods/RequestMethods'
import { layoutsHeader, writeLayouts } from '../../../api/layouts'
import { moodHeader } from '../../../api/moods'
import type { HostParts, Surroundings } from '../HostParts'
import { showOutcomes } from '../showOutcomes'

/** The demo API stands for all of the network's hosts. */
const prefixes = {
  [AppConfig.node]: '/web/',
  [AppConfig.online_url]: '/open/',
  [AppConfig.file_cdn]: '/files/',
  [AppConfig.ad_network]: '/ads/',
}

/** They have no envelope around what they give, which may be a picture too. */
const isBare = (path = '') => /^\/(files|ads)\//.test(path)

/** The demo API's path for an address of the network; nothing for any other address. */
function apiPath(url: string) {
  const host = Object.keys(prefixes).find(known => url.startsWith(known))
  return host && prefixes[host] + url.slice(host.length)
}

const withoutQuery = (url: string) => url.split('?')[0] ?? ''
const withoutToken = (form?: string) => form?.replace(/access_token=[^&]*&?/, '')

/** Asks the demo API in the place of an address of the network, and keeps a record of it. */
export function networkOf({ request, switches, log, member }: Surroundings & Pick<HostParts, 'member'>) {
  const { u, access_token, version, channel } = member

  async function send(path: string | undefined, { method, headers, body, add_common_params }: RequestOptions) {
    if (!path) throw new Error('本机没有这个地址')
    if (switches.mood === 'offline') throw new Error('断网')

    const query = new URLSearchParams(path.split('?')[1])
    const common = Object.entries(add_common_params ? { u, access_token, version, channel } : {})
    for (const [name, value] of common) if (value) query.set(name, value)
    return request(`${withoutQuery(path)}?${query}`, {
      method,
      body,
      headers: { ...headers, [moodHeader]: switches.mood, [layoutsHeader]: writeLayouts(switches) },
    })
  }

  return async (url: string, options: RequestOptions) => {
    const path = apiPath(url)
    const start = Date.now()
    const record = (note: string, failed: boolean, reply?: unknown) =>
      log.add({
        kind: 'request',
        title: `${options.method ?? 'GET'} ${withoutQuery(path ?? url)}`,
        note: `${note} · ${Date.now() - start} ms`,
        failed,
        detail: { url: withoutQuery(url), ...options, body: withoutToken(options.body), reply },
      })

    try {
      const response = await send(path, options)
      const reply = readJson<{ result?: string; code?: number }>(await response.clone().text(), {})
      // Some services say it with a number.
      const isFine = reply.result === 'ok' || reply.code === 0 || isBare(path)
      record(String(response.status), !response.ok || !isFine, reply)
      return response
    } catch (error) {
      record((error as Error).message, true)
      throw error
    }
  }
}

/** What the app's own `fetch` reaches, on hosts that send no requests for it. */
export function appFetch(host: HostParts): typeof fetch {
  const ask = networkOf(host)
  return (input, { method, headers, body } = {}) =>
    ask(String(input), {
      method: method as RequestOptions['method'],
      headers: headers as RequestOptions['headers'],
      body: body as string,
    }).catch(() => Promise.reject(new TypeError('Failed to fetch')))
}

export function requestMethods(host: HostParts): RequestMethods {
  const { overlays } = host
  const ask = networkOf(host)

  return {
    async sendRequest(url, optionsText) {
      const begin_request_ts = Date.now()
      try {
        const response = await ask(url, readJson(optionsText, {}))
        const data = await response.text()
        return { begin_request_ts, end_response_ts: Date.now(), data, http_code: response.status }
      } catch {
        const lost = { code: 'network_error', responseText: '' }
        throw Object.assign(new Error('网络连接失败，请检查网络'), lost)
      }
    },

    banCaptcha: (_empty, _block_info, url, done) => showOutcomes(overlays, '需要验证', withoutQuery(url), done),
  }
}
