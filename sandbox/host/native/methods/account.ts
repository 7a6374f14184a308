import { readJson, toJson } from '@/core/host/Json'
import type { AccountMethods } from '@/core/host/methods/AccountMethods'
import type { HostParts } from '../HostParts'
import { ownRecord } from '../ownRecord'

export function accountMethods(host: HostParts): AccountMethods {
  const register: AccountMethods['register'] = (record, answer) => {
    ownRecord(host).change(readJson(record, { infos: {} }).infos)
    answer(toJson({ result: 'ok' }))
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
