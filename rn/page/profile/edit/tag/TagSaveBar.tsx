/*
 * Ends a page of tags with a save button, above which the list fades out. The bar is pulled up
 * over the list, and a gradient runs there from the card colour without alpha to the full colour.
 * With no tags chosen the button is disabled.
 */
import { Button } from '@/components/button/Button'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ifIphoneX } from '@/core/device/screen'
import type { ChosenTag } from '@/page/person/tag/skillTags'

interface Props {
  checkedTags: readonly ChosenTag[]
  sending?: boolean
  onSave: () => void
}

/**
 * Both the height of the gradient and the negative margin of the bar, which must agree for the
 * shade to end where the ground begins.
 */
const shadeHeight = 16

const { Bar, Ground } = makeParts(tokens => ({
  // The shade lies over the end of the list.
  Bar: view({ marginTop: -shadeHeight, pointerEvents: 'box-none' }),
  Ground: view({
    alignItems: 'center',
    paddingTop: 8,
    paddingHorizontal: 20,
    paddingBottom: ifIphoneX(44, 22),
    backgroundColor: tokens['bg-card'],
  }),
}))

/**
 * Without 'none' the shade would take taps meant for the tags beneath it.
 */
const shade = { height: shadeHeight, pointerEvents: 'none' } as const
export const wideButton = { width: '100%', height: 52, borderRadius: 6 } as const

/** The end of a page of tags. Nothing chosen is nothing to save. */
export function TagSaveBar({ checkedTags, sending, onSave }: Props) {
  // The gradient appends two digits of alpha, so this must be a six-digit hex colour: '#ffffff'
  // gives '#ffffff00'.
  const ground = useTheme().tokens['bg-card']
  return (
    <Bar>
      <AngleGradient colors={[`${ground}00`, ground]} style={shade} />
      <Ground>
        <Button
          type="button_xl_block_blue_round"
          style={wideButton}
          disabled={checkedTags.length === 0}
          sending={sending}
          onClick={onSave}
        >
          保存
        </Button>
      </Ground>
    </Bar>
  )
}
