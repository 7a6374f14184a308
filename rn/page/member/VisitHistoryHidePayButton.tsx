import type { StyleProp, ViewStyle } from 'react-native'
import { MemId } from '@/components/member/MemId'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { PayCom } from '@/page/member/pay/kind/PayCom'
import { PayComType } from '@/page/member/pay/model/payTypes'

interface Props {
  fr?: string
  /** The kind of membership on sale. */
  mem_id?: number
  /** It stands at the lower edge of its page. */
  is_bottom?: boolean
  style?: StyleProp<ViewStyle>
}

const { Container } = makeParts(tokens => ({
  Container: view(
    { width: '100%', paddingHorizontal: 16 },
    {
      is_bottom: {
        position: 'absolute',
        bottom: 0,
        left: 0,
        paddingVertical: 16,
        backgroundColor: tokens['bg-card'],
      },
    },
  ),
}))

const source = 'visit_history_hide'

/** Sells a membership to whoever visits others unseen, and then leads to the setting that it unlocks. */
export function VisitHistoryHidePayButton({ fr, mem_id = MemId.Business, is_bottom = false, style }: Props) {
  const openSetting = () => {
    if (fr !== source) return
    openNodePage('user_conf/profile_invisible_setting', { fr }, { title: '职业主页访问设置', flag: false, data: '' })
  }
  return (
    <Container is_bottom={is_bottom} style={style}>
      <PayCom type={PayComType.PayButton} fr={fr} mem_id={mem_id} onPaySuccess={openSetting} />
    </Container>
  )
}
