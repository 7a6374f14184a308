/*
 * Lays out two buttons of equal width in a row, reset on the left and confirm on the right, and
 * passes a tap straight to its callback. It keeps no state: what is cleared or sent is up to the
 * sheet around it.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

interface Props {
  onReset: () => void
  onSubmit: () => void
}

const { Row, Box } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderTopWidth: 0.5,
    borderTopColor: tokens['common-border'],
  }),
  Box: view({ flex: 1 }),
}))

/** At the end of a sheet of filters. */
export const SheetButtons = ({ onReset, onSubmit }: Props) => (
  <Row>
    <Box>
      <Button type="button_xl_block_gray_round" onClick={onReset}>
        重置
      </Button>
    </Box>
    <Box>
      <Button type="button_xl_block_blue_round" onClick={onSubmit}>
        确定
      </Button>
    </Box>
  </Row>
)
