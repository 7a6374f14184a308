/*
 * Draws the foot of the form of studies: a button that saves and, when `showDel` is set, a link
 * below it that deletes the entry. Both presses pass through `useTapOnce` before they reach the
 * caller's handlers.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  /** The bar at the top stays: the form needs more room below. */
  showFixedTitleBar?: boolean
  /**
   * Left undefined, as by a form without a guide, the label falls back to the word for saving.
   */
  text?: string
  isSending?: boolean
  onDone: () => void
  showDel?: boolean
  onDelete: () => void
}

/**
 * `roomy` raises the bottom padding of `Area` from 40 to 140.
 */
const { Area, Band, Delete, DeleteText } = makeParts(tokens => ({
  Area: view({ paddingBottom: 40, backgroundColor: tokens['bg-card'] }, { roomy: { paddingBottom: 140 } }),
  Band: view({ height: 10, backgroundColor: tokens['bg-page'] }),
  Delete: touchable({ alignSelf: 'center', marginTop: 8, padding: 12 }),
  DeleteText: text({ fontSize: 14, color: tokens['common-tertiary'] }),
}))

/** What ends the form of studies. */
export const EduExpNormalBottomButton = ({
  showFixedTitleBar,
  text: label = '保存',
  isSending,
  showDel,
  ...form
}: Props) => {
  // The arrow drops whatever the tap passes, so `onDone` gets no arguments.
  const onDone = useTapOnce(() => form.onDone())
  const onDelete = useTapOnce(() => form.onDelete())
  return (
    <Area roomy={showFixedTitleBar}>
      <Band />
      <Button
        type="button_xl_block_blue_round"
        style={{ marginTop: 20, marginHorizontal: 20 }}
        sending={isSending}
        onClick={onDone}
      >
        {label}
      </Button>
      {showDel ? (
        <Delete activeOpacity={0.6} onPress={onDelete}>
          <DeleteText>删除这段经历</DeleteText>
        </Delete>
      ) : null}
    </Area>
  )
}
