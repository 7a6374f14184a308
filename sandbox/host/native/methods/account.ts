/*
 * Sends registration records to the network and stands in for logging out, which here only shows a
 * dialog and clears nothing. Each pair of method names shares one function.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readJson, toJson } from '@/core/host/Json'
import type { AccountMethods } from '@/core/host/methods/AccountMethods'
import { toQuery } from '@/core/util/query'
import { appendParams } from '@/core/util/urls'
import type { HostParts } from '../HostParts'
import { newcomerOf } from '../newcomerOf'
import { ownRecord } from '../ownRecord'
import { networkOf } from './requests'

export function accountMethods(host: HostParts): AccountMethods {
  const register: AccountMethods['register'] = async (record, answer) => {
    const { infos } = readJson(record, { infos: {} })
    // What the front page yields for a newcomer goes into the address and replaces the common
    // parameters. Without it, the request speaks for the signed-in member.
    const newcomer = newcomerOf(host.pages.front)
    const address = appendParams(`${AppConfig.online_url}user/v5/register`, newcomer)
    try {
      const response = await networkOf(host)(address, {
        method: 'POST',
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        body: toQuery({ infos }),
        add_common_params: !newcomer,
      })
      const { result = 'error', error_msg, user } = await response.json()
      if (result !== 'ok') host.overlays.set({ toast: { text: error_msg } })
      else if (!newcomer) ownRecord(host).change(user)
      answer(toJson({ result }))
    } catch {
      host.overlays.set({ toast: { text: '网络连接失败，请检查网络' } })
      answer(toJson({ result: 'error' }))
    }
  }
  const logout = () =>
    host.overlays.show({
      kind: 'dialog',
      title: '退出登录',
      message: '原生应用会在这里清除登录信息，并回到登录页。',
      buttons: [{ text: '知道了' }],
    })

  return { register, user_register: register, logout, forceLogout: logout }
}
