/*
 * Draws the countries as a radio choice, the current one bold, blue and ticked. A tap hands the id
 * to `saveCountry` and then to `onSelect`. The list keeps no choice of its own, so the mark moves
 * only when the parent passes another `curCountry`.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { getSafeBottomMargin } from '@/core/device/screen'
import { isSameId } from '@/core/util/isSameId'
import type { Country } from '@/page/content/feed/pages/overseas/overseasRequests'

interface Props {
  countrys: readonly Country[]
  curCountry?: Partial<Country>
  /** Keeps the choice for the next time. */
  saveCountry: (country: Country['id']) => void
  onSelect: (country: Country['id']) => void
}

const { Row, Name, Line } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Name: text(
    { fontSize: 15, color: tokens['common-primary'] },
    { active: { fontWeight: 'bold', color: tokens['common-blue'] } },
  ),
  Line: view({ height: 0.5, marginLeft: 16, backgroundColor: tokens['common-border'] }),
}))

const keyOf = ({ id }: Country) => String(id)
/**
 * Worked out once, when the module loads: with a safe margin of 34 the space below the last row is
 * 54.
 */
const atEnd = { paddingBottom: 20 + getSafeBottomMargin() }

export function CountryList({ countrys, curCountry, saveCountry, onSelect }: Props) {
  const { tokens } = useTheme()
  // A row depends on `curCountry`, which is not part of `data`. The list therefore gets it as
  // `extraData` too, the sign to redraw its rows.
  const drawCountry = ({ item: { id, name } }: { item: Country }) => {
    const isCurrent = isSameId(id, curCountry?.id)
    const choose = () => {
      // Not waited for, so the switch goes ahead whether or not the choice could be kept. A tap on
      // the current country takes the same path and saves it again.
      saveCountry(id)
      onSelect(id)
    }
    return (
      <Row activeOpacity={0.6} accessibilityRole="radio" aria-checked={isCurrent} pressThrottle={800} onPress={choose}>
        <Name active={isCurrent}>{name}</Name>
        {isCurrent ? <IconPicture kind="tick" size={18} color={tokens['common-blue']} /> : null}
      </Row>
    )
  }
  return (
    <KTFlatList
      data={countrys}
      keyExtractor={keyOf}
      renderItem={drawCountry}
      extraData={curCountry}
      ItemSeparatorComponent={Line}
      contentContainerStyle={atEnd}
    />
  )
}
