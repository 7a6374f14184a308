/*
 * Draws one recommended person inside the shared card frame. The exported component puts the row's
 * props into the card context, and the body reads them back from there; most parts it places are
 * given no person and depend on that same context. One flag for the newer look decides the time in
 * the name line, the button, the space between company and position, and the small picture before
 * the first light line. A row without a card draws nothing.
 */
import { InlineImage } from '@/components/image/InlineImage'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { CardButton } from '@/page/network/card/CardButton'
import { CardFrame, useIsNewCard } from '@/page/network/card/CardFrame'
import { CardProvider } from '@/page/network/card/context/CardContext'
import type { CardProps } from '@/page/network/card/context/CardProps'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { lightLines } from '@/page/network/card/lightLines'
import { CardAvatar } from '@/page/network/card/parts/CardAvatar'
import { CardNameLine } from '@/page/network/card/parts/CardNameLine'
import { CardShowcase } from '@/page/network/card/parts/CardShowcase'
import { showAddFriend } from '@/page/record/person/ContactCardData'
import light from '@/resource/network/card/light.png'

const { CareerLine, Career, Light } = makeParts((tokens, isDark) => {
  const line = { fontSize: 13, lineHeight: 18, color: isDark ? tokens['common-secondary'] : '#9DA6BF' }
  return {
    CareerLine: view({ flexDirection: 'row', alignItems: 'center', marginTop: 2 }),
    Career: text({ ...line, flexShrink: 1 }),
    Light: text({ ...line, marginTop: 2 }),
  }
})

const sign = { width: 12, height: 12, marginRight: 3 }

/** A recommended person in the lists of the network tab: why they are shown, and a way to ask them. */
export const NetworkAddFriendCard = (row: CardProps) =>
  row.card ? (
    <CardProvider {...row}>
      <NetworkAddFriendCardBody />
    </CardProvider>
  ) : null

function NetworkAddFriendCardBody() {
  const row = useContactCard()
  const isNew = useIsNewCard()
  // The empty default keeps the reads below from failing when the context holds no card.
  const { card = {} } = row
  // The newer look has a button for everybody. In the older one the right side stays empty unless
  // the distance is 1 or showAddFriend accepts it.
  const hasButton = isNew || card.dist === 1 || showAddFriend(card.dist)
  // A missing company or position is filtered out before joining, so it leaves no stray space.
  return (
    <CardFrame
      avatar={<CardAvatar />}
      name={<CardNameLine hasTime={isNew} />}
      right={hasButton ? <CardButton /> : null}
    >
      <CareerLine>
        <Career numberOfLines={1}>{[card.company, card.position].filter(Boolean).join(isNew ? '' : ' ')}</Career>
        {getContactVImageByUser({ userInfo: card, componentParams: { isUIV6: isNew } })}
      </CareerLine>
      {lightLines(card, row).map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the server may say the same twice
        <Light key={index} numberOfLines={1}>
          {isNew || index > 0 ? null : <InlineImage source={light} style={sign} />}
          {line}
        </Light>
      ))}
      <CardShowcase />
    </CardFrame>
  )
}
