import type { ViewStyle } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useFetchOther } from '@/page/person/data/useFetchOther'
import chats from '@/resource/kit/icon/chats.png'

/** How the two buttons below a profile look. */
interface BarLook {
  leftBtnIcon?: string
  leftStyle?: ViewStyle
  leftTextColor?: string
  rightBtn?: string
  rightStyle?: ViewStyle
  rightBtnIcon?: string
  rightTextColor?: string
  hideRightShadow?: boolean
}

/** While the member waits for a friend, writing to him is all there is to do. */
export function useUhChat(): BarLook {
  const { tokens } = useTheme()
  const { data } = useFetchOther()
  if (!data?.extro_info?.frMeWantHe) return {}
  return {
    leftBtnIcon: getResourceUri({ url: chats }),
    leftStyle: { flexGrow: 1, backgroundColor: '#383A4C' },
    leftTextColor: '#fff',
    rightBtn: '已申请好友',
    rightStyle: { flexGrow: 0, width: '31%', backgroundColor: tokens['btn-disabled-bg'] },
    rightBtnIcon: '',
    rightTextColor: tokens['common-tertiary'],
    hideRightShadow: true,
  }
}
