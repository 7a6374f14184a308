/*
 * Asks first, then leads on by one of two ways, with `step` as the memory between them. The button
 * moves from 'ask' to 'buy' and closes the sheet; once the sheet is gone, `leave` either opens the
 * page of packs or moves to 'sell', where a payment modal takes the sheet's place. A sheet closed
 * without the button stays at 'ask' and simply ends. The member's card and the number of unlocks
 * left are loaded meanwhile.
 */
import { useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { useSheetPage } from '@/components/overlay/useSheetPage'
import { useTheme } from '@/components/theme/useTheme'
import { Settling } from '@/components/touch/Settling'
import { useRecord } from '@/core/list/useRecord'
import { useMyCard } from '@/core/member/useMyCard'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { PayCom } from '@/page/member/pay/kind/PayCom'
import { PayComType } from '@/page/member/pay/model/payTypes'
import { getEquityLeft } from '@/page/member/pay/store/isMemberInfo'
import { activeKind, membershipFor } from '@/page/member/unlock/memberKinds'
import { getBannerInfo, getModalConfig } from '@/page/member/unlock/unlockOffers'
import { useIsGooglePlayContext } from '@/page/member/useIsGooglePlay'
import outOfReach from '@/resource/member/outOfReach.png'
import unlockMore from '@/resource/member/unlockMore.png'
import { GoldButtonPopupStyles } from '@/styles/member/GoldButtonPopupStyles'

const { Main, Title, Subtitle, ContentIMG, BtnWrapper, Btn, BtnText } = GoldButtonPopupStyles

/**
 * Both may be missing: `fr` then gets a default below, and `pop_up_type` matters only when it is
 * 'renew'.
 */
const route = record({ pop_up_type: text, fr: text })

/** Who has no membership, or none any more, is offered one. */
const invitations = {
  renew: { desc: '您的会员已到期，续费后继续解锁人脉', btn_text: '立即续费' },
  join: { desc: '开通会员，每月解锁更多人脉', btn_text: '立即开通' },
}

/** Always as high, and without a last word on a line of its own. */
const inTwoLines = (words = '') => words.replace('，', '，\n')

/**
 * `useRecord` hands its filter in as `fr`.
 */
const fetchLeft = (fr: string) => getEquityLeft({ equity_type: 'search_unlock', fr })

/** Leads from locked people to what opens them: a pack of unlocks, or a membership. */
export default function MemberSearchUnlockPop() {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  const { pop_up_type, fr = 'search_unlock_pop' } = useRoute(route)
  const sheet = useSheetPage()
  const { data: card, settled: ready } = useMyCard()
  const { data: unlocks } = useRecord({ fetcher: fetchLeft, filter: fr })
  const [step, setStep] = useState<'ask' | 'buy' | 'sell'>('ask')

  // A banner without a `desc` gives way to an invitation as a whole, so text and button always
  // belong together. With `mem_st` 2 and no such banner, for example, `hasEnded` is true and the
  // button reads 立即续费.
  const { is_google_play } = useIsGooglePlayContext()
  const kind = activeKind(card)
  const { is_high_member, ...banner } = getBannerInfo(kind)
  const hasEnded = pop_up_type === 'renew' || card.mem_st === 2
  const { desc, btn_text } = banner.desc ? banner : invitations[hasEnded ? 'renew' : 'join']
  // Nothing is opened here. The step has to be 'buy' by the time the sheet has closed, since
  // `leave` tells a press on the button from a plain dismissal by it.
  const goOn = () => {
    setStep('buy')
    sheet.onClose()
  }
  // Runs when the sheet is gone. The early return skips `sheet.onDismiss`, because this page must
  // stay to show the payment modal, which calls it in the end.
  const leave = () => {
    // The page of packs sells none in that shop.
    if (step === 'buy' && (!is_high_member || is_google_play)) return setStep('sell')
    // This page is dismissed first and the packs open after it, so they do not come up under a
    // sheet that is leaving.
    sheet.onDismiss()
    if (step === 'buy') openSchema(react_id, screenRoute('BuyOneUnlockPage', { fr }))
  }

  // The subtitle is taken out of the offer so that the spread cannot bring it back: it shows only
  // when the answer about unlocks has a `type`.
  if (step === 'sell') {
    const { subtitle, ...offer } = getModalConfig(kind, unlocks?.equity_left)
    return (
      <PayCom
        type={PayComType.ModalWithPackage}
        mem_id={membershipFor(card)}
        {...offer}
        // Nobody is told of a number that nobody knows.
        subtitle={unlocks?.type ? subtitle : undefined}
        fr={fr}
        isOpen
        onDismiss={sheet.onDismiss}
      />
    )
  }
  // `onDismiss` comes after the spread, so `leave` replaces the sheet's own. Until the card is
  // settled the subtitle is a bare line break, which keeps the height of two lines, and the button
  // is disabled, so `leave` never decides on an unfinished card after a press.
  return (
    <PopupModal {...sheet} showTitleLine={false} footer={null} onDismiss={leave}>
      <Settling after={ready}>
        <Main style={upwards}>
          <Title source={unlockMore} accessible accessibilityLabel="解锁更多人脉" />
          <Subtitle style={{ color: tokens['common-secondary'] }}>{ready ? inTwoLines(desc) : '\n'}</Subtitle>
          <ContentIMG source={outOfReach} style={picture} />
          <BtnWrapper>
            <Btn disabled={!ready} onPress={goOn}>
              <BtnText>{ready ? btn_text : '加载中…'}</BtnText>
            </Btn>
          </BtnWrapper>
        </Main>
      </Settling>
    </PopupModal>
  )
}

// Under the row of the cross.
const upwards = { paddingTop: 0 }
const picture = { width: 258, height: 200 }
