/*
 * Draws titled rows with round pictures on one card. The styled parts are exported beside the
 * component, so the same look can be built by hand from them. Without a list the card is still
 * drawn, just without rows.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'

/**
 * Each field may be missing. Without a sub_title its line is left out; without an icon the picture
 * keeps its 40 by 40 place, so the titles stay aligned.
 */
interface Equity {
  title?: string
  sub_title?: string
  /** Its address. */
  icon?: string
}

/**
 * The space between rows is the top margin of the lower one. is_first takes it away from the first
 * row, which would otherwise stand 32 below the card's edge instead of 16.
 */
export const { Main, EquityList, EquityItem, EquityIcon, EquityContent, EquityTitle, EquitySubTitle } = makeParts(
  (tokens, isDark) => ({
    Main: view({ padding: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
    EquityList: view({}),
    EquityItem: view({ flexDirection: 'row', alignItems: 'center', marginTop: 16 }, { is_first: { marginTop: 0 } }),
    EquityIcon: netImage({ width: 40, height: 40, borderRadius: 20 }),
    EquityContent: view({ flex: 1, marginLeft: 12 }),
    EquityTitle: text({ fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-primary'] }),
    EquitySubTitle: text({
      marginTop: 2,
      fontSize: 13,
      lineHeight: 18,
      color: isDark ? tokens['common-secondary'] : '#6e727a',
    }),
  }),
)

/** What a membership is good for, a row each. */
export const EquityListCard = ({ equity_list = [] }: { equity_list?: readonly Equity[] }) => (
  <Main>
    <EquityList>
      {equity_list.map(({ title, sub_title, icon }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same title
        <EquityItem key={`${place} ${title}`} is_first={place === 0}>
          <EquityIcon source={{ uri: icon }} />
          <EquityContent>
            <EquityTitle>{title}</EquityTitle>
            {sub_title ? <EquitySubTitle>{sub_title}</EquitySubTitle> : null}
          </EquityContent>
        </EquityItem>
      ))}
    </EquityList>
  </Main>
)
