import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { isSameId } from '@/core/util/isSameId'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { memberColor } from '@/styles/member/memberColor'

const { TouchableMain, Desc, Btn, BtnText } = makeParts(() => ({
  TouchableMain: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#fcf6ed',
  }),
  Desc: text({ flex: 1, marginRight: 12, fontSize: 13, lineHeight: 18, color: memberColor.gold }),
  Btn: view({ paddingHorizontal: 12, borderRadius: 14, backgroundColor: '#edcd9f' }),
  BtnText: text({ fontSize: 12, lineHeight: 28, fontWeight: '600', color: memberColor.brown }),
}))

/** What is cheaper for some time: it leads to the card that sells it, and goes once that is in front. */
export function LimitedOfferTip() {
  const { dispatch, vip_center_offer = {}, member_info_ios_v2, ios_select_mem_info } = useIOSPay()
  const card = member_info_ios_v2?.mem_info?.find(({ mem_id }) => isSameId(mem_id, vip_center_offer.mem_id))
  if (!card || !vip_center_offer.text || card === ios_select_mem_info) return null
  return (
    <TouchableMain
      accessibilityRole="button"
      onPress={() => dispatch?.({ type: 'set-ios-select-mem-info', payload: { value: card } })}
    >
      <Desc numberOfLines={2}>{vip_center_offer.text}</Desc>
      <Btn>
        <BtnText>{vip_center_offer.btn_text || '去看看'}</BtnText>
      </Btn>
    </TouchableMain>
  )
}
