/*
 * Draws a pressable field showing a name and an arrow, and a popup with two columns of entries
 * that the field opens. The choice belongs to the caller: it comes in through selected_level1 and
 * selected_level2 and goes out through onChange, so the text of the field changes only with new
 * props. The one thing kept here is whether the popup is open. The `source` of the tapped level
 * and item leads back from what readLevels made to the records that onChange is given.
 */
import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { LevelColumns } from '@/components/picker/LevelColumns'
import { listPopup } from '@/components/picker/popupHeight'
import { everything, readLevels } from '@/components/picker/readLevels'
import { useTheme } from '@/components/theme/useTheme'

interface Named {
  name?: string
}

interface Props<First extends Named, Second extends Named> {
  /** Entries of the first level, each with a list of those below it. */
  list?: readonly First[]
  /** What the field says while the choice restricts nothing. */
  def_show_text: string
  modal_title?: string
  selected_level1?: Partial<First>
  selected_level2?: Partial<Second>
  /** Gets the caller's own records. */
  onChange: (choice: { level1: First; level2: Second }) => void
  style?: StyleProp<ViewStyle>
}

const { Field, Value } = makeParts(tokens => ({
  Field: touchable({ flexDirection: 'row', alignItems: 'center', height: 40 }),
  Value: text(
    { flexShrink: 1, marginRight: 4, fontSize: 14, color: tokens['common-secondary'] },
    { active: { color: tokens['common-blue'] } },
  ),
}))

/**
 * False for a missing entry, for a missing or empty name and for the name `everything`.
 */
const restricts = (entry?: Named) => Boolean(entry?.name) && entry?.name !== everything

/** A field that opens two levels to choose from. */
export function TwoLevelDropDownPicker<First extends Named, Second extends Named = Named>({
  list = [],
  def_show_text,
  modal_title,
  selected_level1,
  selected_level2,
  onChange,
  style,
}: Props<First, Second>) {
  const { tokens } = useTheme()
  const [isOpen, setOpen] = useState(false)
  const active = restricts(selected_level1)
  // The narrowest name that restricts wins: 浙江 with 杭州 shows 杭州, and 浙江 with `everything` shows
  // 浙江. While the first level restricts nothing, the second is not looked at.
  const shown = active ? (restricts(selected_level2) ? selected_level2 : selected_level1)?.name : def_show_text

  return (
    <>
      <Field style={style} onPress={() => setOpen(true)}>
        <Value numberOfLines={1} active={active}>
          {shown}
        </Value>
        <IconPicture kind="down" size={12} color={tokens[active ? 'common-blue' : 'common-tertiary']} />
      </Field>
      <PopupModal title={modal_title} visible={isOpen} footer={null} style={listPopup} onClose={() => setOpen(false)}>
        <LevelColumns
          levels={readLevels(list)}
          active={{ l1: selected_level1?.name || everything, l2: selected_level2?.name || everything }}
          onChoose={(level, item) => {
            // The second tap of a double tap, while it leaves.
            if (!isOpen) return
            // Closing comes before the caller is told; once that is rendered, the check above
            // drops further taps.
            setOpen(false)
            onChange({ level1: level.source as First, level2: item.source as Second })
          }}
        />
      </PopupModal>
    </>
  )
}
