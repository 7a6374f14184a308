/*
 * Shows what an offer brings and what it saves. `buildEquityTableData` turns price and time into
 * cells and a summary, and `Line` draws the header, the rows of rights and the footer alike. Cells
 * carry light colours, which `useTableLook` translates as they are drawn.
 */
import { useMemo } from 'react'
import { openWebPage } from '@/core/navigation/openSchema'
import { buildEquityTableData, type PricedTime, type TableCell } from '@/page/member/equity/equityTable'
import { useTableLook } from '@/page/member/equity/tableLook'
import {
  HeaderItemText,
  Item,
  ItemIcon,
  ItemIconWrap,
  ItemText,
  SummaryText,
  TableContainer,
  TableLine,
} from '@/page/member/equity/tableParts'
import { SectionCard } from '@/page/member/pay/part/SectionCard'

interface LineProps {
  /**
   * From left to right. An item is a third of the width, so three cells fill a line.
   */
  cells: readonly TableCell[]
  isHeader?: boolean
}

/**
 * A cell may hold a text, an icon or both. Without a `style` it keeps the grey of its part. An
 * icon without `icon_click`, such as the one in the footer, is disabled and labelled as "not
 * there" instead of as an explanation.
 */
function Line({ cells, isHeader = false }: LineProps) {
  const { textColor } = useTableLook()
  const CellText = isHeader ? HeaderItemText : ItemText
  return (
    <TableLine>
      {cells.map(({ text, style, icon, icon_click }, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the columns stand still
        <Item key={column}>
          {text ? <CellText style={style && [style, { color: textColor(style.color) }]}>{text}</CellText> : null}
          {icon ? (
            <ItemIconWrap
              disabled={!icon_click}
              accessibilityLabel={icon_click ? '权益说明' : '没有'}
              pressThrottle={500}
              onPress={() => icon_click && openWebPage(icon_click)}
            >
              <ItemIcon source={{ uri: icon }} />
            </ItemIconWrap>
          ) : null}
        </Item>
      ))}
    </TableLine>
  )
}

/** What recruiters get for a membership of that time and price, beside what everybody has. */
export default function RecruitEquityTable({ cost, real_cnt, days }: PricedTime) {
  const { textColor, groundColor } = useTableLook()
  // The builder fills and returns one shared object, so the spread keeps this table's own fields.
  // Without it, a table for 1 month could show 5400 instead of 450 when rendered again after one
  // for 12 months was built. A shallow copy is enough, because the builder assigns a new
  // `equities` array instead of changing the old one.
  const table = useMemo(() => ({ ...buildEquityTableData({ cost, real_cnt, days }) }), [cost, real_cnt, days])
  const summary = { color: textColor(table.desc_text_color), backgroundColor: groundColor(table.desc_bg_color) }
  return (
    <SectionCard>
      <TableContainer style={[table.table_style, { backgroundColor: groundColor('#FFFFFF') }]}>
        <Line cells={table.title_list} isHeader />
        {table.equities.map(({ high_equity, not_member_user, member_user }) =>
          // The last line stands for what has no amount.
          high_equity.text ? <Line key={high_equity.text} cells={[high_equity, not_member_user, member_user]} /> : null,
        )}
        <SummaryText style={summary}>{table.desc}</SummaryText>
        <Line cells={table.footer_list} />
      </TableContainer>
    </SectionCard>
  )
}
