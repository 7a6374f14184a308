import { showDialog } from '@/core/message/showDialog'

export const loginExpiredText = '登录信息已过期,请重新登录栖栖'

export const showLoginExpired = (logout?: () => void) =>
  showDialog('提示', loginExpiredText, [{ text: '确定', onPress: logout }], Boolean(logout))
