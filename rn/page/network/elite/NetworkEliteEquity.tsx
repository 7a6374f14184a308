/*
 * Explains the membership's rights in a sheet over the current page, with a link to the full
 * rules. `useSheetPage` supplies the props that tie the sheet to its page, and its `onClose`
 * serves the confirming button and the link alike.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { useSheetPage } from '@/components/overlay/useSheetPage'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { Li, RulesCard } from '@/components/text/RulesCard'
import { useTapOnce } from '@/core/util/useTapOnce'
import { handleToEliteRule } from '@/page/network/open/eliteOpeners'

const { Body, More, MoreText } = makeParts(tokens => ({
  Body: view({ paddingHorizontal: 16 }),
  More: touchable({ alignSelf: 'center', justifyContent: 'center', height: 44, paddingHorizontal: 16 }),
  MoreText: text({ fontSize: 13, color: tokens['common-tertiary'] }),
}))

/** What the membership gives in the elite network, over the page that asks. */
export default function NetworkEliteEquity() {
  const sheet = useSheetPage()
  // The sheet is closed before the rules open, so that it does not remain between the list and the
  // rules page. Both steps sit in one guarded tap, so a quick second tap does not repeat them.
  const openRules = useTapOnce(() => {
    sheet.onClose()
    handleToEliteRule()
  })
  return (
    <PopupModal {...sheet} title="优选人脉" singleBtn okText="知道了" onOk={sheet.onClose}>
      <Body>
        <RulesCard title="会员专享">
          <Li indicator={1}>浏览全部优选人脉：各行各业的管理者和专家</Li>
          <Li indicator={2}>极速联系：不必先成为好友，就能直接发消息</Li>
        </RulesCard>
        <More accessibilityRole="link" onPress={openRules}>
          <MoreText>查看详细规则</MoreText>
        </More>
      </Body>
    </PopupModal>
  )
}
