/*
 * Draws the two genders side by side as a radio group and reports the pressed one. It keeps no
 * choice of its own: the mark moves only when the caller passes a new gender, as GenderRow does
 * after updating the record.
 */
import { Fragment } from 'react'
import { Image } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { useHintColor } from '@/page/profile/register/complete/hintColor'
import female from '@/resource/profile/register/female.png'
import male from '@/resource/profile/register/male.png'

const { Genders, Gender, GenderText, Bar } = makeParts(tokens => ({
  Genders: view({ flexDirection: 'row', alignItems: 'center', height: 64 }),
  Gender: touchable({
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 64,
  }),
  GenderText: text({ fontSize: 18 }),
  Bar: view({ width: 1, height: 16, backgroundColor: tokens['common-border'] }),
}))

/**
 * The numbers are what onPress reports and what the record keeps, so they must match the stored
 * values. The order here is the order on the screen.
 */
const genders = [
  { gender: 1, label: '男', icon: male, color: '#3375FF' },
  { gender: 2, label: '女', icon: female, color: '#FF5B95' },
]

export function GrayGenderCell({ gender: chosen, onPress }: { gender?: number; onPress: (gender: number) => void }) {
  const otherColor = useHintColor()
  return (
    <Genders accessibilityRole="radiogroup">
      {genders.map(({ gender, label, icon, color }, at) => {
        // Without a gender in the record neither side matches and both take the hint colour. With
        // 2, the second gets '#FF5B95' for icon and label, and the first stays in the hint colour.
        const isChosen = gender === chosen
        const tint = isChosen ? color : otherColor
        return (
          <Fragment key={gender}>
            {at > 0 ? <Bar /> : null}
            <Gender
              activeOpacity={0.6}
              accessibilityRole="radio"
              aria-checked={isChosen}
              accessibilityLabel={label}
              onPress={() => onPress(gender)}
            >
              <Image source={icon} tintColor={tint} style={square(15)} />
              <GenderText style={{ color: tint }}>{label}</GenderText>
            </Gender>
          </Fragment>
        )
      })}
    </Genders>
  )
}
