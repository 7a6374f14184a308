/*
 * Draws the identities as a row of radio buttons and reports a tap through `onChoose`; which one
 * is marked depends on the parent alone. The chosen one carries two pictures, the quiet one fading
 * out under the coloured one, both driven by the motion object that the parent hands in.
 */
import { Animated, Image } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import type { IdentityMotion } from '@/page/profile/register/IdentityMotion'
import { type Identity, IdentityMap, identities, ProLoadImg } from '@/page/profile/register/stepTexts'

interface Props {
  identity: Identity
  /**
   * Has to be the motion of `identity`, since its styles go to the chosen button only.
   */
  curAnimeModel: IdentityMotion
  /**
   * Called on a tap on the button that is already chosen, too.
   */
  onChoose: (identity: Identity) => void
}

/**
 * `Ahead` takes neither room nor touches, yet its pictures are mounted, so they can load before a
 * choice first shows them.
 */
const { Question, Choices, Choice, Label, Ahead } = makeParts(tokens => ({
  Question: text({ fontSize: 15, fontWeight: 'bold', color: tokens['common-secondary'] }),
  Choices: view({ flexDirection: 'row', justifyContent: 'space-between', marginTop: 12, marginBottom: 24 }),
  Choice: touchable({ alignItems: 'center', width: 88 }),
  Label: text(
    { marginTop: 8, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] },
    { chosen: { fontWeight: 'bold', color: tokens['common-link'] } },
  ),
  Ahead: view({ position: 'absolute', opacity: 0, pointerEvents: 'none' }),
}))

const size = square(72)
/**
 * Out of the layout, so the label stays where it is when the second picture appears.
 */
const over = { ...size, position: 'absolute', top: 0, left: 0 } as const

/** What the newcomer is. */
export function IdentityChoice({ identity: chosen, curAnimeModel, onChoose }: Props) {
  // Both hang on one value: at 0.25 the coloured picture has opacity 0.25 and the quiet one 0.75.
  const { iconStyle, greyIconStyle } = curAnimeModel
  return (
    <>
      <Question>当前身份状态</Question>
      <Choices accessibilityRole="radiogroup">
        {identities.map(identity => {
          const { label, default: quiet, actived } = IdentityMap[identity]
          const isChosen = identity === chosen
          return (
            <Choice
              key={identity}
              activeOpacity={0.8}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              aria-checked={isChosen}
              accessibilityLabel={label}
              onPress={() => onChoose(identity)}
            >
              <Animated.Image source={quiet} style={[size, isChosen && greyIconStyle]} />
              {isChosen ? <Animated.Image source={actived} style={[over, { left: 8 }, iconStyle]} /> : null}
              <Label chosen={isChosen}>{label}</Label>
            </Choice>
          )
        })}
      </Choices>
      <Ahead aria-hidden>
        {ProLoadImg.map((picture, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change
          <Image key={at} source={picture} style={size} />
        ))}
      </Ahead>
    </>
  )
}
