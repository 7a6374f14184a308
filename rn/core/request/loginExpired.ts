import { KeltoNative } from '@/core/host/KeltoNative'
import { keepFromToast } from '@/core/message/keepFromToast'
import { showDialog } from '@/core/message/showDialog'
import { openOnce } from '@/core/request/openOnce'
import { codeOf } from '@/core/request/Reply'

export const loginExpiredText = '登录信息已过期,请重新登录栖栖'

/** The codes by which a reply to the host's own requests says that the login has expired. */
export const isLoginExpired = (error_code: unknown) => [20000, 20001, 20002].includes(codeOf(error_code))

/** Its button logs the member out where the host did the asking; elsewhere it only closes the dialog. */
export function showLoginExpired(logsOut = false) {
  keepFromToast(loginExpiredText)
  openOnce(
    'login expired',
    onClose => {
      const onPress = () => {
        onClose()
        if (logsOut) KeltoNative.logout?.()
      }
      showDialog('提示', loginExpiredText, [{ text: '确定', onPress }], logsOut)
      return true
    },
    !logsOut,
  )
}
