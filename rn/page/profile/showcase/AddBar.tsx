/*
 * Draws a bar with one wide button. The bottom padding is 8 plus the safe margin of the screen,
 * and useTapOnce stands between the button and the caller's onPress.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { getSafeBottomMargin } from '@/core/device/screen'
import { useTapOnce } from '@/core/util/useTapOnce'

const { Bar } = makeParts(tokens => ({
  Bar: view({
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: 8 + getSafeBottomMargin(),
    backgroundColor: tokens['bg-card'],
  }),
}))

/** Below a list that its owner may add to. */
export const AddBar = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Bar>
    <Button type="button_xl_block_blue_round" onClick={useTapOnce(onPress)}>
      {text}
    </Button>
  </Bar>
)
