/*
 * Loads the people of a day together with a hint for the member's own card, and shows them one at
 * a time. Until the day is here, a loader stands inside an empty card frame. After that `Day`
 * takes over: `useSoulmateDay` holds the state, and the card, the buttons, the whisper sheet and
 * the popup only show it and call back into it.
 */
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { BlockLoader } from '@/components/page/BlockLoader'
import { RecordLoader } from '@/components/page/RecordLoader'
import { readRoute } from '@/core/config/routeFields'
import { useRecord } from '@/core/list/useRecord'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { SwipeCardFrame } from '@/page/network/card/SwipeUserCard'
import { DeckPager } from '@/page/network/deck/DeckPager'
import { SoulmateActions } from '@/page/network/deck/SoulmateActions'
import { SoulmateCard } from '@/page/network/deck/SoulmateCard'
import { SoulmateGuide } from '@/page/network/deck/SoulmateGuide'
import { SoulmatePopup } from '@/page/network/deck/SoulmatePopup'
import { getSoulmates, type Scene, type SoulmateDay } from '@/page/network/deck/soulmates'
import { colleagues, useSoulmateDay } from '@/page/network/deck/useSoulmateDay'
import { getSoulmateDescGuide } from '@/page/person/soulmateApi'
import { DarkCardPageStyles } from '@/styles/profile/DarkCardPageStyles'

const route = record({ fr: text })

interface Props extends Partial<Scene> {
  /** The route of the page; its `fr` says where the member came from. */
  req?: Partial<RouteRecord>
}

const fetchGuide = () => getSoulmateDescGuide()

/** People whom the member may like or write a whisper to, one at a time, as many as the server allows for a day. */
export function SoulmateCardDeck({ from_scene: scene, top_uid, req }: Props) {
  // An empty scene from the route counts as none, hence `||` and not `??`.
  const from_scene = scene || colleagues
  const { fr } = readRoute(req, route)
  // `fr` goes only with this first request. The scene handed to `Day` leaves it out, so the
  // requests for later cards do not carry it.
  const day = useRecord({ fetcher: getSoulmates, filter: { from_scene, top_uid, fr } })
  const guide = useRecord({ fetcher: fetchGuide })
  // `Day` may mount only with data, since its hook takes the first card as initial state and does
  // not read it again. The guide is not waited for: its row has words of its own until it comes.
  if (day.data) return <Day first={day.data} scene={{ from_scene, top_uid }} guide={guide.data?.data} />
  return (
    <DeckPager place={0}>
      <SwipeCardFrame>
        <RecordLoader record={day}>{() => null}</RecordLoader>
      </SwipeCardFrame>
    </DeckPager>
  )
}

const whisper = {
  title: '悄悄话',
  placeholder: '只有对方看得到',
  maxLength: 100,
  inputBgHeight: 120,
  ensureButtonText: '发送',
}

function Day({ first, scene, guide }: { first: SoulmateDay; scene: Scene; guide?: string }) {
  const day = useSoulmateDay(first, scene)
  const { place, status, card, popup } = day
  // The sheet and the popup stand outside the branch on the status. The sheet thus outlives the
  // change from card to loader while a whisper is sent, and the popup can open over a day that has
  // just ended.
  return (
    <>
      {status === 'empty' ? (
        <DarkCardPageStyles.Empty>
          <DarkCardPageStyles.EmptyText>今日已看完, 明天再来吧</DarkCardPageStyles.EmptyText>
        </DarkCardPageStyles.Empty>
      ) : (
        <>
          <SoulmateGuide avatar={day.mine?.avatar} guide={guide} />
          <DeckPager place={place}>
            {card ? (
              <>
                <SoulmateCard person={card} />
                <SoulmateActions isSending={day.isSending} onAct={day.act} onWhisper={() => day.setWhispering(true)} />
              </>
            ) : (
              <SwipeCardFrame>
                <BlockLoader status={status} loaderErrorTitle={day.errorMsg} onErrorClick={day.retry} />
              </SwipeCardFrame>
            )}
          </DeckPager>
        </>
      )}
      <OneLineInputSheet
        visible={day.isWhispering}
        settings={whisper}
        onSave={day.whisper}
        onClose={() => day.setWhispering(false)}
      />
      <SoulmatePopup content={popup.content} isOpen={popup.isOpen} avatar={day.mine?.avatar} onClose={popup.close} />
    </>
  )
}
