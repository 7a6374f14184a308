/*
 * Fetches one promotion for the route's `fr` and shows it as a card with texts, a countdown and a
 * button that opens a payment modal for that right. The card goes away when its countdown reports
 * the end, without asking the server again. Whether the modal is open is a state of its own, apart
 * from whether the card shows.
 */
import { useEffect, useState } from 'react'
import { useCountdown } from '@/components/hook/useCountdown'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { Settling } from '@/components/touch/Settling'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { useRecord } from '@/core/list/useRecord'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { PayCom } from '@/page/member/pay/kind/PayCom'
import { getCountdown, parseDateTimeText } from '@/page/member/pay/model/countdown'
import { PayComType } from '@/page/member/pay/model/payTypes'
import { fetchHero, type Hero, isHeroEquityType, isShown } from '@/page/member/unlock/heroEquity'
import { renderHeroTexts } from '@/page/member/unlock/renderHeroTexts'
import { getModalSubtitle } from '@/page/member/unlock/unlockOffers'
import { memberColor } from '@/styles/member/memberColor'

const { Card, Words, Left, Buy, BuyText } = makeParts(() => ({
  Card: part(AngleGradient, {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 16,
    borderRadius: 12,
  }),
  Words: view({ flex: 1 }),
  Left: text({ marginTop: 4, fontSize: 12, lineHeight: 18, color: memberColor.brown }),
  Buy: touchable({
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: memberColor.brown,
  }),
  BuyText: text({ fontSize: 14, fontWeight: '600', color: memberColor.cream }),
}))

const route = record({ fr: words })

/**
 * `until` is the server's text for the end. If it is missing or cannot be read, no countdown is
 * started. `onEnd` may be a new function at each render.
 */
interface CountdownProps {
  until?: string
  onEnd: () => void
}

/** Redraws its own digits alone. */
function Countdown({ until, onEnd }: CountdownProps) {
  // An unreadable time gives no finite number, and `useCountdown` is then given undefined instead.
  // The ticking lives in this component so that the card and its gradient need not render with
  // each second.
  const end = parseDateTimeText(until)
  useCountdown(Number.isFinite(end) ? end : undefined)
  const { done, text } = getCountdown(until)
  const tell = useEffectEvent(onEnd)
  // Depends on `done` alone, so the end is told when it comes and not again at each render. `tell`
  // reaches the newest `onEnd` without being a dependency. A promotion that is already over at the
  // first render is told at once.
  useEffect(() => {
    if (done) tell()
  }, [done])
  return text ? <Left>{`距结束 ${text}`}</Left> : null
}

/** Promotes a right at the top of a page, as long as the server does. */
export function EquityHero() {
  // While nothing has loaded, `hero` is an empty object, which `isShown` turns down because its
  // `show` is not 1.
  const { fr = '' } = useRoute(route)
  const { data: hero = {} } = useRecord({ fetcher: fetchHero, filter: fr })
  const [ended, setEnded] = useState<Hero>()
  const [isOpen, setOpen] = useState(false)
  const { is_member_info } = useIOSPay()

  // `ended` holds the promotion itself, not a flag. A later fetch brings another object, so a new
  // promotion can show although the last one ended. The name comes from the member's list of
  // rights and stays undefined if the type is not in it.
  const { equity_type, texts, btn_text, expire_time } = hero
  const isOffered = isShown(hero) && isHeroEquityType(equity_type) && hero !== ended
  const { name } = is_member_info?.mem_info?.equity_list?.find(({ type }) => type === equity_type) ?? {}
  // The modal stands beside the card, not inside it: if the countdown ends while someone is
  // paying, the card goes and the modal stays open.
  return (
    <>
      {isOffered ? (
        <Settling>
          <Card colors={ground} degree={90}>
            <Words>
              {renderHeroTexts(texts)}
              <Countdown until={expire_time} onEnd={() => setEnded(hero)} />
            </Words>
            <ExposureTracker event="equity_hero.buy_btn" once extra={{ equity_type, fr }}>
              <Buy onPress={() => setOpen(true)}>
                <BuyText>{btn_text || '立即购买'}</BuyText>
              </Buy>
            </ExposureTracker>
          </Card>
        </Settling>
      ) : null}
      {isOpen ? (
        <PayCom
          type={PayComType.ModalWithEquity}
          equityType={equity_type}
          subtitle={getModalSubtitle(equity_type, name)}
          fr={fr}
          isOpen
          onDismiss={() => setOpen(false)}
        />
      ) : null}
    </>
  )
}

/**
 * Outside the component, so the gradient gets the same array at each render.
 */
const ground = ['#FBEFD9', '#F0D3A1']
