/*
 * Lets the user mark one of several options and confirm it, in a popup opened by its reference.
 * The outer component knows only whether it is open; the choice lives in `ChoiceList`, inside the
 * popup's content. That content is removed once the popup has closed, so the next opening mounts a
 * new list that starts from the caller's `value` again. A tap on an option goes to `onChange`, and
 * only the button leads to `onConfirm`.
 */
import { type Ref, useState } from 'react'
import { Button } from '@/components/button/Button'
import { Radio } from '@/components/choice/Radio'
import { PopupModal } from '@/components/overlay/PopupModal'
import { type OverlayHandle, useOpen } from '@/components/overlay/useOpen'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'

type Value = string | number
interface Option {
  /** Of some options a pair, such as calls and days. */
  value: Value | readonly Value[]
  label: string
}

/**
 * Generic over the option, so that the callbacks give back the caller's own type with whatever
 * further fields it has.
 */
interface Choices<Item extends Option> {
  options?: readonly Item[]
  /** That of the option in force; -1 for none. */
  value?: Item['value']
  /** "bgArea": large areas in the place of lines. */
  RadioType?: 'bgArea'
  /** At each tap. */
  onChange?: (option: Item) => void
  onConfirm?: (option: Item) => void
}

interface Props<Item extends Option> extends Choices<Item> {
  ref?: Ref<OverlayHandle>
  title?: string
  subTitle?: string
  onShow?: () => void
  onHide?: () => void
}

const { SubTitle, List, Line, Label, Confirm } = makeParts(tokens => ({
  SubTitle: text({
    paddingBottom: 12,
    paddingHorizontal: 24,
    fontSize: 13,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
  List: scrollView({ flexShrink: 1, paddingHorizontal: 16 }),
  Line: touchable(
    { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, height: 52 },
    {
      area: {
        justifyContent: 'center',
        height: 56,
        marginBottom: 12,
        paddingHorizontal: 16,
        borderRadius: 12,
        backgroundColor: tokens['tag-gray-bg'],
      },
      chosen: { backgroundColor: tokens['tag-selected-bg'] },
    },
  ),
  Label: text(
    { flexShrink: 1, fontSize: 16, color: tokens['common-primary'] },
    { chosen: { fontWeight: '600', color: tokens['common-blue'] } },
  ),
  Confirm: view({ paddingTop: 12, paddingHorizontal: 16 }),
}))

/** Asks for one of several. It opens by its reference, and each time anew with the caller's value. */
export function SelectionDialog<Item extends Option>({
  ref,
  title,
  subTitle,
  onShow,
  onHide,
  ...choices
}: Props<Item>) {
  // No `visible` is passed on, so the reference is the only way to open it.
  const [isOpen, setOpen] = useOpen(ref)
  const hide = () => setOpen(false)
  return (
    <PopupModal
      visible={isOpen}
      title={title}
      showTitleLine={false}
      footer={null}
      onClose={hide}
      modalShow={onShow}
      onDismiss={onHide}
    >
      {subTitle ? <SubTitle>{subTitle}</SubTitle> : null}
      <ChoiceList {...choices} hide={hide} />
    </PopupModal>
  )
}

interface ListProps<Item extends Option> extends Choices<Item> {
  hide: () => void
}

function ChoiceList<Item extends Option>({
  options = [],
  value = -1,
  RadioType,
  onChange,
  onConfirm,
  hide,
}: ListProps<Item>) {
  // Runs once per mounting, so a `value` that changes while the list is open does not move the
  // mark. Both sides are compared as strings because a pair is usually a new array: `[3, 1]` and
  // another `[3, 1]` are not equal by `===`, but both become "3,1". The number 3 and the text "3"
  // match as well. The same strings serve as keys, so they must differ between options.
  const [chosen, choose] = useState(() => options.find(option => String(option.value) === String(value)))
  const isArea = RadioType === 'bgArea'

  // Keeps the option object itself. The rows find the chosen one by `===`, so the options have to
  // remain the same objects while the list is open for the mark to stay.
  const select = (option: Item) => {
    choose(option)
    onChange?.(option)
  }
  // With nothing chosen the button is disabled; the check also narrows the type. The popup closes
  // after `onConfirm` without waiting for anything it starts.
  const confirm = () => {
    if (chosen) onConfirm?.(chosen)
    hide()
  }
  return (
    <>
      <List accessibilityRole="radiogroup">
        {options.map(option => (
          <Line
            key={String(option.value)}
            accessibilityRole="radio"
            aria-checked={option === chosen}
            area={isArea}
            chosen={isArea && option === chosen}
            onPress={() => select(option)}
          >
            <Label numberOfLines={1} chosen={option === chosen}>
              {option.label}
            </Label>
            {isArea ? null : <Radio selected={option === chosen} />}
          </Line>
        ))}
      </List>
      <Confirm>
        <Button type="button_xl_block_blue_round" disabled={!chosen} pressThrottle={500} onClick={confirm}>
          确定
        </Button>
      </Confirm>
    </>
  )
}
