/*
 * Renders one `MoreCell` per configured cell, with a line under all but the last. Types serve as
 * keys, so they must differ within a list.
 */
import type { LeadButton } from '@/page/network/sale/Lead'
import { MoreCell, type MoreProps } from '@/page/network/sale/lead/MoreCell'

interface Props extends MoreProps {
  cells?: NonNullable<LeadButton['button_config']>['sub_button_config']
}

/** The entries of "more". */
export const MoreCellList = ({ cells = [], ...cell }: Props) =>
  cells.map(({ type }, index) => (
    <MoreCell key={`more_cell_${type}`} {...cell} type={type} show_line={index < cells.length - 1} />
  ))
