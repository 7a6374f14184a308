/*
 * Turns calls of the page for either of the two known hosts into local paths and hands them to the
 * injected request function. sendRequest decodes its options, lets send build the path and
 * headers, logs the outcome and answers with the body as text beside its status. Whatever is
 * thrown on the way reaches the caller as one and the same network error, while the log keeps the
 * real message. Captcha and logout only raise overlays.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readJson } from '@/core/host/Json'
import type { RequestMethods, RequestOptions } from '@/core/host/methods/RequestMethods'
import { moodHeader } from '../../api/moods'
import type { HostParts } from './HostParts'
import { showOutcomes } from './showOutcomes'

/** The demo API stands for both of the network's hosts. */
const prefixes = { [AppConfig.node]: '/web/', [AppConfig.online_url]: '/open/' }

export function requestMethods({ request, switches, log, overlays, member }: HostParts): RequestMethods {
  const { u, access_token, version, channel } = member

  async function send(url: string, { method, headers, body, add_common_params }: RequestOptions) {
    const host = Object.keys(prefixes).find(known => url.startsWith(known))
    if (!host) throw new Error('这个地址不在本机')
    if (switches.mood === 'offline') throw new Error('断网')

    // The base only lets URL parse a bare path; its name goes nowhere, as just the path and the
    // parameters are used. What follows the known host is kept, so `x?y=1` on the node host
    // becomes `/web/x?y=1`.
    const { pathname, searchParams } = new URL(prefixes[host] + url.slice(host.length), 'http://phone')
    if (add_common_params) {
      for (const [name, value] of Object.entries({ u, access_token, version, channel })) {
        // Empty values are left out, and set replaces a parameter of the same name that the
        // address already has.
        if (value) searchParams.set(name, value)
      }
    }
    return request(`${pathname}?${searchParams}`, {
      method,
      body,
      headers: { ...headers, [moodHeader]: switches.mood },
    })
  }

  return {
    async sendRequest(url, optionsText) {
      const options = readJson(optionsText, {})
      const begin_request_ts = Date.now()
      const record = (note: string, failed: boolean, reply?: unknown) =>
        log.add({
          kind: 'request',
          title: `${options.method ?? 'GET'} ${pathOf(url)}`,
          note: `${note} · ${Date.now() - begin_request_ts} ms`,
          failed,
          detail: { url, ...options, reply },
        })

      try {
        const response = await send(url, options)
        const data = await response.text()
        const reply = readJson<{ result?: string }>(data, {})
        // A reply with status 200 whose result is not 'ok' is logged as failed, yet still
        // returned: only a thrown error rejects the call.
        record(String(response.status), !response.ok || reply.result !== 'ok', reply)
        return { begin_request_ts, end_response_ts: Date.now(), data, http_code: response.status }
      } catch (error) {
        record((error as Error).message, true)
        const lost = { code: 'network_error', responseText: '' }
        throw Object.assign(new Error('网络连接失败，请检查网络'), lost)
      }
    },

    banCaptcha: (_empty, _block_info, url, done) =>
      showOutcomes(overlays, '需要验证', `这里会打开验证码，然后可以继续访问 ${pathOf(url)}`, done),
    logout: () =>
      overlays.show({
        kind: 'dialog',
        title: '退出登录',
        message: '原生应用会在这里清除登录信息，并回到登录页。',
        buttons: [{ text: '知道了' }],
      }),
  }
}

const pathOf = (url: string) => url.replace(/^https?:\/\/[^/]*|\?.*$/g, '')
