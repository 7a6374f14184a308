/*
 * Lays out the rows and picks a short or a full set by the route. No card data is passed down,
 * only the field that a general cell is to show, so a new field of a known kind needs no more than
 * another line here.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { AvatarCell } from '@/page/profile/card/editor/AvatarCell'
import { ChosenCell } from '@/page/profile/card/editor/ChosenCell'
import { useCardRoute } from '@/page/profile/card/editor/cardRoute'
import { birthday, customTitle, direction, gender, industry, phone } from '@/page/profile/card/editor/chosenFields'
import { FirstWorkTimeCell } from '@/page/profile/card/editor/FirstWorkTimeCell'
import { IdentityCell } from '@/page/profile/card/editor/IdentityCell'
import { NameCell } from '@/page/profile/card/editor/NameCell'
import { PlaceCell } from '@/page/profile/card/editor/PlaceCell'
import { hometown, workArea } from '@/page/profile/card/editor/places'
import { WrittenCell } from '@/page/profile/card/editor/WrittenCell'

/**
 * The gap belongs to the bottom of a group, so the last one has it too.
 */
const { Group } = makeParts(() => ({ Group: view({ marginBottom: 10 }) }))

/** The rows of the card. The community asks for four of them. */
export function CardCells() {
  // The flags for birthday and hometown count only in the full set: showBirthday without
  // showHeadline gives no birthday row.
  const { showHeadline, showBirthday, showHometown } = useCardRoute()
  // EditContactCard picks the check before saving by the same flag. A row added to or taken from
  // one set has to agree with the check that goes with that set.
  if (!showHeadline) {
    return (
      <>
        <AvatarCell />
        <NameCell />
        <IdentityCell />
        <PlaceCell field={workArea} />
      </>
    )
  }
  return (
    <>
      <Group>
        <AvatarCell />
        <NameCell />
        <ChosenCell field={gender} />
        <WrittenCell field="headline" />
      </Group>
      <Group>
        <IdentityCell />
        <ChosenCell field={customTitle} />
        <ChosenCell field={industry} />
        <ChosenCell field={direction} />
        <FirstWorkTimeCell />
      </Group>
      <Group>
        <PlaceCell field={workArea} />
        {showHometown ? <PlaceCell field={hometown} /> : null}
        {showBirthday ? <ChosenCell field={birthday} /> : null}
      </Group>
      <Group>
        <ChosenCell field={phone} />
        <WrittenCell field="email" />
        <WrittenCell field="address" />
      </Group>
    </>
  )
}
