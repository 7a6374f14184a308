/*
 * Lays out one visitor's card: picture, name and career lines, and the action column. One blur
 * value governs what is told, and it is also handed to the action column, so text and button
 * agree. The card takes no props and must stand inside both the visitor's and the list's context,
 * since the hooks it calls throw without them.
 */
import { observer } from 'mobx-react-lite'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useHandleCardPress } from '@/page/profile/visit/useHandleCardPress'
import { useVisitorBlurState } from '@/page/profile/visit/useVisitorBlurState'
import { VisitorAction } from '@/page/profile/visit/VisitorAction'
import { VisitorAvatar } from '@/page/profile/visit/VisitorAvatar'
import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'

const { Card, Face, Lines, NameLine, Name, Career } = makeParts(tokens => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingBottom: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Face: touchable({ marginTop: 10 }),
  Lines: view({ flex: 1, gap: 3, marginTop: 10, marginLeft: 12 }),
  NameLine: view({ flexDirection: 'row', alignItems: 'center' }),
  Name: text({ flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Career: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** Enough to be curious. */
const hint = (name: string) => `${[...name][0] ?? ''}**`

/** One visitor. */
export const VisitorCard = observer(function VisitorCard() {
  const { card, toDetail } = useVisitorContext()
  const { handleCardPress } = useHandleCardPress()
  const isHidden = useVisitorBlurState()
  const { name = '', company, position } = card.card
  // The full name must stay out of the label for screen readers too, which is why the picture
  // below has its own wording for a hidden visitor. The career line drops the company then but
  // keeps the position.
  const shownName = isHidden ? hint(name) : name
  return (
    <Card accessibilityRole="none" activeOpacity={0.6} pressThrottle={500} onPress={handleCardPress}>
      <Face
        pressThrottle={500}
        accessibilityLabel={isHidden ? '未解锁的访客' : name}
        onPress={event => (isHidden ? handleCardPress() : toDetail(event))}
      >
        <VisitorAvatar />
      </Face>
      <Lines>
        <NameLine>
          <Name numberOfLines={1}>{shownName}</Name>
          {isHidden ? null : getContactVImageByUser({ userInfo: card.card })}
        </NameLine>
        <Career numberOfLines={1}>{[isHidden ? '' : company, position].filter(Boolean).join(' · ')}</Career>
      </Lines>
      <VisitorAction isHidden={isHidden} />
    </Card>
  )
})
