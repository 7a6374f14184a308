/*
 * Puts a text inside a `SlideSwitch` and keeps it clear of the circle. The state belongs to the
 * caller: a press only reports the wished state, which has to come back as `checked` or `wished`.
 */
import { SlideSwitch } from '@/components/choice/SlideSwitch'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

interface Props {
  size?: 'usual' | 'huge'
  checked?: boolean
  /** What is on its way to be so. */
  wished?: boolean
  /** Called with the wished state. */
  onChange?: (checked: boolean) => void
  checkedText?: string
  unCheckedText?: string
}

/** The circle leaves the rest of the track to the text. */
const makeLook = (width: number, height: number, fontSize: number) => {
  // A height of 28 keeps 28 free on the left and 7 on the right. `checkedLabel` swaps the two, for
  // the circle at the other end.
  const label = { fontSize, marginLeft: height, marginRight: height / 4 }
  return {
    track: { width, height, borderRadius: height / 2 },
    circle: { width: height - 4, height: height - 4, borderRadius: height / 2 - 2 },
    label,
    checkedLabel: { fontSize, marginLeft: label.marginRight, marginRight: label.marginLeft },
  }
}

const looks = { usual: makeLook(60, 28, 12), huge: makeLook(152, 48, 16) }

const { Label } = makeParts(tokens => ({
  Label: text(
    { textAlign: 'center', fontWeight: '600', color: tokens['common-primary'] },
    { checked: { color: tokens['common-text-white'] } },
  ),
}))

/** A switch that says where it stands. */
export function KitSwitch({
  size = 'usual',
  checked = false,
  wished,
  onChange,
  checkedText = '开',
  unCheckedText = '关',
}: Props) {
  const { track, circle, label, checkedLabel } = looks[size]
  const text = checked ? checkedText : unCheckedText
  // Decides the margins of the text and what a press asks for, while words and colour follow
  // `checked`. With `checked` false and `wished` true, the text still reads as off but has moved
  // over, and a press asks for false.
  const place = wished ?? checked
  return (
    <SlideSwitch
      switchOn={checked}
      wished={wished}
      onPress={() => onChange?.(!place)}
      containerStyle={track}
      circleStyle={circle}
    >
      <Label checked={checked} numberOfLines={1} style={place ? checkedLabel : label}>
        {text}
      </Label>
    </SlideSwitch>
  )
}
