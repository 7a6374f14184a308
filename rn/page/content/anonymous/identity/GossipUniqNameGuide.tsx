/*
 * Offers a member a nickname in a sheet with two ways on: go and set one, or never be asked again.
 * Both close the sheet, but setting a name needs a second step, since the edit page is opened only
 * when the sheet has been dismissed. A ref carries that wish from the tap to the dismissal.
 */
import { useRef } from 'react'
import { Button } from '@/components/button/Button'
import { PopupModal } from '@/components/overlay/PopupModal'
import { useSheetPage } from '@/components/overlay/useSheetPage'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { disableNicknameGuide } from '@/page/content/gossip/identityApi'

/**
 * The only route parameter read here. It is not used on the sheet itself, just passed on to the
 * edit page.
 */
const route = record({ fr: words })

const { Content, Title, Words, Buttons } = makeParts(tokens => ({
  Content: view({ paddingHorizontal: 32, paddingBottom: 8 }),
  Title: text({ fontSize: 18, fontWeight: '600', textAlign: 'center', color: tokens['common-primary'] }),
  Words: text({ marginTop: 8, fontSize: 14, lineHeight: 21, textAlign: 'center', color: tokens['common-secondary'] }),
  Buttons: view({ gap: 8, paddingTop: 16, paddingBottom: 8, paddingHorizontal: 32 }),
}))

/** After a first post, comment or like: leads the member to a nickname of their own. */
export default function GossipUniqNameGuide() {
  const { react_id } = usePageContext()
  const { fr } = useRoute(route)
  const sheet = useSheetPage()
  // A ref and not state: it is read later, in onDismiss, and its change need not redraw anything.
  const goesOn = useRef(false)
  // The sheet closes only after the request has succeeded. If it fails, onClose is not reached and
  // the sheet stays.
  const { isSending, send } = useSending(async () => {
    await disableNicknameGuide()
    sheet.onClose()
  })
  // The wish is noted before closing, so that it is there whenever the dismissal comes.
  const edit = () => {
    goesOn.current = true
    sheet.onClose()
  }
  return (
    <PopupModal
      {...sheet}
      titleStyle={low}
      onDismiss={() => {
        // The sheet finishes its own dismissal first, then the edit page opens. Closing in another
        // way, or by the second button, leaves goesOn false and opens nothing.
        sheet.onDismiss()
        if (goesOn.current) openRNPage(react_id, 'GossipUniqNameEdit', { fr })
      }}
      footer={
        <Buttons>
          <Button type="button_xl_block_blue_round" onClick={edit}>
            去设置
          </Button>
          <Button type="button_xl_block_gray_round" sending={isSending} onClick={send}>
            不再提示
          </Button>
        </Buttons>
      }
    >
      <Content>
        <Title accessibilityRole="header">取一个社区昵称吧</Title>
        <Words>有了昵称，大家更容易记住你说的话，也看不到你的真实身份</Words>
      </Content>
    </PopupModal>
  )
}

// Holds the cross alone.
const low = { height: 40 }
