/*
 * Draws a comparison table wholly from the constants in `privilegeDiff`: a header, a row for each
 * detail and a closing sentence. A column names the field of the row that fills it through
 * `data_index`, while its position picks the ground and text colours. The colour lists of a row
 * must therefore keep the order of the columns. Colours are written for the light theme and pass
 * through `useTableLook` before use.
 */
import { useEffect } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { getResourceUri } from '@/core/share/getResourceUri'
import { ping } from '@/core/tracking/ping'
import { DIFF_COLUMNS, DIFF_DETAILS, DIFF_FOOTER } from '@/page/member/equity/privilegeDiff'
import { useTableLook } from '@/page/member/equity/tableLook'
import { EVENT_NAME, PingType } from '@/page/member/pay/model/payPings'
import without from '@/resource/member/without.png'
import { memberColor } from '@/styles/member/memberColor'

/**
 * The `leads` variant is for the first column: it takes 1.3 shares of the width against 1 for the
 * others, and starts at the left to make room for the icon before the name. Rows have a fixed
 * height of 48, so a text that wraps to several lines does not make its row taller.
 */
const { Table, Row, Cell, CellText, CellImage, IconHolder, Footer, FooterText, Highlight } = makeParts(
  (tokens, isDark) => ({
    Table: view({ borderRadius: 8, overflow: 'hidden' }),
    Row: view({ flexDirection: 'row', height: 48 }),
    Cell: view(
      { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
      { leads: { flex: 1.3, justifyContent: 'flex-start', paddingLeft: 12 } },
    ),
    CellText: text({ flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' }),
    CellImage: image({ width: 20, height: 20 }),
    IconHolder: view({
      alignItems: 'center',
      justifyContent: 'center',
      width: 24,
      height: 24,
      marginRight: 8,
      borderRadius: 12,
      backgroundColor: isDark ? '#3D362B' : '#FFF6E2',
    }),
    Footer: view({ flexDirection: 'row', justifyContent: 'center', paddingVertical: 12 }),
    FooterText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
    Highlight: text({ fontWeight: 'bold', color: isDark ? memberColor.champagne : memberColor.gold }),
  }),
)

/** A text, or else a picture. */
export function renderDiffCell(words = '', address = '', color?: string) {
  // Words win over the picture. In the row `dc`, `normal` is '' and so shows the picture, while
  // `member` has words and ignores the address that is passed along with them. The header passes
  // '' as address, so a column without a title would stay blank.
  if (words) return <CellText style={{ color }}>{words}</CellText>
  return address ? <CellImage source={{ uri: address }} /> : null
}

/**
 * The keys are taken from `DIFF_DETAILS`, so a row added there without an icon here fails the type
 * check.
 */
const icons: Record<(typeof DIFF_DETAILS)[number]['key'], IconKind> = {
  resume_diagnose: 'search',
  resume_top: 'pointer',
  dc: 'comment',
  uh: 'link',
  report: 'bars',
  addfr: 'add-friend',
}

/**
 * Resolved once when the module loads, since every cell without words shows the same picture.
 */
const notIncluded = getResourceUri({ url: without })

/** What members may do and others may not, side by side. */
export function PrivilegeDiffTable() {
  const { textColor, groundColor } = useTableLook()
  // The empty dependency list reports one show for each mount; a change of theme renders the table
  // again without a second report.
  useEffect(() => ping(EVENT_NAME, { type: PingType.Show, source: 'privilege_diff_table' }), [])
  return (
    <Table>
      <Row>
        {DIFF_COLUMNS.map(({ title, key, bg_color, ...look }, column) => (
          <Cell key={key} leads={column === 0} style={{ backgroundColor: groundColor(bg_color) }}>
            {renderDiffCell(title, '', textColor('color' in look ? look.color : undefined))}
          </Cell>
        ))}
      </Row>
      {DIFF_DETAILS.map(row => (
        <Row key={row.key}>
          {DIFF_COLUMNS.map(({ key, data_index }, column) => (
            <Cell key={key} leads={column === 0} style={{ backgroundColor: groundColor(row.bg_colors[column] ?? '') }}>
              {column === 0 ? (
                <IconHolder>
                  <IconPicture kind={icons[row.key]} size={14} color={textColor(memberColor.gold)} />
                </IconHolder>
              ) : null}
              {renderDiffCell(row[data_index], notIncluded, textColor(row.colors[column]))}
            </Cell>
          ))}
        </Row>
      ))}
      <Footer>
        <FooterText>
          {DIFF_FOOTER.map(({ text, key, ...look }) =>
            'highlight' in look ? <Highlight key={key}>{text}</Highlight> : text,
          )}
        </FooterText>
      </Footer>
    </Table>
  )
}
