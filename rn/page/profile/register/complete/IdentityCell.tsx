/*
 * Draws two cards, working and studying, as a radio group and reports the kind of the pressed one.
 * Which card is marked follows from identityType alone, so a press shows only after the caller has
 * changed that value.
 */
import { Image } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { KTUserIdentityType } from '@/core/member/identityTypes'
import { IdentityMap } from '@/page/profile/register/stepTexts'

const { Cards, Card, CardName, Check } = makeParts((tokens, isDark) => ({
  Cards: view({ flexDirection: 'row', gap: 12 }),
  Card: touchable(
    {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      height: 116,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: tokens['common-border'],
    },
    { chosen: { borderColor: '#0052FF' } },
  ),
  CardName: text(
    { fontSize: 18, color: isDark ? tokens['common-primary'] : '#15161F' },
    { chosen: { fontSize: 20, color: isDark ? tokens['common-link'] : '#0052FF' } },
  ),
  Check: view({ position: 'absolute', top: 8, right: 8 }),
}))

const { InService, Worker, Student } = KTUserIdentityType

/**
 * One entry makes one card, from left to right. Each picture has an actived and a default form, of
 * which the card shows one.
 */
const kinds = [
  { kind: Worker, name: '职场人', picture: IdentityMap.working },
  { kind: Student, name: '学生', picture: IdentityMap.student },
]

/**
 * InService is left out: it can come in as identityType, but a press never reports it.
 */
type Kind = typeof Worker | typeof Student

export const IdentityCell = ({ identityType, onPress }: { identityType: number; onPress: (kind: Kind) => void }) => (
  <Cards accessibilityRole="radiogroup">
    {kinds.map(({ kind, name, picture }) => {
      // InService has no card of its own and marks the Worker card. Student marks its own card,
      // and a type that is none of these three leaves both unmarked.
      const isChosen = kind === (identityType === InService ? Worker : identityType)
      // isChosen drives the border, the picture, the name's size and colour, the tick and
      // aria-checked together, so what is seen and what a screen reader tells agree.
      return (
        <Card
          key={kind}
          activeOpacity={0.8}
          accessibilityRole="radio"
          aria-checked={isChosen}
          accessibilityLabel={name}
          chosen={isChosen}
          onPress={() => onPress(kind)}
        >
          <Image source={isChosen ? picture.actived : picture.default} style={square(48)} />
          <CardName chosen={isChosen}>{name}</CardName>
          {isChosen ? (
            <Check>
              <IconPicture kind="tick" size={16} color="#0052FF" />
            </Check>
          ) : null}
        </Card>
      )
    })}
  </Cards>
)
