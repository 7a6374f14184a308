/*
 * Shows one place field of the card as a row and writes a newly chosen place back through the
 * card's editor. The given PlaceField supplies the text, the reading and the writing of its
 * columns, so the row serves work area and hometown alike. A tap tries the host's picker when the
 * route came from a résumé, and otherwise opens the world picker. Both ways end in updateInfo.
 */
import { memo, useState } from 'react'
import { loadLater } from '@/core/util/loadLater'
import { useCard, useCardEditor } from '@/page/profile/card/CardRoot'
import { CardCell } from '@/page/profile/card/editor/CardCell'
import { useCardRoute } from '@/page/profile/card/editor/cardRoute'
import { pingCell } from '@/page/profile/card/editor/pingCell'
import { type PlaceField, placeFromHost, wholePlace } from '@/page/profile/card/editor/places'

const CountryPicker = loadLater(() => import('@/components/picker/CountryPicker'))

interface Props {
  field: PlaceField
}

/** A place anywhere in the world; on a résumé one at home. */
export const PlaceCell = memo(function PlaceCell({ field }: Props) {
  const { title, cell, text, read, fieldsOf, showHostPicker } = field
  const editor = useCardEditor()
  const { from_resume } = useCardRoute()
  const value = useCard(card => text(card, '·'))
  // Undefined until the first tap that needs it, so the world picker is not mounted before;
  // afterwards false only hides it.
  const [isOpen, open] = useState<boolean>()

  const choose = () => {
    pingCell(editor, cell)
    const { province, city } = read(editor.card)
    // Reads the card anew when the answer comes, since it may have changed while the picker stood
    // open. An unreadable answer or the place already there yields undefined, and nothing is
    // written.
    const take = (answer: string) => {
      const place = placeFromHost(answer, read(editor.card))
      if (place) editor.updateInfo(fieldsOf(place))
    }
    // The host's picker returns whether it was shown; a falsy result leads to the world picker, so
    // the tap still has an effect.
    const isShown = from_resume && showHostPicker(editor.page.react_id, province, city, take)
    if (!isShown) open(true)
  }
  return (
    <>
      <CardCell title={title} value={value} onPress={choose} />
      {isOpen === undefined ? null : (
        <CountryPicker
          visible={isOpen}
          value={read(editor.card)}
          onChange={place => {
            // A country without provinces repeats its own name downwards: 新加坡 alone is stored as
            // country, province and city.
            open(false)
            editor.updateInfo(fieldsOf(wholePlace(place)))
          }}
          onCancel={() => open(false)}
        />
      )}
    </>
  )
})
