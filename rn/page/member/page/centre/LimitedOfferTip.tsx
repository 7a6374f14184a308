/*
 * Draws the tip that leads to the card on offer. The offer and the cards come from the shared pay
 * state; a press dispatches the matching card as the selected one, and nothing is drawn while that
 * card is selected, is missing from the list or has no text.
 */
import { iconPictures } from '@/components/icon/iconPictures'
import { isSameId } from '@/core/util/isSameId'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { memberColor } from '@/styles/member/memberColor'
import { TipRowStyles } from '@/styles/member/TipRowStyles'

const { TouchableMain, Left, Icon, Desc, Btn, BtnText } = TipRowStyles

/** What is cheaper for some time: it leads to the card that sells it, and goes once that is in front. */
export function LimitedOfferTip() {
  const { dispatch, vip_center_offer = {}, member_info_ios_v2, ios_select_mem_info } = useIOSPay()
  const card = member_info_ios_v2?.mem_info?.find(({ mem_id }) => isSameId(mem_id, vip_center_offer.mem_id))
  // Cards are compared by identity: a copy with the same mem_id would count as another card, and
  // the tip would stay.
  if (!card || !vip_center_offer.text || card === ios_select_mem_info) return null
  return (
    <TouchableMain
      accessibilityRole="button"
      onPress={() => dispatch?.({ type: 'set-ios-select-mem-info', payload: { value: card } })}
    >
      <Left>
        <Icon source={iconPictures.clock} tintColor={memberColor.gold} />
        <Desc numberOfLines={2}>{vip_center_offer.text}</Desc>
      </Left>
      <Btn>
        <BtnText>{vip_center_offer.btn_text || '去看看'}</BtnText>
      </Btn>
    </TouchableMain>
  )
}
