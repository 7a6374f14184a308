/*
 * Lets the member tick labels of one kind in a popup and save the choice. The ticks live in local
 * state, which starts from the labels now shown, so closing without saving drops them. Each row
 * reports a tap with its action, the handler here applies the limit, and saving hands the whole
 * choice to the parent, which does the request. With nothing to select, the list and the save
 * button are both left out and only the header remains.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { isSameId } from '@/core/util/isSameId'
import { ExpSelectionHeader, limitTexts } from '@/page/content/anonymous/identity/ExpSelectionHeader'
import { ExpSelectionRow } from '@/page/content/anonymous/identity/ExpSelectionRow'
import type { ExpKind } from '@/page/content/anonymous/identity/saveIdentity'
import type { IdentityExpItem } from '@/page/record/gossip/IdentityExpItem'

type Labels = readonly IdentityExpItem[]

interface Props {
  type: ExpKind
  selectionList: Labels
  /** Those that are shown now. */
  seletedList: Labels
  /**
   * 1 turns the rows into a single choice, any higher number into a multiple one.
   */
  selectionNumberLimit: number
  handleGoToProfile: () => void
  /** Answers whether it worked: if not, the chooser stays. */
  onSave: (chosen: Labels) => Promise<boolean>
  onClose: () => void
}

const { List, Foot } = makeParts(tokens => ({
  List: scrollView({ flexGrow: 0, paddingHorizontal: 16, paddingTop: 12, backgroundColor: tokens['bg-page'] }),
  Foot: view({ paddingTop: 12, paddingBottom: 8, paddingHorizontal: 16 }),
}))

/** Which labels of one kind stand beside the nickname. */
export function ExpChooser({ type, selectionList, seletedList, selectionNumberLimit, ...props }: Props) {
  // Read from the prop on the first render only: a list passed later does not change the ticks.
  const [chosen, setChosen] = useState(seletedList)
  // Compared by id, since the shown labels and the selectable ones come as separate lists and need
  // not be the same objects.
  const isChosen = ({ id }: IdentityExpItem) => chosen.some(label => isSameId(label.id, id))
  // On false the popup stays open with the ticks as they are, so the member can try again.
  const { isSending, send } = useSending(async () => {
    if (await props.onSave(chosen)) props.onClose()
  })

  // With a limit of 4, a tap on top of three labels adds the fourth, and a tap on top of four
  // changes nothing and shows the limit text. With a limit of 1 the new label replaces the old
  // one, so that text never appears. Unselecting is always possible, down to an empty choice,
  // which can be saved too.
  const handleExpItemClick = (item: IdentityExpItem, action: 'select' | 'unselect') => {
    if (action === 'unselect') setChosen(chosen.filter(({ id }) => !isSameId(id, item.id)))
    else if (selectionNumberLimit === 1) setChosen([item])
    else if (chosen.length < selectionNumberLimit) setChosen([...chosen, item])
    else toast(limitTexts[type])
  }
  return (
    <PopupModal
      visible
      titleStyle={low}
      onClose={props.onClose}
      footer={
        selectionList.length > 0 ? (
          <Foot>
            <Button type="button_xl_block_blue_round" sending={isSending} onClick={send}>
              保存
            </Button>
          </Foot>
        ) : null
      }
    >
      <ExpSelectionHeader type={type} selectionList={selectionList} handleGoToProfile={props.handleGoToProfile} />
      {selectionList.length > 0 ? (
        <List>
          {selectionList.map(item => (
            <ExpSelectionRow
              key={item.id}
              item={item}
              selected={isChosen(item)}
              handleExpItemClick={handleExpItemClick}
            />
          ))}
        </List>
      ) : null}
    </PopupModal>
  )
}

// Holds the cross alone.
const low = { height: 40 }
