/*
 * Draws one of the two choices of gender, either as a pill of its own or as one half of a pair,
 * and writes the choice to the card. It holds no state: a tap goes out through `updateInfo`, and
 * the mark comes back with the next `userInfo`. Both shapes share one set of button props, so the
 * tap, the role and the label are the same whichever is drawn.
 */
import { Image } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { plainReq } from '@/core/config/routeFields'
import { type FormScope, pingForm } from '@/page/profile/card/form/FormItem'
import female from '@/resource/profile/register/female.png'
import male from '@/resource/profile/register/male.png'

interface Props {
  gender: 1 | 2
  scope: FormScope
  /** Half of a pill, with a sign. */
  isRadio?: boolean
  big?: boolean
}

/**
 * `side` is the outer side of the half and goes into the names of the corner styles: 1 rounds its
 * left corners, 2 its right ones, and the inner edges stay square. So 1 has to be drawn to the
 * left of 2.
 */
const looks = {
  1: { label: '男', icon: male, ground: '#D3EDFF', color: '#3B7AFF', side: 'Left' },
  2: { label: '女', icon: female, ground: '#FFF1F3', color: '#FC6889', side: 'Right' },
} as const

const { Pill, PillText, Half, HalfText } = makeParts((tokens, isDark) => ({
  Pill: touchable(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: 60,
      height: 32,
      borderRadius: 18,
      backgroundColor: isDark ? tokens['btn-disabled-bg'] : '#DFE2EA',
    },
    { big: { height: 35 }, chosen: { backgroundColor: '#5A8FFF' } },
  ),
  PillText: text(
    { fontSize: 14, color: isDark ? tokens['common-tertiary'] : '#A6ABB7' },
    { big: { fontSize: 15 }, chosen: { color: 'white' } },
  ),
  Half: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: 76,
    height: 38,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F5F8FF',
  }),
  HalfText: text({ fontSize: 18 }),
}))

export function GenderButton({ gender, scope, isRadio, big }: Props) {
  const { label, icon, ground, color, side } = looks[gender]
  // `Number` lets a gender held as the text '2' count as 2. A missing one gives NaN, which equals
  // neither, so both buttons stay unchosen.
  const isChosen = Number(scope.userInfo.gender) === gender
  const button = {
    activeOpacity: 0.7,
    accessibilityRole: 'radio',
    'aria-checked': isChosen,
    accessibilityLabel: label,
    // A tap on the chosen one writes the same value and is recorded again: nothing here takes a
    // choice back.
    onPress() {
      scope.updateInfo({ gender })
      pingForm(scope, '_gender_click', plainReq(scope.context.req))
    },
  } as const
  if (!isRadio) {
    return (
      <Pill {...button} big={big} chosen={isChosen}>
        <PillText big={big} chosen={isChosen}>
          {label}
        </PillText>
      </Pill>
    )
  }
  const tint = isChosen ? color : '#B1B6C1'
  return (
    <Half
      {...button}
      style={[
        { [`borderTop${side}Radius`]: 19, [`borderBottom${side}Radius`]: 19 },
        isChosen && { backgroundColor: ground },
      ]}
    >
      <Image source={icon} tintColor={tint} style={square(16)} />
      <HalfText style={{ color: tint }}>{label}</HalfText>
    </Half>
  )
}
